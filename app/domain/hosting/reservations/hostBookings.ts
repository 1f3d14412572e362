import type {
  GuestBookingsQuery,
  GuestBookingsQueryVariables,
  HostBookingsQuery,
  HostBookingsQueryVariables,
  ReservationsFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';
import { privateListing } from '@/domain/listings/privateListing';
import { bookingGuestPassFragment } from '@/domain/passes/passFragments';
import { securityDepositFragment } from '@/domain/reservations/moneyFragments';

/** A booking, as a host's lists show it. */
export type ListedReservation = ReservationsFragment['data'][number];

const reservationsFragment: TypedDocumentNode<ReservationsFragment> = gql`
  fragment Reservations on ReservationsPaginatedResult {
    data {
      id
      guest_pass_id
      guestPassName
      reservation_price_total
      host_will_earn
      user: userPublic { id img_url firstname formatted_name }
      expiration_limit
      created_at
      poolPrivate { ...PrivateListing }
      security_deposit { ...SecurityDeposit }
      survey_response
      guest_last_name
      guestPass { ...BookingGuestPass }
      upsold_pass_id
      pass_hours_used
      current_premium_amenities { ...PremiumAmenities }
      bookingReasonChoice { id label icon }
      cancelled_by
      status
      show_contact_option
      adult_guests
      children_guests
      pet_guests
      infant_guests
      start_datetime_utc
      end_datetime_utc
      cancelled_by_role
      booking_host_cancellation { id note created_at guest_compensation }
      booking_update_request {
        id
        reschedule_reason_message
        discount_offered_by_host
        requested_by: requester { id }
        created_at
      }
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
  ${privateListing}
  ${securityDepositFragment}
  ${bookingGuestPassFragment}
  ${premiumAmenitiesFragment}
`;

export const hostBookingsQuery: TypedDocumentNode<HostBookingsQuery, HostBookingsQueryVariables> = gql`
  query hostBookings($input: HostBookingsInput!) {
    hostBookings(input: $input) { ...Reservations }
  }
  ${reservationsFragment}
`;

export const guestBookingsQuery: TypedDocumentNode<GuestBookingsQuery, GuestBookingsQueryVariables> = gql`
  query guestBookings($input: GuestBookingsInput!) {
    guestBookings(input: $input) { ...Reservations }
  }
  ${reservationsFragment}
`;
