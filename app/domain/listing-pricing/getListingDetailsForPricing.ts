/*
 * Reads one listing by its numeric id, with its guest limit, country, type and current price. The
 * price fields come from the shared ListingPrice fragment, whose text is interpolated so that the
 * spread resolves.
 */
import type {
  GetListingDetailsForPricingQuery,
  GetListingDetailsForPricingQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingPriceFragment } from '@/domain/listings/listingFragments';

export const getListingDetailsForPricing: TypedDocumentNode<
  GetListingDetailsForPricingQuery,
  GetListingDetailsForPricingQueryVariables
> = gql`
  query getListingDetailsForPricing($id: Int!) {
    myPool(id: $id) {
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
  }
  ${listingPriceFragment}
`;
