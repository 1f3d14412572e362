/*
 * Pays for a booking from the hours of a guest's pass. spendPass works out the cover with the uses
 * as of the booking's creation and changes nothing when there is none; otherwise spendHours ties
 * the two together, and the price is then worked out anew with that cover.
 */
import type { Booking } from '../data/Booking';
import { listingById } from '../data/lookups';
import type { GuestPass } from '../data/Pass';
import type { World } from '../data/World';
import { priceBooking } from '../pricing/priceBooking';
import { coverWithPass, type PassCover } from './coverWithPass';
import { hostPassById, usesOf } from './heldPasses';

/**
 * Changes both records in place: 90 covered minutes become 1.5 passHours on the booking and 1.5
 * fewer hoursLeft, so a second call would deduct them again.
 */
export function spendHours(
  guestPass: GuestPass,
  booking: Booking,
  { coveredMinutes, passId }: PassCover,
): void {
  const passHours = coveredMinutes / 60;
  Object.assign(booking, { guestPassId: guestPass.id, passHours, passId } satisfies Partial<Booking>);
  guestPass.hoursLeft -= passHours;
}

/** Pays for a booking with the hours of a pass, as far as it covers it. */
export function spendPass(world: World, guestPass: GuestPass, booking: Booking): void {
  const { start, end, party, amenityIds, createdAt } = booking;
  const listing = listingById(world, booking.listingId);
  const uses = usesOf(world, guestPass, createdAt);
  const cover = coverWithPass(
    hostPassById(world, guestPass.passId),
    guestPass,
    { start, end, party, amenityIds, uses },
    listing,
  );
  if (cover.status === 'NotCovered') return;

  spendHours(guestPass, booking, cover);
  booking.price = priceBooking(listing, { start, end, party, amenityIds, bookedAt: createdAt, cover });
}
