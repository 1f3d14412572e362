import type { ListingTypeName } from '@/core/enums/listing';
import type { ListingPriceFragment } from '@/core/graphql/generated';
import { useUserStore } from '@/core/stores/userStore';

type PricedListing = {
  listingType: { name: ListingTypeName };
  currentPoolPrice?: ListingPriceFragment | null;
};

/**
 * The listing's price as this guest pays it. The steps of a booking go on with a listing that may have been loaded
 * before its guest joined a membership, and would name a fee that they are spared.
 */
export function usePriceForGuest({ listingType, currentPoolPrice }: PricedListing) {
  const paysNoFee = useUserStore((state) => state.userPaysNoFeeAt(listingType.name));
  return paysNoFee && currentPoolPrice ? withoutFee(currentPoolPrice) : currentPoolPrice;
}

const withoutFee = (price: ListingPriceFragment): ListingPriceFragment => ({
  ...price,
  full_hourly_price: null,
  full_daily_price: null,
  full_price_per_guest: null,
  price_tiers: price.price_tiers.map((tier) => ({ ...tier, full_hourly_price: null })),
  daily_price_tiers: price.daily_price_tiers.map((tier) => ({ ...tier, full_daily_price: null })),
});
