import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import {
  millisecondsInDay,
  millisecondsInHour,
  millisecondsInMinute,
  minutesInDay,
} from 'date-fns/constants';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { isWeekend } from 'date-fns/isWeekend';
import { parseISO } from 'date-fns/parseISO';
import { convertTimeStringToNumber } from '@/components/utils/time/clockTimes';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { dayAfter, toDayText } from '@/components/utils/time/serverTimes';
import { writeInstant } from '@/components/utils/time/writeTime';
import { isDeepEqual } from '@/core/isDeepEqual';

// A search's days are "yyyy-MM-dd" texts of the device's calendar. `new Date(text)` would read them as UTC.

type DayText = string | null | undefined;

export const readDay = (text: DayText) => parseISO(text ?? '');

/** What the device's clocks show, as if in UTC, where no day has 23 or 25 hours. */
const clockReading = (date: Date) => date.getTime() - date.getTimezoneOffset() * millisecondsInMinute;

export const formatShortDay = (day: Date) => writeInstant(clockReading(day), 'Jul 04', 'UTC');

/** A range as its middle ("Jul 03") and the days to either side. Throws for an end that can't be read. */
export function getDateAndOffset(start: DayText, end: DayText) {
  const from = clockReading(readDay(start));
  const half = (clockReading(readDay(end)) - from) / 2;
  if (Number.isNaN(half)) throw new Error('Invalid date format');
  return {
    centerDate: writeInstant(from + half, 'Jul 04', 'UTC'),
    offset: Math.round(half / millisecondsInDay),
  };
}

/** The earlier of two middle days, as `getDateAndOffset` shows it. Nothing for a range that can't be read. */
export function getCenterDate(start: DayText, end: DayText) {
  const from = readDay(start);
  const center = addDays(from, Math.floor(differenceInCalendarDays(readDay(end), from) / 2));
  return isValid(center) ? toDayText(center) : undefined;
}

export const getDateFromDateRange = getCenterDate;

/** For a pill such as "±2 days". Nothing for one without a number. */
export function getDateRangeFromOffset(day: string, pill: string) {
  const offset = Number(/\d+/.exec(pill)?.[0]);
  if (Number.isNaN(offset)) return undefined;
  const center = readDay(day);
  return { startDate: toDayText(addDays(center, -offset)), endDate: toDayText(addDays(center, offset)) };
}

/** The day in the form in which a search holds it. */
export const parseLocalDate = (day: string) => toDayText(readDay(day));

export const isWeekendDay = (day: DayText) => isWeekend(readDay(day));

/** A Sunday belongs to the weekend that it ends, a weekday to the coming one. */
function weekendOf(day: Date) {
  const saturday = addDays(day, day.getDay() === 0 ? -1 : 6 - day.getDay());
  return { saturday: toDayText(saturday), sunday: toDayText(addDays(saturday, 1)) };
}

export const getWeekendRange = (day: string) => weekendOf(readDay(day));

/** Whether nobody can come on that day any more. */
export const isDayOver = (day: DayText) => !!day && day < toDayText(readDeviceClock());

type SearchedVisit = {
  date?: string;
  flexibleStartDate?: string;
  flexibleEndDate?: string;
  weekend?: 'this_weekend' | 'next_weekend';
  start_time?: string;
  end_time?: string;
  flexibleDuration?: number;
  flexibleStartRangeHours?: number;
  longitude?: number;
};

/** The Saturday that "this weekend" means by now. */
export const getThisSaturday = () => weekendOf(readDeviceClock()).saturday;

/** The last day on which a search would have somebody come. Nothing where any day will do. */
export function getLastDay(search: SearchedVisit, thisSaturday = getThisSaturday()) {
  const { date, flexibleStartDate, flexibleEndDate, weekend } = search;
  if (weekend) return dayAfter(thisSaturday, weekend === 'next_weekend' ? 8 : 1);
  return flexibleStartDate ? flexibleEndDate || flexibleStartDate : date;
}

const toMinutes = (time: string) => convertTimeStringToNumber(time, { unit: 'minutes' });

/** The last minute at which a visit within the searched hours could begin. */
function getLatestStart(search: SearchedVisit) {
  const { start_time, end_time, flexibleDuration, flexibleStartRangeHours } = search;
  const start = start_time ? toMinutes(start_time) : 0;
  // As an end, 12:00 AM is the midnight to come.
  const end = (end_time && toMinutes(end_time)) || minutesInDay;
  // A stay longer than its part of the day reaches over the end.
  if (flexibleDuration) return Math.max(start, end - 60 * flexibleDuration);
  return (start_time && end_time ? start : end) + 60 * (flexibleStartRangeHours ?? 0);
}

const offsetAt = (time: number) => clockReading(readDeviceClock(time)) - time;

/**
 * What the clocks show where the search looks. They go by the sun, in whole hours, and by the device's summer time. A
 * neighbouring zone counts as the device's own, whose clocks can be more than an hour off the sun.
 */
export function readClockAt(longitude?: number) {
  const now = readDeviceClock();
  if (longitude === undefined) return now;
  const year = now.getFullYear();
  const winter = Math.min(offsetAt(Date.UTC(year, 0)), offsetAt(Date.UTC(year, 6)));
  const ahead = ((longitude / 360) * millisecondsInDay - winter) / millisecondsInHour;
  return Math.abs(ahead) < 1.5 ? now : addHours(now, Math.round(ahead));
}

/** Whether nobody can come any more within the searched hours. */
export function isOver(search: SearchedVisit, lastDay = getLastDay(search)) {
  if (isDayOver(lastDay)) return true;
  const now = readClockAt(search.longitude);
  return lastDay === toDayText(now) && getLatestStart(search) < now.getHours() * 60 + now.getMinutes();
}

export const ANY_TIME = {
  start_time: undefined,
  end_time: undefined,
  flexibleDuration: undefined,
  flexibleStartRangeHours: undefined,
} satisfies SearchedVisit;

/**
 * A day that is over would leave no listing, so it counts as any day, and so does a range that has ended. Hours that
 * are over count as any time. A weekend is named as seen from now: `thisSaturday` is the one from which it was chosen.
 */
export function withoutPastDays<Search extends SearchedVisit>(search: Search, thisSaturday?: string): Search {
  const left = { ...search };
  if (isDayOver(getLastDay({ ...search, weekend: undefined })))
    Object.assign(left, { date: undefined, flexibleStartDate: undefined, flexibleEndDate: undefined });

  const lastDay = getLastDay(search, thisSaturday);
  if (search.weekend)
    left.weekend = (['this_weekend', 'next_weekend'] as const).find(
      (weekend) => getLastDay({ weekend }) === lastDay,
    );
  if (isOver(search, lastDay)) Object.assign(left, ANY_TIME);
  return isDeepEqual(left, search) ? search : left;
}

export function getWeekendRanges(weekend?: string | null) {
  if (weekend !== 'this_weekend' && weekend !== 'next_weekend') return undefined;
  const { saturday, sunday } = weekendOf(addDays(readDeviceClock(), weekend === 'next_weekend' ? 7 : 0));
  return { flexibleStartDate: saturday, flexibleEndDate: sunday };
}

/** The bookable day of the range that lies nearest to the target; of two, the earlier. */
export function findClosestInRange(
  days: readonly { day: string; hasTimeSlots?: boolean | null }[] | null | undefined,
  target: DayText,
  start: string,
  end: string,
): string | undefined {
  const distance = (day: string) => Math.abs(differenceInCalendarDays(readDay(day), readDay(target)));
  return (days ?? [])
    .filter(({ day, hasTimeSlots }) => hasTimeSlots && day >= start && day <= end)
    .map(({ day }) => day)
    .sort((a, b) => distance(a) - distance(b) || a.localeCompare(b))[0];
}

/** Whether the search leaves the day open within a weekend or a range. */
export const isWeekendFlexibleSearch = ({
  weekend,
  flexibleStartDate,
  flexibleEndDate,
}: Partial<Record<'weekend' | 'flexibleStartDate' | 'flexibleEndDate', DayText>>) =>
  !!(weekend || (flexibleStartDate && flexibleEndDate));

type Moment = { date: string; spansTwoDays?: boolean; timezone?: string | null };

/** "2:30 PM", or "Jul 03, 2:30 PM" for a period over two days. Without a zone, by the text's own offset. */
export function formatUnavailabilityDate({ date, spansTwoDays, timezone }: Moment) {
  const form = spansTwoDays ? 'Jul 04, 9:05 AM' : '9:05 AM';
  if (timezone) return writeInstant(date, form, timezone);
  return writeInstant(date.replace(/(T[\d:.]+).*/, '$1'), form, 'UTC');
}
