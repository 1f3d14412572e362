import type {
  NewReservationDetailsQuery,
  NewReservationDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { privateListing } from '@/domain/listings/privateListing';
import { bookingGuestPassFragment } from '@/domain/passes/passFragments';
import { bookedServiceFragment, bookedStayFragment, bookingInviteFragment } from './bookingFragments';
import { changeRequestFragment, editedFields, lastChangeRequest } from './changeFragments';
import { cancelRefundFragment, paymentBreakdownFragment, securityDepositFragment } from './moneyFragments';
import { specialOfferFragment } from './specialOffer';

/** The whole booking, as its screens know it. */
export type Reservation = NonNullable<NewReservationDetailsQuery['reservationDetails']>;

/** What its listing tells of arriving, by the kind of space. */
export type ArrivalDetails = Extract<
  NewReservationDetailsQuery['listingDetailsByBooking'],
  { __typename: 'GetListingDetailsResponse' }
>['listing'];

/** Refetched by its name, "newReservationDetails". Both variables are the booking's id. */
export const reservationDetails: TypedDocumentNode<
  NewReservationDetailsQuery,
  NewReservationDetailsQueryVariables
> = gql`
  query newReservationDetails($bookingId: Int!, $bookingID: ID!) {
    reservationDetails(id: $bookingId) {
      ...BookedStay
      booking_special_offer { ...SpecialOffer }
      checked_in_at
      is_in_refund_window
      has_experiences
      guest_last_name
      booking_status
      cancel_reason
      cancelled_at_utc
      confirmed_at
      discount_first_bookings_used
      discount_offered_by_host
      host_fee
      host_will_earn
      reservation_price
      status_name
      swimmer_review
      host_review
      cancelled_by_role
      updated_at
      cancel_reason_message
      cancel_chat_message
      expiration_limit
      cancelRefund { ...CancelRefund }
      booking_update_request { ...ChangeRequest }
      guestPass { ...BookingGuestPass }
      last_change_request { ...LastChangeRequest }
      edited_fields { ...EditedFields }
      premium_id
      promocode { off_type percent_off promo_code deduct_host_payout }
      user: userPublic { ...BasicUser }
      poolPrivate { ...PrivateListing }
      paymentBreakdown { ...PaymentBreakdown }
      security_deposit { ...SecurityDeposit }
      booking_host_cancellation { id note created_at guest_compensation }
      bookingInvites: booking_invites { ...BookingInvite }
      guestPassName
      booking_invites_experiment
      booking_invites_exp_cap_amount
      booking_invites_exp_per_guest_amount
      latitude
      longitude
      monitor { ...BookedService }
      lifeguard { ...BookedService }
    }
    listingDetailsByBooking(bookingId: $bookingID) {
      ... on GetListingDetailsResponse {
        listing {
          __typename
          ... on PoolListing { parkingContext parkingOptions numberOfParkingSpaces restroomAccessType }
          ... on HomeListing {
            parkingContext parkingOptions numberOfParkingSpaces restroomAccessType availableRestrooms
          }
          ... on PickleballCourtListing { parkingContext parkingOptions numberOfParkingSpaces restroomAccessType }
          ... on TennisCourtListing { parkingContext parkingOptions numberOfParkingSpaces restroomAccessType }
          ... on BasketballCourtListing { parkingContext parkingOptions numberOfParkingSpaces restroomAccessType }
          ... on Listing { parkingContext parkingOptions numberOfParkingSpaces restroomAccessType }
        }
      }
    }
  }
  ${bookedStayFragment}
  ${bookedServiceFragment}
  ${bookingInviteFragment}
  ${privateListing}
  ${changeRequestFragment}
  ${editedFields}
  ${lastChangeRequest}
  ${paymentBreakdownFragment}
  ${cancelRefundFragment}
  ${securityDepositFragment}
  ${specialOfferFragment}
  ${bookingGuestPassFragment}
`;
