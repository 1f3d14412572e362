/*
 * Holds the GraphQL queries of the manage, price and space screens, each typed with its own result
 * and variables so that a caller needs no casts. The manage query reads `myPool`, while the other
 * two read `poolPublic`; each takes the listing's id as an `Int!`.
 */
import type {
  GetListingDetailsForManageScreenQuery,
  GetListingDetailsForManageScreenQueryVariables,
  GetListingDetailsForPriceScreenQuery,
  GetListingDetailsForPriceScreenQueryVariables,
  GetListingDetailsForSpaceScreenQuery,
  GetListingDetailsForSpaceScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingImageFragment, listingPriceFragment } from '@/domain/listings/listingFragments';

/**
 * The server may answer `null` for `myPool`; this is the type once that has been ruled out.
 */
export type ListingToManage = NonNullable<GetListingDetailsForManageScreenQuery['myPool']>;

/**
 * The fragment's text has to follow the query, as `...Image` would otherwise name a fragment that
 * the document does not define.
 */
export const getListingDetailsForManageScreen: TypedDocumentNode<
  GetListingDetailsForManageScreenQuery,
  GetListingDetailsForManageScreenQueryVariables
> = gql`
  query getListingDetailsForManageScreen($id: Int!) {
    myPool(id: $id) {
      id
      images { ...Image }
      status
      title
      listingType { id name }
      are_post_onboarding_steps_completed
    }
  }
  ${listingImageFragment}
`;

/**
 * Like the images above, `...ListingPrice` needs its fragment appended.
 */
export const getListingDetailsForPriceScreen: TypedDocumentNode<
  GetListingDetailsForPriceScreenQuery,
  GetListingDetailsForPriceScreenQueryVariables
> = gql`
  query getListingDetailsForPriceScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      currentPoolPrice { ...ListingPrice }
    }
  }
  ${listingPriceFragment}
`;

export const getListingDetailsForSpaceScreen: TypedDocumentNode<
  GetListingDetailsForSpaceScreenQuery,
  GetListingDetailsForSpaceScreenQueryVariables
> = gql`
  query getListingDetailsForSpaceScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      listingType { id name }
    }
  }
`;
