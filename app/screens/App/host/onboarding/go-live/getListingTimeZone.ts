import type { GetListingTimeZoneQuery, GetListingTimeZoneQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Where and by which clocks a listing opens, and the day that was chosen before. */
export const getListingTimeZone: TypedDocumentNode<
  GetListingTimeZoneQuery,
  GetListingTimeZoneQueryVariables
> = gql`
  query getListingTimeZone($id: Int!) {
    myPool(id: $id) {
      id
      time_zone
      country_code
      state
      city
      zip_code
      pause_end
    }
  }
`;
