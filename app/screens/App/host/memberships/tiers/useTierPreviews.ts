import { PassType } from '@/core/enums/passes';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import {
  type BundleHours,
  findHourlyPrice,
  type HourBundle,
  isOnSale,
} from '@/domain/passes/host/hourBundles';
import { listingPassesV2Query } from '@/domain/passes/hostPassDocuments';
import type { PricingDetails, PricingTier } from '@/domain/pricing/pricingDetailsQuery';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';

export type TierPreview = { hoursPerMonth: BundleHours; hourlyPrice: number };

const GUESTS = 10;

/** What the price of each tier is worked out from. None until it is known. `bundles` are those that the host has. */
export function useTierPreviews(listingId: number, bundles: readonly HourBundle[] = []) {
  const { data, loading } = useFormQuery(listingPassesV2Query, {
    variables: { input: { listingId, active: true, totalGuests: GUESTS } },
  });
  const { pricing, pricingDetails, pricingLoading, retryPricing } = usePricingDetails({
    listingId: String(listingId),
    forHost: true,
  });
  const ownPrice = calculateHourlyPricing(pricing, pricingDetails);

  return {
    hasFailed: !pricingLoading && ownPrice === undefined,
    retry: retryPricing,
    previewOf(hoursPerMonth: BundleHours): TierPreview | undefined {
      const offered = data?.listingPassesV2.find(
        (pass) => pass.type === PassType.FIXED_HOURS && pass.hoursPerMonth === hoursPerMonth,
      );
      const isAwaited = loading && !data;
      // What is on sale keeps its price through a pause, in which guests are offered nothing.
      const sold = bundles.find((bundle) => bundle.hoursPerMonth === hoursPerMonth && isOnSale(bundle));
      const hourlyPrice =
        offered?.hourlyPrice ?? (isAwaited ? undefined : ((sold && findHourlyPrice(sold)) ?? ownPrice));
      return hourlyPrice === undefined ? undefined : { hoursPerMonth, hourlyPrice };
    },
  };
}

/** What an hour costs ten guests, as passes are priced: without the discounts of a single day. */
function calculateHourlyPricing(
  [first, second]: readonly PricingTier[],
  { pricing_scheme }: Pick<Partial<PricingDetails>, 'pricing_scheme'>,
): number | undefined {
  if (pricing_scheme === 'TIERED') return second?.hourly_price || first?.hourly_price || undefined;
  const own = pricing_scheme === 'DAILY' ? first?.daily_price : first?.hourly_price;
  return own ?? first?.modified_price ?? undefined;
}
