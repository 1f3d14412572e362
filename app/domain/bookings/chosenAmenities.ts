import type { CheckoutAmenity } from './checkoutRecords';

export const chosenOf = <Amenity extends Pick<CheckoutAmenity, 'active'>>(amenities: readonly Amenity[]) =>
  amenities.filter(({ active }) => active);

export const chosenIdsOf = (amenities: readonly CheckoutAmenity[]) => chosenOf(amenities).map(({ id }) => id);

/** What an earlier step hands on is taken along unless it was declined, or the host no longer offers it. */
export const chosenByDefault = (amenities: readonly CheckoutAmenity[] = []): CheckoutAmenity[] =>
  amenities.map((amenity) => ({ ...amenity, active: amenity.enable !== false && (amenity.active ?? true) }));

const isFree = ({ price_amount }: CheckoutAmenity) => !price_amount;

/**
 * The extras that a booking starts with: as the steps before left them, or the free ones of the listing. What costs
 * money must have been chosen, and what the host no longer offers cannot be.
 */
export function startingAmenities(
  listing: { enabled_premium_amenities: readonly CheckoutAmenity[] },
  received: readonly CheckoutAmenity[] = [],
): CheckoutAmenity[] {
  const amenities = received.length > 0 ? received : listing.enabled_premium_amenities;
  return amenities.map((amenity) => ({
    ...amenity,
    active: amenity.enable !== false && (amenity.active ?? isFree(amenity)),
  }));
}
