/*
 * Makes one past pool booking of the demo guest look as if it had been paid with a promo code. It
 * takes the first completed one that is not at the demo host's place, and does nothing if there is
 * none.
 */
import { priceBooking } from '../../pricing/priceBooking';
import { BookingStatus } from '../Booking';
import { demoUser, listingById } from '../lookups';
import { promos } from '../tables/phrases';
import { DAY, dayEndIn, shifted } from '../time';
import { nextId, type World } from '../World';

/** The demo guest has once booked a pool with its promo code, which still runs for everybody else. */
export function seedUsedPromo(world: World): void {
  const guest = demoUser(world, 'guest');
  const host = demoUser(world, 'host');
  const [text] = promos;
  const booking = world.bookings.find(({ guestId, listingId, status }) => {
    const listing = listingById(world, listingId);
    return (
      guestId === guest.id &&
      status === BookingStatus.Completed &&
      listing.type === 'pool' &&
      listing.hostId !== host.id
    );
  });
  if (!booking || !text) return;

  const listing = listingById(world, booking.listingId);
  // A promo that the listing already has is kept and only counted up. A new one starts at 0, so it
  // stands at 1 of 20 afterwards.
  listing.featuredPromo ??= {
    id: nextId(world, 'promo'),
    ...text,
    redeemBy: dayEndIn(listing.timeZone, shifted(world.createdAt, 20 * DAY)),
    maxRedemptions: 20,
    timesRedeemed: 0,
  };
  const promo = listing.featuredPromo;
  promo.timesRedeemed++;
  booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt, promo });
}
