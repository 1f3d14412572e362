/*
 * Typed query for the fan counts of one listing, split into leads, one-time and repeat guests
 * beside the total.
 */
import type { GetFansInfoQuery, GetFansInfoQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getFansInfo: TypedDocumentNode<GetFansInfoQuery, GetFansInfoQueryVariables> = gql`
  query getFansInfo($id: Int!) {
    myPool(id: $id) {
      id
      guest_leads
      one_time_guests
      repeat_guests
      total_fans
    }
  }
`;
