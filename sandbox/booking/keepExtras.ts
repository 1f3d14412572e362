import type { Booking } from '../data/Booking';
import type { Listing } from '../data/Listing';

/** The listing for a change of a booking: what was booked can still be had, for what it cost then. */
export function keepExtras(listing: Listing, booking: Booking | undefined): Listing {
  if (!booking?.amenityIds.length) return listing;
  const amenities = listing.amenities.map((offer) => {
    if (!booking.amenityIds.includes(offer.id)) return offer;
    const { price, priceType } = booking.price.extras.find(({ id }) => id === offer.id) ?? offer;
    return { ...offer, price, priceType, enabled: true, awaitsApproval: false };
  });
  return { ...listing, amenities };
}
