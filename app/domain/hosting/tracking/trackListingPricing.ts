/*
 * Reports the prices that a host has saved as one analytics event. Flat amounts and tiers arrive
 * side by side, and the pricing structure decides which tiers are sent. Without an analytics
 * client, nothing goes out.
 */
import type { PricingStructure } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { describeSave, type ListingSave } from './describeSave';

type Pricing = ListingSave & {
  pricingStructure: PricingStructure;
  /** The listing's country. Without it, the amounts are in the currency of the app's region. */
  countryCode?: string;
  hourlyPriceEntered?: number;
  perGuestFeeEntered?: number;
  dailyPriceEntered?: number;
  tiers?: readonly { hourly_price: number; max_guests: number }[];
  dailyTiers?: readonly { daily_price: number; max_guests: number }[];
};

/**
 * The event carries both as strings: 40 for up to 6 guests becomes "40" and "6".
 */
const describeTier = (price: number, maxGuests: number) => ({ price: `${price}`, maxGuests: `${maxGuests}` });

export function trackListingPricing({
  pricingStructure,
  countryCode,
  hourlyPriceEntered = 0,
  perGuestFeeEntered = 0,
  dailyPriceEntered,
  tiers = [],
  dailyTiers = [],
  ...save
}: Pricing) {
  // The tiers tell the prices, where there are any.
  const isTiered = tiers.length > 0;
  // One currency goes with all three amounts, as a listing has one country.
  const { currency } = Localization(countryCode).getValuesFromRegion();
  // An hourly price of 50 beside a tier of 40 for 6 guests is sent as 0, with that tier in
  // `tiers`. A daily price that is left out stays undefined, while the hourly price and the guest
  // fee become 0.
  SegmentService.client?.hostPoolPricingEntered({
    ...describeSave(save),
    poolId: save.listingId,
    pricingStructure,
    hourlyPriceEntered: isTiered ? 0 : hourlyPriceEntered,
    perGuestFeeEntered: isTiered ? 0 : perGuestFeeEntered,
    dailyPriceEntered,
    hourlyPriceCurrency: currency,
    perGuestFeeCurrency: currency,
    dailyPriceCurrency: currency,
    tiers:
      pricingStructure === 'FullDayTiered'
        ? dailyTiers.map((tier) => describeTier(tier.daily_price, tier.max_guests))
        : tiers.map((tier) => describeTier(tier.hourly_price, tier.max_guests)),
  });
}
