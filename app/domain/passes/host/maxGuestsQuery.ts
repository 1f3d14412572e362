import type { MaxGuestsQuery, MaxGuestsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** How many a listing takes, which limits its passes, and what it is. */
export const maxGuestsQuery: TypedDocumentNode<MaxGuestsQuery, MaxGuestsQueryVariables> = gql`
  query maxGuests($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      listingType { id name }
    }
  }
`;
