import { readIso } from '@/components/utils/time/readTime';
import type { TimeSlot } from '@/domain/availability/spanSlots';

/** Slots that touch or overlap become one, in order of their starts. */
export function mergeTimeSlots(slots: readonly TimeSlot[]): TimeSlot[] {
  const merged: TimeSlot[] = [];
  for (const slot of [...slots].sort((one, other) => readIso(one.start) - readIso(other.start))) {
    const last = merged.at(-1);
    if (!last || readIso(last.end) < readIso(slot.start)) merged.push({ ...slot });
    else if (readIso(last.end) < readIso(slot.end)) last.end = slot.end;
  }
  return merged;
}
