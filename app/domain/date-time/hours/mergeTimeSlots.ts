import { readIso } from '@/components/utils/time/readTime';
import { joinFreeTime } from '@/domain/availability/joinFreeTime';
import type { TimeSlot } from '@/domain/availability/spanSlots';

/** Slots that touch or overlap become one, in order of their starts. */
export const mergeTimeSlots = (slots: readonly TimeSlot[]): TimeSlot[] =>
  joinFreeTime(slots, readIso).map(({ start, end }) => ({ start, end }));
