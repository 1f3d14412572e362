import { useState } from 'react';
import type { ServerOnboardingFullPriceListDataQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import {
  generateDailyPriceTiers,
  getShownPriceTiers,
  mapTier,
} from '@/domain/listing-pricing/generatePriceTiers';
import {
  DEFAULT_DAILY_PRICE,
  DEFAULT_HOURLY_PRICE,
  DEFAULT_MAX_GUESTS,
  DEFAULT_PER_GUEST_PRICE,
  DEFAULT_PER_GUEST_THRESHOLD,
} from '@/domain/listing-pricing/priceDefaults';
import type { ListingPrices } from './ListingPrices';
import { SERVER_ONBOARDING_FULL_PRICE_LIST_DATA } from './serverOnboardingFullPriceListData';

type Answer = ServerOnboardingFullPriceListDataQuery;

export type LoadedPricing = ReturnType<typeof readPricing>;

/** A listing's prices as they were when its editor opened: what comes later would undo what the host has changed. */
export function usePricing(listingId: string | undefined) {
  const [pricing, setPricing] = useState<LoadedPricing>();
  const { data, loading, refetch } = useQuery(SERVER_ONBOARDING_FULL_PRICE_LIST_DATA, {
    variables: { listingId: Number(listingId), listingIdString: `${listingId}` },
    skip: !listingId,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const answer = !loading && data?.poolPublic && readPricing(data, data.poolPublic);
  if (!pricing && answer && hasPrices(answer.prices)) setPricing(answer);

  return { pricing, isLoading: loading, retry: () => void refetch().catch(() => {}) };
}

/** Without sizes of party there is nothing to set a price for. */
const hasPrices = ({ pricingScheme, tiers, dailyTiers }: ListingPrices) =>
  (pricingScheme !== 'TIERED' || tiers.length > 0) &&
  (pricingScheme !== 'DAILY_TIERED' || dailyTiers.length > 0);

function readPricing(answer: Answer, listing: NonNullable<Answer['poolPublic']>) {
  const { max_guests: maxGuests, currentPoolPrice: price } = listing;
  const own = answer.listingPriceTiers.map(({ listing_price, ...tier }) => {
    const mapped = mapTier({ ...tier, __typename: 'DefaultPriceTier' });
    return { ...mapped, hourly_price: listing_price?.price ?? tier.default_price };
  });

  const prices: ListingPrices = {
    pricingScheme: price.pricing_scheme,
    tiers: getShownPriceTiers(own, answer.defaultAvailablePriceTiers, maxGuests),
    dailyTiers:
      generateDailyPriceTiers(
        price.daily_price_tiers,
        answer.defaultDailyPriceTiers,
        maxGuests || DEFAULT_MAX_GUESTS,
      ) ?? [],
    // Without a price of its own, a listing that changes to another scheme would be free.
    baseHourlyPrice: price.hourly_price || DEFAULT_HOURLY_PRICE,
    // Under the scheme that it belongs to, more guests may come along for nothing.
    pricePerGuest:
      price.price_per_guest || (price.pricing_scheme === 'PER_GUEST' ? 0 : DEFAULT_PER_GUEST_PRICE),
    pricePerGuestThreshold:
      price.price_per_guest_threshold || Math.min(DEFAULT_PER_GUEST_THRESHOLD, maxGuests || Infinity),
    dailyPrice: price.daily_price || DEFAULT_DAILY_PRICE,
  };
  return {
    prices,
    maxGuests: maxGuests || undefined,
    countryCode: listing.country_code,
    listingType: listing.listingType.name,
  };
}
