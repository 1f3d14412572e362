import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';
import { Localization } from '@/core/localization/Localization';
import { getPriceTypeLabel } from '@/domain/listings/amenities/getPriceTypeLabel';

type Used = 'title' | 'description' | 'price_amount' | 'price_type';

/** An amenity as the host offers it. Older ones lack a name of their own, a price or its type. */
export type AmenityOffer = Pick<PremiumAmenitiesFragment, 'id' | 'enable' | 'is_pending_approval'> & {
  [Key in Used]?: PremiumAmenitiesFragment[Key] | null;
} & { amenity: Pick<PremiumAmenitiesFragment['amenity'], 'name'> };

export type ShownAmenity = {
  id: string;
  name: string;
  description?: string | null;
  /** Absent where the amenity comes with the booking. */
  price?: string;
  priceLabel?: string;
};

/** Sorts those without a type to the end. */
const typeOf = ({ price_type }: AmenityOffer) => price_type ?? '~';

/** What guests can have: first what has no price type, then by the hour, by the guest, and flat. */
export function listAmenities(offers: readonly AmenityOffer[], countryCode?: string): ShownAmenity[] {
  const { formatCurrency } = Localization(countryCode);
  return offers
    .filter(({ enable, is_pending_approval }) => enable && !is_pending_approval)
    .sort((one, other) => Number(typeOf(one) > typeOf(other)) - Number(typeOf(one) < typeOf(other)))
    .reverse()
    .map(({ id, amenity, title, description, price_amount, price_type }) => ({
      id,
      name: title || amenity.name,
      description,
      price: price_amount ? formatCurrency(price_amount) : undefined,
      priceLabel: getPriceTypeLabel(price_type),
    }));
}
