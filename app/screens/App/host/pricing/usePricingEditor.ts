/*
 * Keeps a host's unsaved price changes apart from the loaded prices and merges the two on each
 * render. Since `stored` is not copied into state, freshly loaded prices show through wherever the
 * host has changed nothing. `onEdit` picks a price and opens the dialog, `onPriceChange` files the
 * new amount under that pick, and `close` only hides the dialog.
 */
import { useState } from 'react';
import type { PricingScheme } from '@/core/enums/listing';
import type { DailyPriceTier, PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import type { LoadedPricing } from './usePricing';

/** The price that the host wants to change, with its current value. */
export type PriceEditRequest = { price: number } & (
  | { type: 'TIER'; tier: PriceTier }
  | { type: 'DAILY_TIER'; tier: DailyPriceTier }
  | { type: 'BASE_PRICE' | 'PER_GUEST' | 'DAILY'; tier?: undefined }
);

export type PriceEditType = PriceEditRequest['type'];

type Single = 'baseHourlyPrice' | 'pricePerGuest' | 'pricePerGuestThreshold' | 'dailyPrice';
type Changes = Partial<Pick<LoadedPricing, Single>> & {
  /** Another scheme, or the one whose prices were changed: it stays, whatever is chosen elsewhere meanwhile. */
  pricingMethod?: PricingScheme;
};
/**
 * New prices by tier id. A missing id means that the host has not touched that tier.
 */
type PricesById = Record<number, number>;

/** Lays what the host changes over the prices that are stored, and keeps track of which price that is. */
export function usePricingEditor(stored: LoadedPricing) {
  const [changes, setChanges] = useState<Changes>({});
  const [tierPrices, setTierPrices] = useState<PricesById>({});
  const [dailyTierPrices, setDailyTierPrices] = useState<PricesById>({});
  const [selected, setSelected] = useState<PriceEditRequest>();
  const [visible, setVisible] = useState(false);

  // Merges into the latest state rather than the rendered one, so two changes in the same event
  // both survive.
  const change = (next: Changes) => setChanges((former) => ({ ...former, ...next }));
  const setBaseHourlyPrice = (baseHourlyPrice: number) =>
    change({ pricingMethod: 'PER_GUEST', baseHourlyPrice });
  const setPricePerGuest = (pricePerGuest: number) => change({ pricingMethod: 'PER_GUEST', pricePerGuest });
  const setDailyPrice = (dailyPrice: number) => change({ pricingMethod: 'DAILY', dailyPrice });

  function onPriceChange(price: number) {
    // The pick decides where the amount goes. Before the first `onEdit` no case matches and the
    // call does nothing.
    switch (selected?.type) {
      case 'TIER':
        setTierPrices({ ...tierPrices, [selected.tier.price_tier_id]: price });
        // A new price also selects the scheme that it belongs to, here and in the other cases.
        return change({ pricingMethod: 'TIERED' });
      case 'DAILY_TIER':
        setDailyTierPrices({ ...dailyTierPrices, [selected.tier.daily_price_tier_id]: price });
        return change({ pricingMethod: 'DAILY_TIERED' });
      case 'BASE_PRICE':
        return setBaseHourlyPrice(price);
      case 'PER_GUEST':
        return setPricePerGuest(price);
      case 'DAILY':
        return setDailyPrice(price);
    }
  }

  // The order sets the precedence: changes lie over the stored values, and the two tier lists come
  // last because they are merged tier by tier.
  const pricing: LoadedPricing = {
    ...stored,
    ...changes,
    tiers: stored.tiers.map((tier) => {
      const price = tierPrices[tier.price_tier_id];
      // Compared with undefined, so that 0 counts as a price. With `{ 7: 45 }`, tier 7 goes from a
      // suggested 40 to 45 and is no suggestion any more, while the other tiers stay the same
      // objects.
      return price === undefined ? tier : { ...tier, hourly_price: price, isSuggested: false };
    }),
    dailyTiers: stored.dailyTiers.map((tier) => {
      const price = dailyTierPrices[tier.daily_price_tier_id];
      return price === undefined ? tier : { ...tier, daily_price: price, isSuggested: false };
    }),
  };

  return {
    pricing,
    visible,
    // Kept after closing, while the dialog fades out.
    selectedPriceType: selected?.type,
    selectedTier: selected?.tier,
    selectedPrice: selected?.price,
    // `selectedPrice` remains the price given here until the next `onEdit`, also after
    // `onPriceChange`.
    onEdit(request: PriceEditRequest) {
      setSelected(request);
      setVisible(true);
    },
    onPriceChange,
    // Leaves the amounts alone, so prices entered under one scheme are still there when the host
    // comes back to it.
    onMethodChange: (pricingMethod: PricingScheme) => change({ pricingMethod }),
    onThresholdChange: (pricePerGuestThreshold: number) =>
      change({ pricingMethod: 'PER_GUEST', pricePerGuestThreshold }),
    close: () => setVisible(false),
  };
}
