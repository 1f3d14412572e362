import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';

/** What a guest takes along unless they say otherwise. What the host no longer offers cannot be had. */
export const chosenByDefault = (amenities: readonly CheckoutAmenity[] = []): CheckoutAmenity[] =>
  amenities.map((amenity) => ({ ...amenity, active: amenity.enable !== false && (amenity.active ?? true) }));
