import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { getShownPriceTiers } from './generatePriceTiers';
import { getListingDetailsForPricing } from './getListingDetailsForPricing';
import { defaultPriceTiers } from './priceDocuments';

/** A listing's hourly tiers, with what the host has changed since. Empty until all that makes them has loaded. */
export function usePriceList(listingId?: string | number) {
  const details = useQuery(getListingDetailsForPricing, {
    ...loadAnew,
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const defaults = useQuery(defaultPriceTiers, {
    ...loadAnew,
    variables: { listingId: `${listingId}` },
    skip: !listingId,
  });
  const [prices, setPrices] = useStepChoice<Record<number, number>>(listingId, 'prices');

  const listing = details.data?.myPool;
  const suggested = defaults.data?.defaultAvailablePriceTiers;
  const tiers = listing
    ? getShownPriceTiers(listing.currentPoolPrice.price_tiers, suggested, listing.max_guests)
    : [];

  return {
    tiers: tiers.map((tier) => ({
      ...tier,
      hourly_price: prices?.[tier.price_tier_id] ?? tier.hourly_price,
    })),
    countryCode: listing?.country_code,
    setPrice: (tierId: number, price: number) => setPrices({ ...prices, [tierId]: price }),
    isLoading: details.loading || defaults.loading,
    retry() {
      for (const query of [details, defaults]) void query.refetch().catch(() => {});
    },
  };
}
