import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { renewListingPage } from '@/domain/booking-entry/renewListingPage';
import type { ConfirmedBooking } from './ConfirmedBooking';

/** From the listing to the payment. Back from the confirmation leads to where the guest was before these. */
const BOOKING_STEPS: RouteName[] = [
  'SelectBookingOptionScreen',
  'SelectMembershipScreen',
  'SelectDateTimeScreen',
  'SelectGuestsScreen',
  'SelectPremiumAmenitiesScreen',
  'SendMessageToHost',
  'SurveyScreen',
  'BookingDetailsScreen',
  'SavedCards',
  'PaymentInfo',
  'UpdatePaymentInfo',
];

/** A partner has yet to approve a booking of their programme. */
export function openConfirmation(booking: ConfirmedBooking, isPartnershipListing = false) {
  renewListingPage(booking.listing.id, booking.id);
  if (isPartnershipListing) {
    whereabouts.finishSteps(BOOKING_STEPS, 'WaitlistConfirmationScreen', { listing: booking.listing });
  } else {
    whereabouts.finishSteps(BOOKING_STEPS, 'BookingConfirmationScreen', { booking });
  }
}
