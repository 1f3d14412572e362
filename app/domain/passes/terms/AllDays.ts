import { Days } from '@/core/enums/availability';

/** The week as it is shown, from Sunday. */
export const AllDays: readonly Days[] = [
  Days.SUNDAY,
  Days.MONDAY,
  Days.TUESDAY,
  Days.WEDNESDAY,
  Days.THURSDAY,
  Days.FRIDAY,
  Days.SATURDAY,
];

/** "Sun" */
export const shortDayName = (day: Days) => day.charAt(0) + day.slice(1, 3).toLowerCase();
