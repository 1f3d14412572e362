import type { RootRoutes } from '@/core/navigation/routes';
import type { ScheduleDay } from './scheduleDocuments';

/** What is set on the selected days, as the schedule that their screen has loaded says. */
export type ScheduleData = {
  reservationCount: number;
  blockCount: number;
  /** The first one of a selected day that isn't 0, else 0. */
  priceModifier: number;
  /** Whether some of the days have another modifier, or none. */
  hasMixedPrices: boolean;
};

/** What the calendar was opened for. */
export type CalendarVisit = NonNullable<RootRoutes['CalendarScreen']>;

/** The calendar's own stack. Whatever lies outside is opened through `RootNavigation`. */
export type CalendarRoutes = {
  DailyCalendar: RootRoutes['CalendarScreen'];
  ManageDates: { onNavigateBack?(): void } | undefined;
  PriceDetails: {
    scheduleData: ScheduleData;
    schedules: ScheduleDay[];
    /** Loads the schedule of the selected days anew. */
    refresh(): unknown;
    /** The same without a word, for when a save was not answered. Resolves to what is set now, if that is known. */
    lookAgain(): Promise<ScheduleData | undefined>;
  };
};
