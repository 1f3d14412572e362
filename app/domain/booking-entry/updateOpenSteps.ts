import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { checkoutStore, type OwnCheckout } from '@/domain/bookings/checkoutStore';
import type { BookingFlowParams } from './BookingFlowParams';

const STEPS: RouteName[] = [
  'SelectBookingOptionScreen',
  'SelectGuestsScreen',
  'SelectMembershipScreen',
  'SelectPremiumAmenitiesScreen',
  'SendMessageToHost',
];

/**
 * What is chosen in one step holds in all: a guest who goes back and on again loses nothing of it. Other bookings that
 * are open beneath or on top are left alone.
 */
export function updateOpenSteps(checkout: OwnCheckout, choice: BookingFlowParams) {
  const isOfBooking = (_: object, key: string) => checkoutStore.isSharedBy(checkout, key);
  whereabouts.updateParams(STEPS, choice, isOfBooking);
  // The picker of this step keeps the day and the hours itself.
  const { selectedDate, startTime, endTime, flexibleDuration, ...others } = choice;
  whereabouts.updateParams(['SelectDateTimeScreen'], others, isOfBooking);
}
