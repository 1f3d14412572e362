/*
 * Asks in one request for a listing's featured code and for all its codes. The featured record has
 * just an id, a name and a text, so its validity has to be looked up in the list by id.
 */
import type {
  GetListingFeaturedPromoIdQuery,
  GetListingFeaturedPromoIdQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingPromocodeFragment } from '@/domain/hosting/promo-codes/promoCodeDocuments';

/** Which of a listing's codes its guests are shown. */
export const getListingFeaturedPromoId: TypedDocumentNode<
  GetListingFeaturedPromoIdQuery,
  GetListingFeaturedPromoIdQueryVariables
> = gql`
  query getListingFeaturedPromoId($listingId: Int!, $promo: GetListingPromocodesInput!) {
    myPool(id: $listingId) {
      id
      featured_promo_code {
        feature_text
        id
        promo_code
      }
    }
    hostListingPromocodes(input: $promo) {
      ... on GetListingPromocodesResponse {
        promocodes {
          ...ListingPromocode
        }
      }
    }
  }
  ${listingPromocodeFragment}
`;

/**
 * The id goes in twice, in two types: "1" becomes the number 1 for `myPool` and stays a string in
 * the input.
 */
export const featuredPromoVariables = (listingId: string) => ({
  listingId: Number(listingId),
  promo: { listingId },
});
