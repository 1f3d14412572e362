import { getFreeUntil, type Stretch } from '@/domain/availability/joinFreeTime';
import { MIDNIGHT } from './generateTimeSlots';

export type HoursChoice = { start?: number | null; end?: number | null };

export type HourRules = {
  free: readonly Stretch[];
  /** The shortest booking, in hours; 0 for none. */
  minBookingLength: number;
  /** Only the end can move. */
  keepsStart: boolean;
  /** The end can't move to before this hour. */
  leastEnd?: number;
};

const HALF_HOUR = 0.5;

/**
 * What a press on an hour makes of the choice, or why it can't end the booking: it comes too soon, or taken time lies
 * before it. Nothing where there is nothing to say.
 */
export function chooseHour(
  hour: number,
  { start, end }: HoursChoice,
  { free, minBookingLength, keepsStart, leastEnd = 0 }: HourRules,
): HoursChoice | 'too short' | 'cut off' | undefined {
  const freeUntil = start ? getFreeUntil(free, start) : 0;
  if (!keepsStart) {
    // A start that no end can follow gives way, or a guest could not leave it for a later one.
    const awaitsEnd =
      start && !end && hour >= start && freeUntil - start >= Math.max(minBookingLength, HALF_HOUR);
    if (!awaitsEnd) return hour < MIDNIGHT ? { start: hour, end: null } : undefined;
  }
  if (!start || hour <= start || hour < leastEnd) return undefined;
  if (hour - start < minBookingLength) return 'too short';
  return hour <= freeUntil ? { start, end: hour } : 'cut off';
}
