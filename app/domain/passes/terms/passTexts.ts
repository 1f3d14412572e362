/*
 * Turns the days, hours, visit length and amenities of a pass into short texts. Days are first
 * matched as a set against a few named groups, and described by what is missing only if none fits.
 * textForPassDays builds on that result and works the holidays into it. The texts for hours and
 * for a visit are undefined when there is no value to describe.
 */
import pluralize from 'pluralize';
import { readClockText, writeHour, writeTimeSpan } from '@/components/utils/time/clockTimes';
import { Days } from '@/core/enums/availability';
import { AllDays, shortDayName } from './AllDays';

/** "HH:mm" */
type TimeWindow = { from: string; to: string };

const HOUR = 60;

const MON_TO_THU = [Days.MONDAY, Days.TUESDAY, Days.WEDNESDAY, Days.THURSDAY];

const WEEKDAYS = [...MON_TO_THU, Days.FRIDAY];

const DAYS_WITH_A_NAME = [
  { days: AllDays, name: 'All days' },
  { days: WEEKDAYS, name: 'Weekdays' },
  { days: MON_TO_THU, name: 'Weekdays (except Fri)' },
];

/** Beside whatever promises a renewal. */
export const RENEWAL_TERMS = 'It renews as long as its host offers it and the season allows.';

/** Without days, a pass is for any. */
export function textForDays(days: readonly Days[] | null) {
  // The set drops repeats, so its size can be compared with a group's length.
  const chosen = new Set(days ?? AllDays);
  const named = DAYS_WITH_A_NAME.find(
    (group) => group.days.length === chosen.size && group.days.every((day) => chosen.has(day)),
  );
  if (named) return named.name;
  const missing = AllDays.filter((day) => !chosen.has(day));
  return `All days (except ${missing.map(shortDayName).join(', ')})`;
}

type PassDays = {
  eligibleDays?: readonly Days[] | null;
  enabledForWeekends?: boolean | null;
  enabledForHolidays?: boolean | null;
};

/** "Weekdays, except holidays", "Weekdays (except Fri and holidays)" */
export function textForPassDays({ eligibleDays, enabledForWeekends, enabledForHolidays }: PassDays) {
  // Listed days win over the weekend flag, which counts only when it is exactly false.
  const days = textForDays(eligibleDays ?? (enabledForWeekends === false ? WEEKDAYS : null));
  if (enabledForHolidays !== false) return days;
  // A closing bracket means an exception is already open, so the holidays join it: "Weekdays
  // (except Fri)" loses its last character and becomes "Weekdays (except Fri and holidays)".
  return days.endsWith(')') ? `${days.slice(0, -1)} and holidays)` : `${days}, except holidays`;
}

/** "Between 6:00 AM - 11:30 AM" */
export const textForHours = (window?: TimeWindow | null) =>
  window ? `Between ${writeTimeSpan(readClockText(window.from), readClockText(window.to))}` : undefined;

/** "6 AM - 11:30 AM" */
export const shortTextForHours = (window?: TimeWindow | null) =>
  window ? [window.from, window.to].map((time) => writeHour(readClockText(time))).join(' - ') : undefined;

/** "30 minutes", "1 hour", "1.5 hours" */
export const textForLength = (minutes: number) =>
  minutes < HOUR
    ? pluralize('minute', minutes, true)
    : pluralize('hour', Math.round((100 * minutes) / HOUR) / 100, true);

/** How much of one visit a pass pays for. */
export const textForVisit = (maxDurationMinutes?: number | null) =>
  maxDurationMinutes == null ? undefined : `Covers up to ${textForLength(maxDurationMinutes)}`;

/**
 * Up to two names are simply joined, and none gives an empty text.
 */
export function amenityTextForOwnedPass(names: readonly string[]) {
  const [first, second, ...others] = names;
  return others.length > 0 ? `${first}, ${second} and ${others.length} more` : names.join(' and ');
}
