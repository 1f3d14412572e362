/*
 * A GraphQL query that fetches in one request what is needed to price a listing: its guest limit,
 * country, type and current price, its own tiers and the default ones. The id goes in twice
 * because the fields disagree about its type: `defaultAvailablePriceTiers` takes an `ID`, the
 * others an `Int`.
 */
import type {
  ServerOnboardingFullPriceListDataQuery,
  ServerOnboardingFullPriceListDataQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingPriceFragment } from '@/domain/listings/listingFragments';

/**
 * Both variables must name the same listing, or the default tiers would belong to another one than
 * the prices.
 */
export const SERVER_ONBOARDING_FULL_PRICE_LIST_DATA: TypedDocumentNode<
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
