import type {
  NewReservationDetailsQuery,
  NewReservationDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { privateListing } from '@/domain/listings/privateListing';
import { bookingGuestPassFragment } from '@/domain/passes/passFragments';
import { editedFields, lastChangeRequest } from './changeFragments';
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
      booking_special_offer { ...SpecialOffer }
      checked_in_at
      is_in_refund_window
      has_experiences
      guest_last_name
      start_datetime_utc
      end_datetime_utc
      adult_guests
      booking_status
      cancel_reason
      cancelled_at_utc
      children_guests
      confirmed_at
      discount_first_bookings_used
      discount_offered_by_host
      host_fee
      host_will_earn
      id
      infant_guests
      pet_guests
      reservation_price
      reservation_price_total
      status
      status_name
      swimmer_review
      host_review
      cancelled_by_role
      updated_at
      cancel_reason_message
      cancel_chat_message
      expiration_limit
      cancelRefund { ...CancelRefund }
      bookingReasonChoice { id label icon }
      booking_update_request {
        id
        reschedule_reason_message
        discount_offered_by_host
        requested_by: requester { id }
      }
      guestPass { ...BookingGuestPass }
      upsold_pass_id
      pass_hours_used
      last_change_request { ...LastChangeRequest }
      edited_fields { ...EditedFields }
      premium_id
      promocode { off_type percent_off promo_code deduct_host_payout }
      user: userPublic { ...BasicUser }
      poolPrivate { ...PrivateListing }
      current_premium_amenities { ...PremiumAmenities }
      paymentBreakdown { ...PaymentBreakdown }
      security_deposit { ...SecurityDeposit }
      booking_host_cancellation { id note created_at guest_compensation }
      bookingInvites: booking_invites {
        id
        acceptedAt: accepted_at
        attendee: attendeeUser { firstName: firstname imgUrl: img_url email }
        firstName: first_name
        lastName: last_name
      }
      guest_pass_id
      guestPassName
      booking_invites_experiment
      booking_invites_exp_cap_amount
      booking_invites_exp_per_guest_amount
      latitude
      longitude
      monitor {
        id booking_id status type start_datetime_utc end_datetime_utc price provider_id provider_name reservation_id
      }
      lifeguard {
        id booking_id status type start_datetime_utc end_datetime_utc price provider_id provider_name reservation_id
      }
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
  ${privateListing}
  ${editedFields}
  ${lastChangeRequest}
  ${paymentBreakdownFragment}
  ${cancelRefundFragment}
  ${securityDepositFragment}
  ${specialOfferFragment}
  ${bookingGuestPassFragment}
`;
