import type {
  HostReviewReservationDetailsQuery,
  HostReviewReservationDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingImageFragment } from '@/domain/listings/listingFragments';

/** The stay that a host is to review the guest of. */
export const hostReviewReservationDetails: TypedDocumentNode<
  HostReviewReservationDetailsQuery,
  HostReviewReservationDetailsQueryVariables
> = gql`
  query hostReviewReservationDetails($id: Int!) {
    reservationDetails(id: $id) {
      id
      status
      swimmer_review
      host_review
      poolPrivate {
        id
        title
        images { ...Image }
      }
      user: userPublic {
        id
        firstname
        formatted_name
        img_url
        rating
      }
      booking_invites_experiment
      booking_invites_exp_cap_amount
      booking_invites_exp_per_guest_amount
    }
  }
  ${listingImageFragment}
`;
