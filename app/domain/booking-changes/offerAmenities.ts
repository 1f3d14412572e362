import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';

type Amenity = PremiumAmenitiesFragment;

type Offer = {
  /** All paid and free amenities of the listing, whatever the time. */
  enabled: readonly Amenity[];
  /** Those that can still be had at the wanted start, once that is known. */
  atStart?: readonly Amenity[];
  current: readonly Pick<Amenity, 'id'>[];
  /** The booking is to start earlier than it was booked. */
  isEarlier: boolean;
};

/** The extras that a change may ask for. What is booked stays on offer, unless less time is left to prepare it. */
export function offerAmenities({ enabled, atStart, current, isEarlier }: Offer): Amenity[] {
  if (!atStart) return [...enabled];
  const offer = new Map(atStart.map((amenity) => [amenity.id, amenity]));
  for (const { id } of isEarlier ? [] : current) {
    const booked = enabled.find((amenity) => amenity.id === id);
    if (booked && !offer.has(id)) offer.set(id, booked);
  }
  return [...offer.values()];
}
