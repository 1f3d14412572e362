import type {
  GetInstantBookingDetailsQuery,
  GetInstantBookingDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** How a listing is booked, and what it takes to book it without asking. */
export const getInstantBookingDetails: TypedDocumentNode<
  GetInstantBookingDetailsQuery,
  GetInstantBookingDetailsQueryVariables
> = gql`
  query getInstantBookingDetails($id: Int!) {
    myPool(id: $id) {
      id
      max_guests
      instant_group_size
      advance_notice
      default_instant_booking
      instant_booking_params {
        min_hours_in_advance
        require_verified
      }
      listingType {
        name
      }
    }
  }
`;
