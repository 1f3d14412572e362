/*
 * Holds the GraphQL documents for changing a booking: loading it, sending the change, and fetching
 * its pass and its price as booked. The load and the mutation both spread `bookingInfo`, so the
 * booking that comes back from a change has the same shape as the one loaded before, and a field
 * added there reaches both. Result and variable types are imported from the generated module, so
 * they have to be generated again when the text of a document changes.
 */
import type {
  BookingEditInfoQuery,
  BookingEditInfoQueryVariables,
  BookingInfoFragment,
  GuestPassQuery,
  GuestPassQueryVariables,
  OriginalPricingSummaryQuery,
  OriginalPricingSummaryQueryVariables,
  SendEditBookingRequestMutation,
  SendEditBookingRequestMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { privateListing } from '@/domain/listings/privateListing';
import { bookingGuestPassFragment, guestPassFragment } from '@/domain/passes/passFragments';
import { bookedServiceFragment, bookedStayFragment } from '@/domain/reservations/bookingFragments';
import {
  changeRequestFragment,
  editedFields,
  lastChangeRequest,
} from '@/domain/reservations/changeFragments';
import { paymentBreakdownFragment } from '@/domain/reservations/moneyFragments';
import { specialOfferFragment } from '@/domain/reservations/specialOffer';

/** A booking as the change flow knows it: its listing is `pool`, which other screens call `poolPrivate`. */
export type BookingInfo = BookingInfoFragment;

/**
 * A spread resolves only if its definition is in the same document, so each fragment named in the
 * text is also appended at the end, and one without the other fails validation. The aliases
 * `pool`, `user` and `requested_by` are part of the shape that readers rely on, as in
 * `booking.pool.time_zone`, so renaming one breaks them.
 */
const bookingInfo: TypedDocumentNode<BookingInfoFragment> = gql`
  fragment bookingInfo on Booking {
    ...BookedStay
    is_in_refund_window
    reservation_price
    booking_special_offer { ...SpecialOffer }
    last_change_request { ...LastChangeRequest }
    paymentBreakdown { ...PaymentBreakdown }
    edited_fields { ...EditedFields }
    booking_update_request {
      ...ChangeRequest
      requested_by: requester { formatted_name img_url }
      date
      adult_guests
      children_guests
      pet_guests
      reservation_price_total
      request_response
      created_at
    }
    user: userPublic { id firstname img_url }
    pool: poolPrivate { ...PrivateListing }
    guestPassName
    guestPass { ...BookingGuestPass }
    lifeguard { ...BookedService }
  }
  ${bookedStayFragment}
  ${bookedServiceFragment}
  ${specialOfferFragment}
  ${changeRequestFragment}
  ${lastChangeRequest}
  ${editedFields}
  ${paymentBreakdownFragment}
  ${privateListing}
  ${bookingGuestPassFragment}
`;

/**
 * `$bookingId` is an Int, so an id held as a string has to be made a number first. `bookingInfo`
 * brings its own nested fragments along, so they aren't repeated here.
 */
export const bookingEditInfo: TypedDocumentNode<BookingEditInfoQuery, BookingEditInfoQueryVariables> = gql`
  query bookingEditInfo($bookingId: Int!) {
    reservationDetails(id: $bookingId) { ...bookingInfo }
  }
  ${bookingInfo}
`;

/** Changes a booking or asks for it. With a secret, the phone still has to confirm the payment. */
export const sendEditBookingRequest: TypedDocumentNode<
  SendEditBookingRequestMutation,
  SendEditBookingRequestMutationVariables
> = gql`
  mutation sendEditBookingRequest($data: EditBookingInput!) {
    editBooking(data: $data) {
      status
      message
      booking { ...bookingInfo }
      clientSecret: payment_client_secret
    }
  }
  ${bookingInfo}
`;

/** The pass that covers a booking. */
export const guestPassQuery: TypedDocumentNode<GuestPassQuery, GuestPassQueryVariables> = gql`
  query guestPass($guestPassId: Int!) {
    guestPass(guestPassId: $guestPassId) { ...GuestPass }
  }
  ${guestPassFragment}
`;

/** What the booking costs without any change. */
export const originalPricingSummary: TypedDocumentNode<
  OriginalPricingSummaryQuery,
  OriginalPricingSummaryQueryVariables
> = gql`
  query originalPricingSummary($data: PricingSummaryInput!) {
    pricingSummary(data: $data) {
      guest_price
      host_earnings
      security_deposit { amount }
      credit_pricing { amount }
    }
  }
`;
