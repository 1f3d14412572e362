/*
 * Holds two pairs of documents, each a read and a save: one for a listing's promotions, one for
 * its discounts by day. The promotions answer with unions, so a refusal such as a missing listing
 * arrives as ordinary data with a message, and callers must look at which member they got. The
 * discounts by day use plain types instead.
 */
import type {
  GetListingDetailsForOffpeakDiscountsQuery,
  GetListingDetailsForOffpeakDiscountsQueryVariables,
  GetSavedPromotionsQuery,
  GetSavedPromotionsQueryVariables,
  SavePoolDiscountDaysMutation,
  SavePoolDiscountDaysMutationVariables,
  SetListingPromotionsMutation,
  SetListingPromotionsMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Brings the title, icon and description of each promotion, which the answer to the save below
 * leaves out.
 */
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

/**
 * Can be refused for one reason more than the read: InvalidPromotionDataError.
 */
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

/**
 * A stored percentage need not be one on offer. For 25, discountOptionsWith adds "25% off" between
 * 20 and 30.
 */
export const getListingDetailsForOffpeakDiscounts: TypedDocumentNode<
  GetListingDetailsForOffpeakDiscountsQuery,
  GetListingDetailsForOffpeakDiscountsQueryVariables
> = gql`
  query getListingDetailsForOffpeakDiscounts($id: Int!) {
    poolPublic(id: $id) {
      id
      discount_days {
        day_number
        discount_percentage
      }
    }
  }
`;

/**
 * Answers with a status and a message but not the saved days, so a screen cannot take the new
 * discounts from it.
 */
export const savePoolDiscountDays: TypedDocumentNode<
  SavePoolDiscountDaysMutation,
  SavePoolDiscountDaysMutationVariables
> = gql`
  mutation savePoolDiscountDays($data: PoolDiscountDaysInput!) {
    savePoolDiscountDays(data: $data) {
      status
      message
    }
  }
`;
