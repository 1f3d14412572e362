import { millisecondsInMinute } from 'date-fns/constants';
import { readIso, readSql, type TimeText } from '@/components/utils/time/readTime';
import { joinFreeTime } from '@/domain/availability/joinFreeTime';

const OPTIONS = [30, 60, 90, 120];

type Slot = { start: TimeText; end: TimeText };

/** By how many minutes a booking can go on: only for as long as the free time follows its end without a gap. */
export function readExtendOptions(bookingEnd: TimeText, slots: readonly Slot[]): number[] {
  const from = readSql(bookingEnd);
  const free = joinFreeTime(slots, readIso).find(
    ({ start, end }) => readIso(start) <= from && from <= readIso(end),
  );
  const ends = free?.slots.map(({ end }) => (readIso(end) - from) / millisecondsInMinute);
  return OPTIONS.filter((minutes) => ends?.includes(minutes));
}
