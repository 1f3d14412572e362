/*
 * Defines the query that asks whether a promo code can be redeemed, with the fields that the
 * checkout keeps of the code.
 */
import type { CanRedeemPromoCodeQuery, CanRedeemPromoCodeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * __typename must stay: readAnswer uses it to tell a response from an error, whose message becomes
 * the reason shown.
 */
export const canRedeemPromocode: TypedDocumentNode<
  CanRedeemPromoCodeQuery,
  CanRedeemPromoCodeQueryVariables
> = gql`
  query canRedeemPromoCode($input: GetPromocodeInput!) {
    canRedeemPromocode(input: $input) {
      __typename
      ... on CanRedeemPromocodeResponse {
        canRedeem
        promoCode { ...PromoCode }
        reason
      }
      ... on PromocodeNotFoundError { message }
      ... on BaseError { message }
    }
  }
  fragment PromoCode on Promocode {
    id
    name
    listingId
    discountType
    discountValue
    discountPercent
  }
`;
