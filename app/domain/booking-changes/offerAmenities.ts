import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';

type Amenity = PremiumAmenitiesFragment;

type Offer = {
  /** All paid and free amenities of the listing, whatever the time. */
  enabled: readonly Amenity[];
  /** Those that can still be had at the wanted start, once that is known. */
  atStart?: readonly Amenity[];
  /** What is booked, also if the listing has stopped selling it. */
  current: readonly Amenity[];
  /** All that the booking is to have by a change that waits for its answer. */
  asked?: readonly Amenity[] | null;
  /** The booking is to start earlier than it was booked. */
  isEarlier: boolean;
};

const isAmong = (amenities: readonly Amenity[]) => (each: Amenity) =>
  amenities.some(({ id }) => id === each.id);

/**
 * The extras that a change may ask for, the booked ones first. These and what was asked for stay on offer, unless less
 * time is left to prepare them.
 */
export function offerAmenities({ enabled, atStart, current, asked, isEarlier }: Offer): Amenity[] {
  const promised = [...current, ...enabled.filter(isAmong(asked ?? []))];
  const kept = atStart && isEarlier ? promised.filter(isAmong(atStart)) : promised;
  const offer = [...kept, ...(atStart ?? enabled)];
  return offer.filter(({ id }, index) => offer.findIndex((each) => each.id === id) === index);
}
