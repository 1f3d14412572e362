import { useState } from 'react';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { getShownPriceTiers, type PriceTier } from './generatePriceTiers';
import { defaultPriceTiers, getListingDetailsForPricing } from './priceDocuments';

/** A changed price. On another visit it only counts if the saved price is still `from`: a newer one may be saved. */
type Change = { from: number; to: number };

/** A listing's hourly tiers, with what the host has changed since. Empty until all that makes them has loaded. */
export function usePriceList(listingId?: string | number) {
  const skip = !listingId;
  const details = useFormQuery(getListingDetailsForPricing, { variables: { id: Number(listingId) }, skip });
  const defaults = useFormQuery(defaultPriceTiers, { variables: { listingId: `${listingId}` }, skip });
  const [kept, keep] = useStepChoice<Record<number, Change>>(listingId, 'prices');
  const [prices, setPrices] = useState<Record<number, number>>();

  const listing = details.data?.myPool;
  const suggested = defaults.data?.defaultAvailablePriceTiers;
  const tiers = listing
    ? getShownPriceTiers(listing.currentPoolPrice?.price_tiers, suggested, listing.max_guests)
    : [];

  if (!prices && tiers.length > 0) {
    const restored = tiers.flatMap(({ price_tier_id: id, hourly_price }) => {
      const change = kept?.[id];
      return change?.from === hourly_price ? [[id, change.to]] : [];
    });
    setPrices(Object.fromEntries(restored));
  }
  // Once saved, a price is the host's change no more, and follows what is saved later.
  const isSaved = (tier: PriceTier) =>
    !tier.isSuggested && prices?.[tier.price_tier_id] === tier.hourly_price;
  if (tiers.some(isSaved)) {
    const saved = tiers.filter(isSaved).map((tier) => `${tier.price_tier_id}`);
    setPrices(Object.fromEntries(Object.entries(prices ?? {}).filter(([id]) => !saved.includes(id))));
  }

  return {
    tiers: tiers.map((tier) => {
      const price = prices?.[tier.price_tier_id];
      return price === undefined ? tier : { ...tier, hourly_price: price, isSuggested: false };
    }),
    hasChanged: Object.keys(prices ?? {}).length > 0,
    countryCode: listing?.country_code,
    setPrice(tierId: number, to: number) {
      const from = tiers.find(({ price_tier_id }) => price_tier_id === tierId)?.hourly_price;
      if (from === undefined) return;
      setPrices({ ...prices, [tierId]: to });
      const unsaved = Object.entries(kept ?? {}).filter(([id]) => prices && id in prices);
      keep({ ...Object.fromEntries(unsaved), [tierId]: { from, to } });
    },
    isLoading: details.loading || defaults.loading,
    retry() {
      for (const query of [details, defaults]) query.reload();
    },
  };
}
