import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';

type Offer = PremiumAmenitiesFragment;

/** An amenity as a listing offers it. */
export type OfferedAmenity = Pick<Offer, 'id' | 'title' | 'description' | 'price_amount' | 'price_type'> &
  Partial<Pick<Offer, 'enable' | 'is_pending_approval'>> & { amenity: Pick<Offer['amenity'], 'name'> };

type Options = { passAmenities?: readonly string[] | null; includeFree?: boolean };

/** What comes with a pass: what its host put into it, and what costs nothing anyway. */
export const getIncludedAmenities = (
  offered: readonly OfferedAmenity[] | null | undefined,
  { passAmenities, includeFree = true }: Options,
) =>
  (offered ?? []).filter(
    ({ id, price_amount, enable = true, is_pending_approval }) =>
      enable && !is_pending_approval && (passAmenities?.includes(id) || (includeFree && !price_amount)),
  );
