import {
  AvailabilitySettingsForwardScreen as ForwardScreen,
  UnavailabilitySource,
} from '@/core/enums/availability';
import type { DaySummary } from '@/screens/App/host/calendar/calendarStore';

const SETTINGS: Partial<Record<UnavailabilitySource, ForwardScreen>> = {
  [UnavailabilitySource.AVAILABLE_DAYS]: ForwardScreen.AvailabilityOnboarding,
  [UnavailabilitySource.FUTURE_BOOKING_LIMIT]: ForwardScreen.ReservationOnboarding,
};

/** Where the host opens a day that no change to the day itself can open. */
export const settingsThatClose = (summary?: DaySummary) =>
  SETTINGS[summary?.unavailabilitySource ?? 'CALENDAR'];
