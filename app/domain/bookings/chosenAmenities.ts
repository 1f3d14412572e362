import type { CheckoutAmenity } from './checkoutRecords';

/** What a host says of an extra. */
type Offer = Partial<Pick<CheckoutAmenity, 'enable' | 'is_pending_approval'>>;

export const chosenOf = <Amenity extends Pick<CheckoutAmenity, 'active'>>(amenities: readonly Amenity[]) =>
  amenities.filter(({ active }) => active);

export const chosenIdsOf = (amenities: readonly CheckoutAmenity[]) => chosenOf(amenities).map(({ id }) => id);

/** The host has not switched it off, and it has been approved. */
export const isOffered = ({ enable, is_pending_approval }: Offer) => enable !== false && !is_pending_approval;

/** What an earlier step hands on is taken along unless it was declined, or the host no longer offers it. */
export const chosenByDefault = (amenities: readonly CheckoutAmenity[] = []): CheckoutAmenity[] =>
  amenities.map((amenity) => ({ ...amenity, active: isOffered(amenity) && (amenity.active ?? true) }));

export const isFree = ({ price_amount }: CheckoutAmenity) => !price_amount;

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
    active: isOffered(amenity) && (amenity.active ?? isFree(amenity)),
  }));
}

/**
 * What is offered by now, ticked as it was before. What is new there starts as in any booking, and so does what used to
 * be free: nobody has agreed to its price.
 */
export function withTicksOf(earlier: readonly CheckoutAmenity[], offered: readonly CheckoutAmenity[]) {
  const enabled_premium_amenities = offered.map((amenity) => {
    const before = earlier.find(({ id }) => id === amenity.id);
    const isAgreed = !!before && (isFree(amenity) || !isFree(before));
    return { ...amenity, active: isAgreed ? before.active : undefined };
  });
  return startingAmenities({ enabled_premium_amenities });
}
