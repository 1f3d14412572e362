import type {
  GetSavedPromotionsQuery,
  GetSavedPromotionsQueryVariables,
  SetListingPromotionsMutation,
  SetListingPromotionsMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getSavedPromotions: TypedDocumentNode<
  GetSavedPromotionsQuery,
  GetSavedPromotionsQueryVariables
> = gql`
  query getSavedPromotions($input: GetListingPromotionsInput!) {
    listingPromotions(input: $input) {
      ... on ListingPromotionsResponse {
        promotions {
          promotionType
          isEnabled
          discountPercentage
          title
          icon
          description
        }
      }
      ... on ListingNotFoundError {
        message
      }
      ... on ListingOwnershipError {
        message
      }
    }
  }
`;

export const setListingPromotions: TypedDocumentNode<
  SetListingPromotionsMutation,
  SetListingPromotionsMutationVariables
> = gql`
  mutation SetListingPromotions($input: SetListingPromotionsInput!) {
    setListingPromotions(input: $input) {
      ... on ListingPromotionsResponse {
        promotions {
          promotionType
          isEnabled
          discountPercentage
        }
      }
      ... on ListingNotFoundError {
        message
      }
      ... on ListingOwnershipError {
        message
      }
      ... on InvalidPromotionDataError {
        message
      }
    }
  }
`;
