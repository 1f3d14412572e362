import { toLocalDate } from '@/components/calendar/calendarDays';
import { toDayText } from '@/components/utils/time/serverTimes';
import { Localization } from '@/core/localization/Localization';

// All days are "yyyy-MM-dd", so that they can be compared as strings.

const yearOf = (day: string) => Number(day.slice(0, 4));

/** The last day that a host can choose, a year from today. From a leap day, that is March 1. */
export function getLastDay(today: string) {
  const [month = 1, day = 1] = today.split('-').slice(1).map(Number);
  return toDayText(toLocalDate({ dateString: today, year: yearOf(today) + 1, month, day }));
}

/** The next day on which most spaces reopen, which is the first of the spring season. */
export function getReopeningDay(today: string) {
  const date = Localization().parseForRegion({ AU: '10-01', NZ: '10-01', default: '04-01' });
  const thisYears = `${yearOf(today)}-${date}`;
  return thisYears > today ? thisYears : `${yearOf(today) + 1}-${date}`;
}
