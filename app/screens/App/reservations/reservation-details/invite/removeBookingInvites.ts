/*
 * Defines the mutation that removes invites from a booking and reads the booking's invites back.
 * The fragment's own definition is appended, because a document that spreads it must contain it.
 */
import type {
  RemoveBookingInvitesMutation,
  RemoveBookingInvitesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { bookingInviteFragment } from '@/domain/reservations/bookingFragments';

/**
 * The alias delivers the server's booking_invites under the name bookingInvites.
 */
export const removeBookingInvites: TypedDocumentNode<
  RemoveBookingInvitesMutation,
  RemoveBookingInvitesMutationVariables
> = gql`
  mutation removeBookingInvites($data: RemoveBookingInvitesInput!) {
    removeBookingInvites(data: $data) {
      booking {
        bookingInvites: booking_invites { ...BookingInvite }
      }
    }
  }
  ${bookingInviteFragment}
`;
