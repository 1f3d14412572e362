import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { getShownPriceTiers } from './generatePriceTiers';
import { defaultPriceTiers, getListingDetailsForPricing } from './priceDocuments';

/** A changed price. It only counts while the saved price is still `from`: another step may have saved a newer one. */
type Change = { from: number; to: number };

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
  const [changes, setChanges] = useStepChoice<Record<number, Change>>(listingId, 'prices');

  const listing = details.data?.myPool;
  const suggested = defaults.data?.defaultAvailablePriceTiers;
  const tiers = listing
    ? getShownPriceTiers(listing.currentPoolPrice?.price_tiers, suggested, listing.max_guests)
    : [];

  return {
    tiers: tiers.map((tier) => {
      const change = changes?.[tier.price_tier_id];
      return change?.from === tier.hourly_price
        ? { ...tier, hourly_price: change.to, isSuggested: false }
        : tier;
    }),
    countryCode: listing?.country_code,
    setPrice(tierId: number, to: number) {
      const from = tiers.find(({ price_tier_id }) => price_tier_id === tierId)?.hourly_price;
      if (from !== undefined) setChanges({ ...changes, [tierId]: { from, to } });
    },
    isLoading: details.loading || defaults.loading,
    retry() {
      for (const query of [details, defaults]) query.reload();
    },
  };
}
