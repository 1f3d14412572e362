import { useState } from 'react';
import type { ListingPrices, PriceEditRequest } from './ListingPrices';

/** The host's own copy of the prices, and which of them they are changing. */
export function usePricingEditor(stored: ListingPrices) {
  const [prices, setPrices] = useState(stored);
  const [edit, setEdit] = useState<PriceEditRequest>();
  const [visible, setVisible] = useState(false);

  return {
    prices,
    setPricingScheme: (pricingScheme: ListingPrices['pricingScheme']) =>
      setPrices((all) => ({ ...all, pricingScheme })),
    /** Stays while its dialog fades out. */
    edit,
    visible,
    onEdit(request: PriceEditRequest) {
      setEdit(request);
      setVisible(true);
    },
    onPriceChange(price: number) {
      if (edit) setPrices((all) => ({ ...all, ...applyEdit(all, edit, price) }));
    },
    close: () => setVisible(false),
  };
}

function applyEdit({ tiers, dailyTiers }: ListingPrices, edit: PriceEditRequest, price: number) {
  if (edit.type === 'tier') {
    const { price_tier_id: id } = edit.tier;
    return {
      tiers: tiers.map((tier) => (tier.price_tier_id === id ? { ...tier, hourly_price: price } : tier)),
    };
  }
  if (edit.type === 'dailyTier') {
    const { daily_price_tier_id: id } = edit.tier;
    return {
      dailyTiers: dailyTiers.map((tier) =>
        tier.daily_price_tier_id === id ? { ...tier, daily_price: price } : tier,
      ),
    };
  }
  return { [edit.type]: price };
}
