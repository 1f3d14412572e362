import type { PricingDetailsQueryVariables } from '@/core/graphql/generated';
import { type FetchPolicy, useQuery } from '@/core/graphql/hooks';
import { useSearchStore } from '@/core/stores/searchStore';
import type { PricingDatetimeParams } from './getPricingDatetimeParams';
import { type PricingDetails, type PricingTier, pricingDetails } from './pricingDetailsQuery';
import { parseSmartPricingDisplay } from './smart/parseSmartPricingDisplay';

type Options = PricingDatetimeParams & {
  listingId?: string | number;
  skip?: boolean;
  fetchPolicy?: FetchPolicy;
  /** What the host is paid: never with the guest's fee. */
  forHost?: boolean;
};

const NO_PRICES: PricingTier[] = [];

/** With the guest's fee, wherever the server tells it. */
const withFees = (tier: PricingTier): PricingTier => ({
  ...tier,
  hourly_price: tier.full_hourly_price ?? tier.hourly_price,
  daily_price: tier.full_daily_price ?? tier.daily_price,
  modified_price: tier.full_modified_price ?? tier.modified_price,
});

function rangeOf(pricing: readonly PricingTier[]) {
  const prices = pricing.flatMap(({ modified_price }) => modified_price ?? []);
  return prices.length > 0 ? { low: Math.min(...prices), high: Math.max(...prices) } : { low: 0, high: 0 };
}

function variablesFor(
  { listingId, date, startDatetime, endDatetime }: Options,
  isInExperiment: boolean,
): PricingDetailsQueryVariables {
  const window = startDatetime && endDatetime ? { startDatetime, endDatetime } : undefined;
  const when = window
    ? { start_datetime: window.startDatetime, end_datetime: window.endDatetime }
    : { date: date || undefined };
  return {
    data: { pool_id: Number(listingId), ...when, skip_service_fees: !isInExperiment },
    smartPricingDate: date || undefined,
    smartPricingStartDatetime: window?.startDatetime,
    smartPricingEndDatetime: window?.endDatetime,
    skipSmartPricingByDate: !date,
    skipSmartPricingByDatetime: !window,
  };
}

/** What a listing costs before a booking: on one day, or in one window where both its ends are given. */
export function usePricingDetails({
  skip,
  fetchPolicy = 'cache-and-network',
  forHost = false,
  ...options
}: Options) {
  const isInExperiment = useSearchStore((state) => state.allInPricing);
  const variables = variablesFor(options, isInExperiment && !forHost);
  const { data, loading, reload } = useQuery(pricingDetails, {
    variables,
    fetchPolicy,
    skip: skip || !options.listingId,
    notifyOnNetworkStatusChange: true,
    // Callers do without prices that did not come, or say so in their place.
    context: { skipGenericErrorHandler: true },
  });

  const answer: Partial<PricingDetails> = data?.pricingDetails ?? {};
  const pricing = answer.pricing?.map(withFees) ?? NO_PRICES;
  const byDate = answer.smart_pricing_by_date;
  // An offer of the day says nothing of a window that has none.
  const current = variables.skipSmartPricingByDatetime ? byDate : answer.smart_pricing_by_datetime;

  return {
    pricingDetails: { ...answer, pricing },
    discounts: answer.discounts ?? [],
    pricing,
    pricingLoading: loading,
    retryPricing: reload,
    offPeakPricing: parseSmartPricingDisplay(byDate?.off_peak_pricing, { type: 'off_peak' }),
    longBookingPricing: parseSmartPricingDisplay(current?.long_booking_pricing, { type: 'long_booking' }),
    sameDayPricing: parseSmartPricingDisplay(current?.same_day_pricing, {
      type: 'same_day',
      requireTitle: true,
    }),
    priceRange: rangeOf(pricing),
    pricingScheme: answer.pricing_scheme,
  };
}
