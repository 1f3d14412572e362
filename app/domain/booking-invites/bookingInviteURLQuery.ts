/*
 * Asks for one booking's invite address. `Int!` takes neither null nor the string "7", so ids are
 * converted first.
 */
import type { BookingInviteUrlQuery, BookingInviteUrlQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const bookingInviteURLQuery: TypedDocumentNode<BookingInviteUrlQuery, BookingInviteUrlQueryVariables> =
  gql`
  query bookingInviteURL($bookingId: Int!) {
    reservationDetails(id: $bookingId) { id booking_invite_url }
  }
`;
