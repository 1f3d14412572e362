import { sentenceCase } from '@/components/utils/text/sentenceCase';
import { Days } from '@/core/enums/availability';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { shortDayName } from './AllDays';

type PassDays = Pick<HostPassV2, 'eligibleDays'>;
type PassWeek = PassDays & Pick<HostPassV2, 'enabledForWeekends'>;

const WEEK = Object.values(Days);

/** A pass that names no days is for any. */
export const isForDay = ({ eligibleDays }: Partial<PassDays>, day: string) =>
  !eligibleDays || eligibleDays.some((eligible) => eligible === day);

/** The days of the week that a pass is not for: "Tue, Sun". */
export const daysLeftOut = (pass: PassDays) =>
  WEEK.filter((day) => !isForDay(pass, day))
    .map(shortDayName)
    .join(', ');

/** The first and the last of its days, if it is for all between them. */
function findStretch(pass: PassDays) {
  const days = WEEK.filter((day) => isForDay(pass, day));
  const [first, last] = [days[0], days.at(-1)];
  if (!first || !last || first === last) return undefined;
  return WEEK.indexOf(last) - WEEK.indexOf(first) < days.length ? { first, last } : undefined;
}

/** For a card: "weekdays & weekends", "Mon-Thursday". */
export function describeDays(pass: PassWeek): string {
  const left = daysLeftOut(pass);
  const stretch = findStretch(pass);
  if (!left) return pass.enabledForWeekends === false ? 'weekdays' : 'weekdays & weekends';
  return stretch ? `${shortDayName(stretch.first)}-${sentenceCase(stretch.last)}` : `any day but ${left}`;
}

/** To follow "Valid": "any day", "any weekday (Mon - Thu)". */
export function describeValidDays(pass: PassWeek): string {
  const left = daysLeftOut(pass);
  const stretch = findStretch(pass);
  if (!left) return pass.enabledForWeekends === false ? 'any weekday' : 'any day';
  if (!stretch) return `any day but ${left}`;
  const days = `${shortDayName(stretch.first)} - ${shortDayName(stretch.last)}`;
  return pass.enabledForWeekends ? days : `any weekday (${days})`;
}

/** For a sentence: "any day", "Monday through Thursday". */
export function describeDaysInFull(eligibleDays: HostPassV2['eligibleDays']): string {
  const left = daysLeftOut({ eligibleDays });
  const stretch = findStretch({ eligibleDays });
  if (!left) return 'any day';
  return stretch
    ? `${sentenceCase(stretch.first)} through ${sentenceCase(stretch.last)}`
    : `any day but ${left}`;
}
