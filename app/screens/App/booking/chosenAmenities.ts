import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

/** What a guest takes along unless they say otherwise. What the host no longer offers cannot be had. */
export const chosenByDefault = (amenities: readonly CheckoutAmenity[] = []): CheckoutAmenity[] =>
  amenities.map((amenity) => ({ ...amenity, active: amenity.enable !== false && (amenity.active ?? true) }));

/** For the checkout of a listing where nothing costs extra: whatever was not declined comes along. */
export const withAllAmenities = (
  { premiumAmenities = [] }: Pick<BookingFlowParams, 'premiumAmenities'>,
  listing: ListingRecord,
) => chosenByDefault(premiumAmenities.length > 0 ? premiumAmenities : listing.enabled_premium_amenities);
