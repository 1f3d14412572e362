import type {
  GetListingDetailsForListingStatusQuery,
  GetListingDetailsForListingStatusQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** After a change of the status, this is what says how the listing stands. */
export const getListingDetailsForListingStatus: TypedDocumentNode<
  GetListingDetailsForListingStatusQuery,
  GetListingDetailsForListingStatusQueryVariables
> = gql`
  query getListingDetailsForListingStatus($id: Int!) {
    myPool(id: $id) {
      id
      pause_end
      pause_start
      status
      stealth_mode
      time_zone
      title
      listingType { id name }
      images { id url }
    }
  }
`;
