import type { MaxGuestsQuery, MaxGuestsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** How many a listing takes, which limits its passes, what they pay, what it is, and where. */
export const maxGuestsQuery: TypedDocumentNode<MaxGuestsQuery, MaxGuestsQueryVariables> = gql`
  query maxGuests($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      country_code
      listingType { id name }
      price_tiers { title min_guests max_guests listing_price { price } }
    }
  }
`;
