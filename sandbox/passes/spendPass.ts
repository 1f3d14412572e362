import type { Booking } from '../data/Booking';
import { listingById } from '../data/lookups';
import type { GuestPass } from '../data/Pass';
import type { World } from '../data/World';
import { priceBooking } from '../pricing/priceBooking';
import { coverWithPass } from './coverWithPass';
import { hostPassById, usesOf } from './guestPassFor';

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

  booking.guestPassId = guestPass.id;
  booking.passHours = cover.coveredMinutes / 60;
  guestPass.hoursLeft -= booking.passHours;
  booking.price = priceBooking(listing, { start, end, party, amenityIds, bookedAt: createdAt, cover });
}
