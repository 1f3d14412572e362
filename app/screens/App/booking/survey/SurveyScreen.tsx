/*
 * Registers the survey's route, which takes the parameters of the booking, and shows a
 * placeholder.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SurveyScreen: BookingFlowParams;
  }
}

export function SurveyScreen() {
  return <NotBuiltYet title="A few questions" />;
}
