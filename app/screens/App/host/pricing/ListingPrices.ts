import type { PricingScheme } from '@/core/enums/listing';
import type { DailyPriceTier, PriceTier } from '@/domain/listing-pricing/generatePriceTiers';

/** What a host asks under each scheme. The prices of the others wait in case the host changes to them. */
export type ListingPrices = {
  pricingScheme: PricingScheme;
  tiers: readonly PriceTier[];
  dailyTiers: readonly DailyPriceTier[];
  baseHourlyPrice: number;
  pricePerGuest: number;
  /** Larger parties pay the price per guest, too. */
  pricePerGuestThreshold: number;
  /** For a full day, whatever the party. */
  dailyPrice: number;
};

/** The one number that the host changes. */
export type PriceEditRequest =
  | { type: 'tier'; tier: PriceTier }
  | { type: 'dailyTier'; tier: DailyPriceTier }
  | { type: 'baseHourlyPrice' | 'pricePerGuest' | 'pricePerGuestThreshold' | 'dailyPrice' };
