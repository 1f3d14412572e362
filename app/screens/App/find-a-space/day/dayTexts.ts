import { readIso } from '@/components/utils/time/readTime';
import { writeDay, writeForRegion } from '@/components/utils/time/writeTime';
import { getDateAndOffset } from '@/domain/search/searchDates';
import { writeRangeWithoutMiddle } from '@/domain/search/writeRangeWithoutMiddle';
import { daysFrom, isDay, type SearchDays } from './searchDays';

/** How far a range reaches from its middle. */
function getReach({ flexibleStartDate, flexibleEndDate }: SearchDays) {
  if (!isDay(flexibleStartDate) || !isDay(flexibleEndDate)) return undefined;
  return getDateAndOffset(flexibleStartDate, flexibleEndDate).offset;
}

/** The answer of the closed panel, if there is one. */
export function getDateString(days: SearchDays, today: string) {
  const { date, weekend, flexibleStartDate } = days;
  if (weekend && (!date || flexibleStartDate))
    return weekend === 'this_weekend' ? 'This Weekend' : 'Next Weekend';
  if (!isDay(date)) return undefined;

  const reach = getReach(days);
  if (reach !== undefined) return writeRangeWithoutMiddle(days) ?? `${writeDay(date, 'Jul 4')} ±${reach}`;
  return ['Today', 'Tomorrow'][daysFrom(today, date)] ?? writeDay(date, 'July 04, 2024');
}

/** Whether the search has a day that only a calendar offers. */
export const isCalendarDateActive = ({ date, weekend }: SearchDays, today: string) =>
  !weekend && isDay(date) && ![0, 1].includes(daysFrom(today, date));

export function getCalendarCopy(days: SearchDays, today: string) {
  if (!isCalendarDateActive(days, today)) return 'Calendar';
  const day = writeForRegion(readIso(days.date), 'Jul 4', 'UTC');
  const reach = getReach(days);
  if (!reach) return day;
  // The card is narrow: its line breaks before the dash.
  return writeRangeWithoutMiddle(days)?.replace('– ', '–\u00A0') ?? `${day} ±${reach}`;
}
