import type { RootRoutes } from '@/core/navigation/routes';
import type { ScheduleDay } from './scheduleDocuments';

/** A summary of the selected days' schedule. */
export type ScheduleData = {
  reservationCount: number;
  blockCount: number;
  /** The first modifier among the selected days that isn't 0, else 0. */
  priceModifier: number;
  /** Whether the selected days differ in their modifiers. */
  hasMixedPrices: boolean;
};

/** The parameters with which the calendar was opened. */
export type CalendarVisit = NonNullable<RootRoutes['CalendarScreen']>;

/** The calendar's own stack. Whatever lies outside is opened through `RootNavigation`. */
export type CalendarRoutes = {
  DailyCalendar: RootRoutes['CalendarScreen'];
  ManageDates: { onNavigateBack?(): void } | undefined;
  PriceDetails: {
    scheduleData: ScheduleData;
    schedules: ScheduleDay[];
    /** Reloads the schedule of the selected days. */
    refresh(): unknown;
    /**
     * Asks the server once more after a save that got no answer, without showing a loader or an error. Resolves to what
     * is set now, or to undefined if the server can't be reached.
     */
    lookAgain(): Promise<ScheduleData | undefined>;
  };
};
