/*
 * Loads the guest's bookings for their cards, either as the first page of three lists in one
 * request or as a page of one list. Both queries spread `ReservationCards`, which wraps
 * `ReservationForCard` with the paging numbers, so a card gets the same fields whichever query
 * brought it. `refetchBookings` finds these queries by their operation names, `guestBookingsList`
 * and `guestBookingsByState`, not by the exported constants; renaming an operation here alone
 * would leave the cards stale after a change.
 */
import type {
  GuestBookingsByStateQuery,
  GuestBookingsByStateQueryVariables,
  GuestBookingsListQuery,
  GuestBookingsListQueryVariables,
  ReservationForCardFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { stayFragment } from './bookingFragments';
import { changeRequestFragment, editedFields } from './changeFragments';

/** What the guest's cards, and the sheets that they open, know of a booking. */
export type ReservationForCard = ReservationForCardFragment;

/**
 * The fragments spread here must be defined in the same document, which is why their definitions
 * are appended at the end. `describeStatus` relies on `user`, an alias of `userPublic`, to tell
 * who asked for a change, and on the listing's `time_zone` to write the date.
 */
const reservationForCardFragment: TypedDocumentNode<ReservationForCardFragment> = gql`
  fragment ReservationForCard on Booking {
    ...Stay
    checked_in_at
    user: userPublic { id img_url firstname }
    booking_special_offer { id status }
    poolPrivate {
      id
      status
      title
      images { id url cover }
      country_code
      time_zone
      user { id firstname }
      max_guests
      guests_children_allowed
      guests_infants_allowed
      guests_pets_allowed
      listingType { id name }
    }
    swimmer_review
    cancelled_by_role
    booking_host_cancellation { id guest_compensation }
    guest_pass_id
    pass_hours_used
    booking_update_request { ...ChangeRequest }
    bookingInvites: booking_invites {
      id
      acceptedAt: accepted_at
      attendee: attendeeUser { imgUrl: img_url }
    }
    current_premium_amenities { id price_amount price_type }
    lifeguard { id }
    edited_fields { ...EditedFields }
  }
  ${stayFragment}
  ${changeRequestFragment}
  ${editedFields}
`;

/**
 * `guestBookingsList` spreads this under three aliases, so every list has its own total and
 * offset. Its `$count` and `$skip` are shared, though: a skip of 10 passes over ten bookings in
 * all three lists at once. To go further in a single list, use `guestBookingsListByState`.
 */
const reservationCardsFragment = gql`
  fragment ReservationCards on ReservationsPaginatedResult {
    data { ...ReservationForCard }
    paginatorInfo { total count hasMoreItems offset }
  }
  ${reservationForCardFragment}
`;

/** The first bookings of each kind, with their totals. */
export const guestBookingsList: TypedDocumentNode<GuestBookingsListQuery, GuestBookingsListQueryVariables> =
  gql`
  query guestBookingsList($count: Int!, $skip: Int = 0) {
    today: guestBookings(input: { status: Today, count: $count, skip: $skip, sort: BookingStartAsc }) {
      ...ReservationCards
    }
    upcoming: guestBookings(
      input: { status: UpcomingFuture, count: $count, skip: $skip, sort: BookingStartAsc }
    ) {
      ...ReservationCards
    }
    past: guestBookings(input: { status: Past, count: $count, skip: $skip, sort: CreatedAtDesc }) {
      ...ReservationCards
    }
  }
  ${reservationCardsFragment}
`;

/** A page of one kind. */
export const guestBookingsListByState: TypedDocumentNode<
  GuestBookingsByStateQuery,
  GuestBookingsByStateQueryVariables
> = gql`
  query guestBookingsByState($input: GuestBookingsInput!) {
    guestBookings(input: $input) { ...ReservationCards }
  }
  ${reservationCardsFragment}
`;
