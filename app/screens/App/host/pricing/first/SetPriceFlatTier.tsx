/*
 * Adapts a daily tier to AmountSheet: the tier supplies the subtitle and starting amount, and the
 * country code and both callbacks pass through untouched. The new price goes to onSave; the item
 * isn't changed here.
 */
import { AmountSheet } from '@/domain/listing-pricing/editors/AmountSheet';
import type { DailyPriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { getDailyRange } from '@/domain/listing-pricing/guestTexts';

type Props = {
  item: DailyPriceTier;
  countryCode?: string;
  onSave(price: number): void;
  close(): void;
};

/** Changes the full-day price for one group size. */
export const SetPriceFlatTier = ({ item, ...sheet }: Props) => (
  <AmountSheet
    title="Set a flat rate price by guest tier"
    subtitle={getDailyRange(item)}
    amount={item.daily_price}
    per="day"
    {...sheet}
  />
);
