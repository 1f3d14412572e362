/*
 * Loads a listing's prices with one query and reshapes the answer into a flat object for the
 * pricing editor. `usePricing` runs the query and hands the answer to `readPricing`, which fills
 * in the prices of every scheme. `hasPrices` then withholds the result if the current scheme is a
 * tiered one without tiers.
 */
import type {
  ServerOnboardingFullPriceListDataQuery,
  ServerOnboardingFullPriceListDataQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import {
  getShownDailyPriceTiers,
  getShownPriceTiers,
  mapTier,
} from '@/domain/listing-pricing/generatePriceTiers';
import { getFullDayPrice } from '@/domain/listing-pricing/getFullDayPrice';
import { getPerGuestTerms } from '@/domain/listing-pricing/getPerGuestTerms';
import { listingPriceFragment } from '@/domain/listings/listingFragments';
import { getPricingScheme } from '@/domain/pricing/getPricingScheme';

type Answer = ServerOnboardingFullPriceListDataQuery;

/**
 * Inferred from `readPricing`, so a field added there reaches the editor's types by itself.
 */
export type LoadedPricing = ReturnType<typeof readPricing>;

/** A listing's latest prices. Includes those of the other schemes, in case the host changes to one of them. */
export function usePricing(listingId: string | undefined) {
  // Without an id the request is skipped, so the `NaN` and "undefined" that these conversions then
  // yield are not sent.
  const { data, loading, reload } = useFormQuery(SERVER_ONBOARDING_FULL_PRICE_LIST_DATA, {
    variables: { listingId: Number(listingId), listingIdString: `${listingId}` },
    skip: !listingId,
  });
  const pricing = data?.poolPublic && readPricing(data, data.poolPublic);
  // A tiered scheme without tiers looks the same to the caller as a missing listing: `pricing` is
  // undefined and, once `isLoading` is false, `retry` is what is left to offer.
  return { pricing: pricing && hasPrices(pricing) ? pricing : undefined, isLoading: loading, retry: reload };
}

/** A scheme by group size needs at least one group size to be editable. */
const hasPrices = ({ pricingMethod, tiers, dailyTiers }: LoadedPricing) =>
  (pricingMethod !== 'TIERED' || tiers.length > 0) &&
  (pricingMethod !== 'DAILY_TIERED' || dailyTiers.length > 0);

function readPricing(answer: Answer, listing: NonNullable<Answer['poolPublic']>) {
  const { max_guests: maxGuests, currentPoolPrice: price } = listing;
  // `listing_price` is split off first, so that `mapTier` gets the fields of a plain default tier.
  const own = answer.listingPriceTiers.map(({ listing_price, ...tier }) => {
    const mapped = mapTier({ ...tier, __typename: 'DefaultPriceTier' });
    // The listing's own price wins over the default: with a default of 40 and an own price of 55
    // the tier shows 55 and is no suggestion, without an own price it shows 40 and is one. An own
    // price of 0 is kept, as `??` only passes over null and undefined. The spread comes first, or
    // `mapTier` could overwrite both fields.
    return {
      ...mapped,
      hourly_price: listing_price?.price ?? tier.default_price,
      isSuggested: !listing_price,
    };
  });

  const tiers = getShownPriceTiers(own, answer.defaultAvailablePriceTiers, maxGuests);
  const perGuest = getPerGuestTerms(price, maxGuests);

  // `tierIds` is read from the shown tiers and so has their order and length. A guest limit of 0
  // or null leaves here as undefined, while the helpers above get it as it came.
  return {
    pricingMethod: getPricingScheme(price),
    tiers,
    tierIds: tiers.map((tier) => tier.price_tier_id),
    dailyTiers: getShownDailyPriceTiers(price?.daily_price_tiers, answer.defaultDailyPriceTiers, maxGuests),
    baseHourlyPrice: perGuest.hourly_price,
    pricePerGuest: perGuest.price_per_guest,
    /** The number of guests that the base price includes. */
    pricePerGuestThreshold: perGuest.price_per_guest_threshold,
    /** The full-day price for any number of guests. */
    dailyPrice: getFullDayPrice(price, answer.defaultDailyPriceTiers),
    maxGuests: maxGuests || undefined,
    countryCode: listing.country_code,
    listingType: listing.listingType.name,
  };
}

/**
 * This constant has no value until the module has run down to here. That suits `usePricing`, which
 * reads it only when called, but code that runs while the module loads can't use it from above.
 */
const SERVER_ONBOARDING_FULL_PRICE_LIST_DATA: TypedDocumentNode<
  ServerOnboardingFullPriceListDataQuery,
  ServerOnboardingFullPriceListDataQueryVariables
> = gql`
  query ServerOnboardingFullPriceListData($listingId: Int!, $listingIdString: ID!) {
    poolPublic(id: $listingId) {
      id
      max_guests
      country_code
      listingType {
        id
        name
      }
      currentPoolPrice {
        ...ListingPrice
      }
    }
    defaultAvailablePriceTiers(listingId: $listingIdString) {
      id
      title
      min_guests
      max_guests
      default_price
    }
    listingPriceTiers(data: { pool_id: $listingId }) {
      id
      title
      min_guests
      max_guests
      default_price
      listing_price {
        price
      }
    }
    defaultDailyPriceTiers(listing_id: $listingId) {
      id
      min_guests
      max_guests
      default_price
    }
  }
  ${listingPriceFragment}
`;
