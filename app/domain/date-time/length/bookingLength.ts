import {
  getMaxAvailableSpanHours,
  getSlotHours,
  spanSlots,
  type TimeSlot,
} from '@/domain/availability/spanSlots';
import type { GuestPass } from '@/domain/passes/passFragments';

const USUAL_HOURS = 3;
/** However short a listing's own minimum is. */
export const MIN_HOURS = 1;
export const MAX_HOURS = 12;
export const LENGTH_STEP = 0.5;

export const getMinBookingLength = (listingHours?: number | null) => Math.max(listingHours || 0, MIN_HOURS);

/** Elsewhere, a start at 0 counts as no choice, so none begins at midnight. */
export const withoutMidnight = (slots: readonly TimeSlot[]) =>
  slots.filter((slot) => getSlotHours(slot).start > 0);

export const wishLength = (hours: number | undefined, minBookingLength: number) =>
  Math.max(hours || USUAL_HOURS, minBookingLength);

/** Where nobody has asked for a length: the usual one, or as much of it as the guest's pass pays for. */
export function lengthWithPass(guestPass?: Pick<GuestPass, 'hoursLeft' | 'pass'> | null) {
  const { hoursLeft, pass } = guestPass ?? {};
  const covered = Math.min(
    // Without any left it pays for nothing, and some have no hour count.
    hoursLeft && hoursLeft > 0 ? hoursLeft : Infinity,
    (pass?.maxDurationMinutes || Infinity) / 60,
  );
  return Math.min(USUAL_HOURS, Math.floor(covered / LENGTH_STEP) * LENGTH_STEP);
}

/** The wished length, or the longest one for which the day has room. */
export function fitLength(wished: number, slots: readonly TimeSlot[], minBookingLength: number) {
  if (spanSlots(slots, wished).length > 0) return wished;
  const longest = getMaxAvailableSpanHours(slots);
  return longest >= minBookingLength ? longest : wishLength(undefined, minBookingLength);
}
