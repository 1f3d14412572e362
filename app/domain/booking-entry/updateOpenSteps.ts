import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import type { BookingFlowParams } from './BookingFlowParams';

const STEPS_AFTER_TIME: RouteName[] = [
  'SelectGuestsScreen',
  'SelectMembershipScreen',
  'SelectPremiumAmenitiesScreen',
  'SendMessageToHost',
];

/**
 * What is chosen in one step holds in all: a guest who goes back and on again loses nothing of it. A link may
 * have opened another listing on top of a booking, whose steps are left alone.
 */
export function updateOpenSteps(listingId: string | undefined, choice: BookingFlowParams) {
  const isSameBooking = ({ pool }: BookingFlowParams) => pool?.id === listingId;
  whereabouts.updateParams(STEPS_AFTER_TIME, choice, isSameBooking);
  // The picker of this step keeps the day and the hours itself.
  const { selectedDate, startTime, endTime, flexibleDuration, ...others } = choice;
  whereabouts.updateParams(['SelectDateTimeScreen'], others, isSameBooking);
}
