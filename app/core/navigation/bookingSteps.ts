import type { RouteName } from './routes';

/** The steps from a listing's page to the payment. Each opening of one belongs to the booking beneath it. */
export const BOOKING_STEPS: readonly string[] = [
  'SelectBookingOptionScreen',
  'SelectMembershipScreen',
  'ListingPoolPassCheckout',
  'PassCheckout',
  'SelectDateTimeScreen',
  'SelectGuestsScreen',
  'SelectPremiumAmenitiesScreen',
  'SendMessageToHost',
  'SurveyScreen',
  'BookingDetailsScreen',
  'SavedCards',
  'PaymentInfo',
  'UpdatePaymentInfo',
] satisfies RouteName[];
