import type { GetListingTimeZoneQuery, GetListingTimeZoneQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The listing's place and time zone, and the start date that was chosen before. */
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
