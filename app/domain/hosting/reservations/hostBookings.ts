/*
 * Defines the two queries behind the lists of bookings, one for the host's listings and one for
 * the user's own stays. Both spread the same Reservations fragment, so useMyReservations can read
 * rows and total alike from either answer, and a card gets the same fields.
 */
import type {
  GuestBookingsQuery,
  GuestBookingsQueryVariables,
  HostBookingsQuery,
  HostBookingsQueryVariables,
  ReservationsFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { privateListing } from '@/domain/listings/privateListing';
import { bookingGuestPassFragment } from '@/domain/passes/passFragments';
import { bookedStayFragment } from '@/domain/reservations/bookingFragments';
import { changeRequestFragment } from '@/domain/reservations/changeFragments';
import { securityDepositFragment } from '@/domain/reservations/moneyFragments';

/** A booking, as a host's lists show it. */
export type ListedReservation = ReservationsFragment['data'][number];

/**
 * The fragments spread inside have to be appended at the end, or the document would name fragments
 * it doesn't define. Fields dropped here also vanish from ListedReservation. The edited_fields are
 * what getReservationChangeDetails lays over the booking, and the cancelled_by pair tells
 * sayWhoCancelled whom to name.
 */
const reservationsFragment: TypedDocumentNode<ReservationsFragment> = gql`
  fragment Reservations on ReservationsPaginatedResult {
    data {
      ...BookedStay
      guestPassName
      host_will_earn
      user: userPublic { id img_url firstname formatted_name }
      expiration_limit
      created_at
      poolPrivate { ...PrivateListing }
      security_deposit { ...SecurityDeposit }
      survey_response
      guest_last_name
      guestPass { ...BookingGuestPass }
      cancelled_by
      show_contact_option
      cancelled_by_role
      booking_host_cancellation { id note created_at guest_compensation }
      booking_update_request { ...ChangeRequest created_at }
      edited_fields {
        host_can_earn
        adult_guests
        children_guests
        infant_guests
        pet_guests
        start_datetime
        end_datetime
      }
    }
    paginatorInfo { count firstItem lastItem total hasMorePages: hasMoreItems }
  }
  ${bookedStayFragment}
  ${changeRequestFragment}
  ${privateListing}
  ${securityDepositFragment}
  ${bookingGuestPassFragment}
`;

export const hostBookingsQuery: TypedDocumentNode<HostBookingsQuery, HostBookingsQueryVariables> = gql`
  query hostBookings($input: HostBookingsInput!) {
    hostBookings(input: $input) { ...Reservations }
  }
  ${reservationsFragment}
`;

/**
 * Differs from the host's query in its root field and its input type, which is why
 * useMyReservations builds separate variables for it.
 */
export const guestBookingsQuery: TypedDocumentNode<GuestBookingsQuery, GuestBookingsQueryVariables> = gql`
  query guestBookings($input: GuestBookingsInput!) {
    guestBookings(input: $input) { ...Reservations }
  }
  ${reservationsFragment}
`;
