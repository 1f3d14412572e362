import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import type { ConfirmedBooking } from './ConfirmedBooking';

/** The steps between the listing and the confirmation. Going back from the confirmation skips them. */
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

/** All that a booking uses up of what the page was opened with. The party may come again. */
const USED_UP = {
  selectedDate: undefined,
  startTime: undefined,
  endTime: undefined,
  flexibleDuration: undefined,
  flexibleStartRangeHours: undefined,
  weekend: undefined,
  flexibleStartDate: undefined,
  flexibleEndDate: undefined,
  purchasedPass: undefined,
};

/**
 * After a booking from a listing's page: on returning there, the guest finds an empty choice in place of the booked
 * visit, and the discounts that are left.
 */
const renewListingPage = (listingId: string, latestBookingId: number) =>
  whereabouts.updateParams(
    ['PoolDetailsLong'],
    { ...USED_UP, latestBookingId },
    ({ poolId }: { poolId?: string }) => String(poolId) === String(listingId),
  );
