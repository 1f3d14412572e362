/*
 * Defines the typed query for one listing's title, pause end, time zone, status, place and images.
 * The fragment is appended after the query because `...Image` needs its definition in the same
 * document.
 */
import type { GetListingStartTimeQuery, GetListingStartTimeQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingImageFragment } from '@/domain/listings/listingFragments';

export const getListingStartTime: TypedDocumentNode<
  GetListingStartTimeQuery,
  GetListingStartTimeQueryVariables
> = gql`
  query getListingStartTime($id: Int!) {
    myPool(id: $id) {
      id
      title
      pause_end
      time_zone
      stealth_mode
      status
      city
      state
      country_code
      images {
        ...Image
      }
    }
  }
  ${listingImageFragment}
`;
