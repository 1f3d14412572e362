import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';
import { isOffered } from '@/domain/bookings/chosenAmenities';

type Amenity = PremiumAmenitiesFragment;

type Offer = {
  /** All paid and free amenities of the listing, whatever the time. */
  enabled: readonly Amenity[];
  /** Those that a guest can still ask for at the wanted start, once that is known. A host has none to keep to. */
  atStart?: readonly Amenity[];
  /** What is booked, also if the listing has stopped selling it. */
  current: readonly Amenity[];
};

/** The extras that a change may ask for. What is booked comes first, and stays until somebody takes it out. */
export function offerAmenities({ enabled, atStart, current }: Offer): Amenity[] {
  const offer = [...current, ...(atStart ?? enabled).filter(isOffered)];
  return offer.filter(({ id }, index) => offer.findIndex((each) => each.id === id) === index);
}
