import { millisecondsInMinute } from 'date-fns/constants';
import { readIso, readSql, type TimeText } from '@/components/utils/time/readTime';

const OPTIONS = [30, 60, 90, 120];

type Slot = { start: TimeText; end: TimeText };

/** By how many minutes a booking can go on: only for as long as the free time follows its end without a gap. */
export function readExtendOptions(bookingEnd: TimeText, slots: readonly Slot[]): number[] {
  const end = readSql(bookingEnd);
  const ends = new Set<number>();
  let freeUntil = end;
  const spans = slots.map((slot) => ({ from: readIso(slot.start), to: readIso(slot.end) }));
  for (const { from, to } of spans.sort((one, other) => one.from - other.from)) {
    if (from > freeUntil || to <= freeUntil) continue;
    freeUntil = to;
    ends.add((to - end) / millisecondsInMinute);
  }
  return OPTIONS.filter((minutes) => ends.has(minutes));
}
