import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

const isFree = ({ price_amount }: CheckoutAmenity) => !price_amount;

/**
 * The extras that a booking starts with: as the steps before left them, or the free ones of the listing. What costs
 * money must have been chosen, and what the host no longer offers cannot be.
 */
export function startingAmenities(
  listing: Pick<ListingRecord, 'enabled_premium_amenities'>,
  received: readonly CheckoutAmenity[] = [],
): CheckoutAmenity[] {
  const amenities = received.length > 0 ? received : listing.enabled_premium_amenities;
  return amenities.map((amenity: CheckoutAmenity) => ({
    ...amenity,
    active: amenity.enable !== false && (amenity.active ?? isFree(amenity)),
  }));
}
