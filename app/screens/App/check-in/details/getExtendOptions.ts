import { millisecondsInMinute } from 'date-fns/constants';
import { readIso, readSql } from '@/components/utils/time/readTime';
import type { TimeSlot } from '@/domain/availability/spanSlots';

const LONGEST = 120;

/** By how many minutes a stay can go on: as far as the free half hours after its end follow one another. */
export function getExtendOptions(endUtc: string, slots: readonly TimeSlot[] = []): number[] {
  const end = readSql(endUtc);
  const options: number[] = [];
  let reached = end;
  for (const slot of slots) {
    if (readIso(slot.start) !== reached) continue;
    reached = readIso(slot.end);
    const minutes = (reached - end) / millisecondsInMinute;
    if (minutes <= LONGEST) options.push(minutes);
  }
  return options;
}
