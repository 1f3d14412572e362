import { CommonActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { tellOfBegunVisit, withoutBegunVisit } from '@/domain/booking-entry/withoutBegunVisit';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

type Step = { screen: string; params: BookingFlowParams };

/** Leads on from a step that may have been left open. Where the visit has begun since, that is to its day and hours. */
export function openBookingStep({ screen, params }: Step, { time_zone }: BookedListing) {
  const choice = withoutBegunVisit(params, time_zone);
  const hasBegun = choice !== params;
  if (hasBegun) tellOfBegunVisit();
  RootNavigation.dispatch(CommonActions.navigate(hasBegun ? 'SelectDateTimeScreen' : screen, choice));
}
