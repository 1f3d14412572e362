import type { DailyPriceTier, PriceTier } from '@/domain/listing-pricing/generatePriceTiers';

/** The one price that the host wants to change, as it stands. */
export type PriceEditRequest = { price: number } & (
  | { type: 'TIER'; tier: PriceTier }
  | { type: 'DAILY_TIER'; tier: DailyPriceTier }
  | { type: 'BASE_PRICE' | 'PER_GUEST' | 'DAILY'; tier?: undefined }
);

export type PriceEditType = PriceEditRequest['type'];
