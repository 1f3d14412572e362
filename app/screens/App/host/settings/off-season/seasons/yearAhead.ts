import { toLocalDate } from '@/components/calendar/calendarDays';
import { toDayText } from '@/components/utils/time/serverTimes';
import { Localization } from '@/core/localization/Localization';

// All days are "yyyy-MM-dd", so that they compare as texts.

const yearOf = (day: string) => Number(day.slice(0, 4));

/** A year from today, to which a host can plan. After a leap day that is the first of March. */
export function getLastDay(today: string) {
  const [month = 1, day = 1] = today.split('-').slice(1).map(Number);
  return toDayText(toLocalDate({ dateString: today, year: yearOf(today) + 1, month, day }));
}

/** When most spaces open again: the next first day of spring's bookings. */
export function getReopeningDay(today: string) {
  const date = Localization().parseForRegion({ AU: '10-01', NZ: '10-01', default: '04-01' });
  const thisYears = `${yearOf(today)}-${date}`;
  return thisYears > today ? thisYears : `${yearOf(today) + 1}-${date}`;
}
