/*
 * Asks for one listing's fan counts. The group fields, such as guest_leads, double as the keys by
 * which useSendToFans adds up its total.
 */
import type { GetFansQuery, GetFansQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** How many fans a listing has, by group. */
export type FanCounts = NonNullable<GetFansQuery['myPool']>;

export const getFans: TypedDocumentNode<GetFansQuery, GetFansQueryVariables> = gql`
  query getFans($id: Int!) {
    myPool(id: $id) {
      id
      listingType {
        id
        name
      }
      guest_leads
      one_time_guests
      repeat_guests
      total_fans
      abandoned_carts
    }
  }
`;
