/*
 * Holds the typed GraphQL documents that read a listing's price tiers and store its base price.
 * The query takes the listing's id in two forms, an `Int` for the pool and an `ID` for the tiers,
 * so a caller has to pass both.
 */
import type {
  ServerOnboardingPricingTiersQuery,
  ServerOnboardingPricingTiersQueryVariables,
  SetBasePriceMutation,
  SetBasePriceMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The first tier is the one that the base price is for. */
export const serverOnboardingPricingTiers: TypedDocumentNode<
  ServerOnboardingPricingTiersQuery,
  ServerOnboardingPricingTiersQueryVariables
> = gql`
  query serverOnboardingPricingTiers($listingId: Int!, $listingIdString: ID!) {
    poolPublic(id: $listingId) {
      id
      listingType {
        name
      }
      currentPoolPrice {
        hourly_price
      }
    }
    defaultAvailablePriceTiers(listingId: $listingIdString) {
      id
      title
      minGuests: min_guests
      maxGuests: max_guests
      defaultPrice: default_price
    }
  }
`;

/**
 * A refusal arrives as data, not as a GraphQL error. Both error types give their message the alias
 * `errorMessage`, so one check covers either.
 */
export const setBasePrice: TypedDocumentNode<SetBasePriceMutation, SetBasePriceMutationVariables> = gql`
  mutation setBasePrice($input: SetBasePriceInput!) {
    setBasePrice(input: $input) {
      ... on SetBasePriceResponse {
        succeeded
      }
      ... on ListingOwnershipError {
        errorMessage: message
      }
      ... on ListingNotFoundError {
        errorMessage: message
      }
    }
  }
`;
