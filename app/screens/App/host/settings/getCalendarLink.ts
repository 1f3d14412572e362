import type { GetCalendarLinkQuery, GetCalendarLinkQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** The address at which other calendars read the listing's bookings. Whoever has it can read them. */
export const getCalendarLink: TypedDocumentNode<GetCalendarLinkQuery, GetCalendarLinkQueryVariables> = gql`
  query getCalendarLink($input: GetCalendarLinkInput!) {
    listingCalendarLink(input: $input)
  }
`;
