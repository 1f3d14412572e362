/*
 * Holds the typed queries behind the tiered and per-guest price editors. Each pairs its document
 * with the generated result and variable types, so a changed selection needs those types generated
 * again.
 */
import type {
  GetListingDetailsForPricePerGuestScreenQuery,
  GetListingDetailsForPricePerGuestScreenQueryVariables,
  GetListingDetailsForTieredPricesScreenQuery,
  GetListingDetailsForTieredPricesScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { pricedListingFragment } from '@/domain/listing-pricing/priceDocuments';

/**
 * Selects just the type name and country, with ids, from the public listing.
 */
export const getListingDetailsForTieredPricesScreen: TypedDocumentNode<
  GetListingDetailsForTieredPricesScreenQuery,
  GetListingDetailsForTieredPricesScreenQueryVariables
> = gql`
  query getListingDetailsForTieredPricesScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      listingType {
        id
        name
      }
      country_code
    }
  }
`;

/**
 * Takes its fields from the shared fragment, which must be interpolated after the query.
 */
export const getListingDetailsForPricePerGuestScreen: TypedDocumentNode<
  GetListingDetailsForPricePerGuestScreenQuery,
  GetListingDetailsForPricePerGuestScreenQueryVariables
> = gql`
  query getListingDetailsForPricePerGuestScreen($id: Int!) {
    myPool(id: $id) {
      ...PricedListing
    }
  }
  ${pricedListingFragment}
`;
