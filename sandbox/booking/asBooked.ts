import type { Booking } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { listingById } from '../data/lookups';
import type { World } from '../data/World';

/**
 * The listing for a change of a booking: at the prices of then, and with what was booked, also if it is no longer
 * offered.
 */
export function asBooked(listing: Listing, booking: Booking | undefined): Listing {
  if (!booking) return listing;
  const amenities = listing.amenities.map((offer) => {
    if (!booking.amenityIds.includes(offer.id)) return offer;
    const { price, priceType } = booking.price.extras.find(({ id }) => id === offer.id) ?? offer;
    return { ...offer, price, priceType, enabled: true, awaitsApproval: false };
  });
  return { ...listing, ...booking.formerRates, amenities };
}

/** The extras of a booking, or of its terms in a change, for what they cost there. */
export const extrasOf = (world: World, booking: Booking) =>
  asBooked(listingById(world, booking.listingId), booking).amenities.filter(({ id }) =>
    booking.amenityIds.includes(id),
  );
