/*
 * Holds the query for the listing that the hub shows, and the type of that listing.
 */
import type {
  GetListingDetailsForManageScreenQuery,
  GetListingDetailsForManageScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingImageFragment } from '@/domain/listings/listingFragments';

/**
 * Without the null that stands for a listing the host does not have, so callers check for that
 * first.
 */
export type ListingToManage = NonNullable<GetListingDetailsForManageScreenQuery['myPool']>;

/**
 * The id is an Int here, hence the conversion by the caller.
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
