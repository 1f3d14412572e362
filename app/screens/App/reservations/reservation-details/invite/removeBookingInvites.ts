import type {
  RemoveBookingInvitesMutation,
  RemoveBookingInvitesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const removeBookingInvites: TypedDocumentNode<
  RemoveBookingInvitesMutation,
  RemoveBookingInvitesMutationVariables
> = gql`
  mutation removeBookingInvites($data: RemoveBookingInvitesInput!) {
    removeBookingInvites(data: $data) {
      booking {
        bookingInvites: booking_invites {
          id
          acceptedAt: accepted_at
          attendee: attendeeUser { firstName: firstname imgUrl: img_url email }
          firstName: first_name
          lastName: last_name
        }
      }
    }
  }
`;
