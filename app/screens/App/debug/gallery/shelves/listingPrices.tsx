/*
 * Shows the host's price and discount cards in the gallery with sample data. The tiers are fixed
 * and built once on load, while the discount keeps its own state so that it can be switched and
 * changed.
 */
import { useState } from 'react';
import { mapTier } from '@/domain/listing-pricing/generatePriceTiers';
import { PriceTierCard } from '@/domain/listing-pricing/PriceTierCard';
import { DiscountCard } from '@/domain/listing-promotions/DiscountCard';
import { DISCOUNT_OPTIONS } from '@/domain/listing-promotions/offPeakData';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';

/**
 * Written in the server's field names and passed through mapTier to get what the card takes. The
 * group sizes adjoin without overlap, 1 to 5 and then 6 to 10.
 */
const TIERS = [
  { id: 1, title: 'Small groups', min_guests: 1, max_guests: 5, default_price: 60 },
  { id: 2, title: 'Large groups', min_guests: 6, max_guests: 10, default_price: 75 },
].map((tier) => mapTier({ ...tier, __typename: 'DefaultPriceTier' }));

/**
 * The limit of 70 lies between the two sample prices so that both colours show: 75 is yellow, 60
 * is green, and 70 itself would be green.
 */
const Tiers = () => (
  <PriceTierCard tiers={TIERS} getPriceColor={(price) => (price > 70 ? 'yellow-500' : 'green-500')} />
);

/**
 * The switch and the percentage are held apart, so switching off does not reset the chosen value.
 */
function Discount() {
  const [enabled, setEnabled] = useState(true);
  const [value, setValue] = useState('20% off');

  return (
    <DiscountCard
      expandable
      title="Weekday discount"
      description="Lower prices Mon-Thu"
      icon="clipboard-text"
      selectOptions={DISCOUNT_OPTIONS}
      enabled={enabled}
      value={value}
      onToggle={() => setEnabled(!enabled)}
      onValueChange={setValue}
    />
  );
}

export const listingPrices: Exhibit[] = [
  {
    name: 'PriceTierCard',
    from: '@/domain/listing-pricing/PriceTierCard',
    use: 'What a host asks of each size of party, and what the marketplace thinks of it.',
    Demo: Tiers,
  },
  {
    name: 'DiscountCard',
    from: '@/domain/listing-promotions/DiscountCard',
    use: 'A promotion to switch on, with its percentage.',
    Demo: Discount,
  },
];
