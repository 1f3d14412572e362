import { useState } from 'react';
import type { DailyPriceTier, PriceTier } from '@/domain/listing-pricing/generatePriceTiers';

/** The price that the host wants to change, with its current value. */
export type PriceEditRequest = { price: number } & (
  | { type: 'TIER'; tier: PriceTier }
  | { type: 'DAILY_TIER'; tier: DailyPriceTier }
  | { type: 'BASE_PRICE' | 'PER_GUEST' | 'DAILY'; tier?: undefined }
);

export type PriceEditType = PriceEditRequest['type'];

type Change<Value> = (change: (before: Value) => Value) => void;

type Setters = {
  setTiers: Change<PriceTier[]>;
  setDailyTiers: Change<DailyPriceTier[]>;
  setBaseHourlyPrice(price: number): void;
  setPricePerGuest(price: number): void;
  setDailyPrice(price: number): void;
};

/** Keeps track of which price the host is changing, and stores the new one. */
export function usePricingEditor(setters: Setters) {
  const [selected, setSelected] = useState<PriceEditRequest>();
  const [visible, setVisible] = useState(false);

  function onPriceChange(price: number) {
    switch (selected?.type) {
      case 'TIER': {
        const { price_tier_id: id } = selected.tier;
        return setters.setTiers((tiers) =>
          tiers.map((tier) =>
            tier.price_tier_id === id ? { ...tier, hourly_price: price, isSuggested: false } : tier,
          ),
        );
      }
      case 'DAILY_TIER': {
        const { daily_price_tier_id: id } = selected.tier;
        return setters.setDailyTiers((tiers) =>
          tiers.map((tier) =>
            tier.daily_price_tier_id === id ? { ...tier, daily_price: price, isSuggested: false } : tier,
          ),
        );
      }
      case 'BASE_PRICE':
        return setters.setBaseHourlyPrice(price);
      case 'PER_GUEST':
        return setters.setPricePerGuest(price);
      case 'DAILY':
        return setters.setDailyPrice(price);
    }
  }

  return {
    visible,
    // Kept after closing, while the dialog fades out.
    selectedPriceType: selected?.type,
    selectedTier: selected?.tier,
    selectedPrice: selected?.price,
    onEdit(request: PriceEditRequest) {
      setSelected(request);
      setVisible(true);
    },
    onPriceChange,
    close: () => setVisible(false),
  };
}
