/*
 * Holds the GraphQL documents that read a listing's prices and save them, scheme by scheme. Both
 * listing reads spread PricedListing, which in turn brings in ListingPrice, and each save answers
 * with the listing's id and its price through that same ListingPrice. A price therefore has one
 * shape before and after a save, and a field added to the fragment reaches all of them.
 */
import type {
  DefaultPriceTiersQuery,
  DefaultPriceTiersQueryVariables,
  GetListingDetailsForFullDayPricingQuery,
  GetListingDetailsForFullDayPricingQueryVariables,
  GetListingDetailsForPricingQuery,
  GetListingDetailsForPricingQueryVariables,
  SaveDailyPricingMutation,
  SaveDailyPricingMutationVariables,
  SaveDailyTieredPricingMutation,
  SaveDailyTieredPricingMutationVariables,
  SavePerGuestPricingMutation,
  SavePerGuestPricingMutationVariables,
  SaveTieredPricingMutation,
  SaveTieredPricingMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingPriceFragment } from '@/domain/listings/listingFragments';

/** Sizes of parties with the hourly price that the marketplace suggests for each. */
export const defaultPriceTiers: TypedDocumentNode<DefaultPriceTiersQuery, DefaultPriceTiersQueryVariables> =
  gql`
    query defaultPriceTiers($listingId: ID) {
      defaultAvailablePriceTiers(listingId: $listingId) {
        id
        title
        min_guests
        max_guests
        default_price
      }
    }
  `;

/** The listing that is priced, for its host. */
export const pricedListingFragment = gql`
  fragment PricedListing on MyPool {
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
  ${listingPriceFragment}
`;

/**
 * Interpolating the listing fragment brings ListingPrice along, so it needs no mention here. The
 * document of the same name in getListingDetailsForPricing.ts writes its listing fields out, so a
 * field added to PricedListing reaches this one but not that one.
 */
export const getListingDetailsForPricing: TypedDocumentNode<
  GetListingDetailsForPricingQuery,
  GetListingDetailsForPricingQueryVariables
> = gql`
  query getListingDetailsForPricing($id: Int!) {
    myPool(id: $id) {
      ...PricedListing
    }
  }
  ${pricedListingFragment}
`;

/**
 * One id serves both the listing and its default daily tiers, so they arrive in one answer. The
 * tiers are not optional extras: generateDailyPriceTiers gives no list without them, even if the
 * listing has saved tiers.
 */
export const getListingDetailsForFullDayPricing: TypedDocumentNode<
  GetListingDetailsForFullDayPricingQuery,
  GetListingDetailsForFullDayPricingQueryVariables
> = gql`
  query getListingDetailsForFullDayPricing($id: Int!) {
    myPool(id: $id) {
      ...PricedListing
    }
    defaultDailyPriceTiers(listing_id: $id) {
      id
      min_guests
      max_guests
      default_price
    }
  }
  ${pricedListingFragment}
`;

// Saving the prices of a scheme makes it the listing's own. None of these answers has a refusal but an error.

export const saveListingPriceTier: TypedDocumentNode<
  SaveTieredPricingMutation,
  SaveTieredPricingMutationVariables
> = gql`
  mutation saveTieredPricing($data: TieredPricingInput!) {
    saveTieredPricing(data: $data) {
      id
      currentPoolPrice {
        ...ListingPrice
      }
    }
  }
  ${listingPriceFragment}
`;

/**
 * The answer has to bring pricing_scheme along with the amounts, since getPerGuestTerms lets a
 * price of 0 per guest stand only under PER_GUEST.
 */
export const savePerGuestPricing: TypedDocumentNode<
  SavePerGuestPricingMutation,
  SavePerGuestPricingMutationVariables
> = gql`
  mutation savePerGuestPricing($data: PerGuestPricingInput!) {
    savePerGuestPricing(data: $data) {
      id
      currentPoolPrice {
        ...ListingPrice
      }
    }
  }
  ${listingPriceFragment}
`;

/**
 * The fragment in the answer includes daily_price, which getFullDayPrice prefers to a suggested
 * tier and to DEFAULT_DAILY_PRICE.
 */
export const saveDailyPricing: TypedDocumentNode<
  SaveDailyPricingMutation,
  SaveDailyPricingMutationVariables
> = gql`
  mutation saveDailyPricing($data: DailyPricingInput!) {
    saveDailyPricing(data: $data) {
      id
      currentPoolPrice {
        ...ListingPrice
      }
    }
  }
  ${listingPriceFragment}
`;

/**
 * The answer's daily_price_tiers have the shape that generateDailyPriceTiers takes as saved. There
 * they push out each default tier that begins at or below their largest max_guests.
 */
export const saveDailyTieredPricing: TypedDocumentNode<
  SaveDailyTieredPricingMutation,
  SaveDailyTieredPricingMutationVariables
> = gql`
  mutation saveDailyTieredPricing($data: DailyTieredPricingInput!) {
    saveDailyTieredPricing(data: $data) {
      id
      currentPoolPrice {
        ...ListingPrice
      }
    }
  }
  ${listingPriceFragment}
`;
