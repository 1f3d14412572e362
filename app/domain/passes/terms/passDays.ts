import { sentenceCase } from '@/components/utils/text/sentenceCase';
import { Days } from '@/core/enums/availability';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { shortDayName } from './AllDays';

type PassDays = Pick<HostPassV2, 'eligibleDays'>;

const WEEK = Object.values(Days);

/** The days of the week that a pass is not for: "Tue, Sun". */
export const daysLeftOut = ({ eligibleDays }: PassDays) =>
  WEEK.filter((day) => !eligibleDays.includes(day))
    .map(shortDayName)
    .join(', ');

/** The first and the last of its days, if it is for all between them. */
function findStretch({ eligibleDays }: PassDays) {
  const days = WEEK.filter((day) => eligibleDays.includes(day));
  const [first, last] = [days[0], days.at(-1)];
  if (!first || !last || first === last) return undefined;
  return WEEK.indexOf(last) - WEEK.indexOf(first) < days.length ? { first, last } : undefined;
}

/** For a card: "weekdays & weekends", "Mon-Thursday". */
export function describeDays(pass: PassDays): string {
  const left = daysLeftOut(pass);
  const stretch = findStretch(pass);
  if (!left) return 'weekdays & weekends';
  return stretch ? `${shortDayName(stretch.first)}-${sentenceCase(stretch.last)}` : `any day but ${left}`;
}

/** To follow "Valid": "any day", "any weekday (Mon - Thu)". */
export function describeValidDays(pass: PassDays & Pick<HostPassV2, 'enabledForWeekends'>): string {
  const left = daysLeftOut(pass);
  const stretch = findStretch(pass);
  if (!left) return 'any day';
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
