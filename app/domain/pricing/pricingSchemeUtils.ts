/*
 * Sorts pricing schemes by unit, day or hour, and by whether they have tiers, then picks a price,
 * a suffix or a tracking value to match. One curried helper holds the choice by unit, so the
 * exported mappings agree on it.
 */
import { ListListingImpressionAISearchPriceType, PriceType } from '@/core/analytics/plan/enums';
import type { ListingPriceFragment } from '@/core/graphql/generated';

type Scheme = string | null | undefined;

/**
 * DAILY_TIERED counts as both daily and tiered.
 */
const isDailyPricing = (scheme: Scheme) => scheme === 'DAILY' || scheme === 'DAILY_TIERED';
const isTieredPricing = (scheme: Scheme) => scheme === 'TIERED' || scheme === 'DAILY_TIERED';

/** An unknown scheme is neither. */
const byUnit =
  <Value>(daily: Value, hourly: Value) =>
  (scheme: Scheme) => {
    if (isDailyPricing(scheme)) return daily;
    return scheme === 'PER_GUEST' || scheme === 'TIERED' ? hourly : undefined;
  };

/** The price before discounts that a listing is advertised from. */
function defaultPriceToDisplay(price?: ListingPriceFragment | null) {
  // For DAILY_TIERED with a first tier of full_daily_price null and daily_price 200, the result is
  // 200. An empty tier list gives undefined, and a full price of 0 is kept.
  const scheme = price?.pricing_scheme;
  const day = isTieredPricing(scheme) ? price?.daily_price_tiers?.[0] : price;
  const hour = isTieredPricing(scheme) ? price?.price_tiers?.[0] : price;
  const pick = byUnit(
    day?.full_daily_price ?? day?.daily_price,
    hour?.full_hourly_price ?? hour?.hourly_price,
  );
  return pick(scheme) ?? undefined;
}

export const pricingSchemeUtils = {
  isDailyPricing,
  isTieredPricing,
  defaultPriceToDisplay,
  timeUnitSuffix: byUnit('/day', '/hr'),
  mapPricingSchemeToTrackingType: byUnit<PriceType>(
    PriceType.BaseTierDailyPrice,
    PriceType.BaseTierHourlyPrice,
  ),
  mapPricingSchemeToShortTrackingType: byUnit<ListListingImpressionAISearchPriceType>(
    ListListingImpressionAISearchPriceType.Daily,
    ListListingImpressionAISearchPriceType.Hourly,
  ),
};
