import { isInSeason, isOpenOn } from '../data/availability';
import type { Country } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { PaidMonth } from '../data/Pass';
import { readDay } from '../data/readDay';
import { dayIn, dayText, instantIn, shifted } from '../data/time';
import { ANY_DAY } from './passKinds';

/** Where a listing is open all year, its passes can still end with the summer. */
const usualSeasonEnd: Record<Country, string> = { US: '09-30', CA: '09-30', AU: '03-31', NZ: '03-31' };

/** The last day of the season that runs then, or comes next: yyyy-MM-dd. */
export function seasonEnd({ address, availability, timeZone }: Listing, at: Date): string {
  const day = dayText(dayIn(timeZone, at));
  const end = availability.season?.to ?? usualSeasonEnd[address.country];
  const year = Number(day.slice(0, 4));
  return `${day.slice(5) <= end ? year : year + 1}-${end}`;
}

/** The app promises 30 days, and a renewal on the day after them. */
const MONTH_DAYS = 31;
const TWO_WEEKS = 14;
const FOUR_WEEKS = 28;

/**
 * How many days of a month that begins then lie before the last on which the season is open. A long pause ends a month
 * as the season does, also if the place opens again before the month would be over.
 */
function daysInSeason({ availability, timeZone }: Listing, start: Date): number {
  const { season, pause } = availability;
  const first = dayIn(timeZone, start);
  const isLong = !!pause && readDay(pause.to) - readDay(pause.from) > TWO_WEEKS;
  const closesOn = isLong && dayText(first + 1) < pause.to ? pause.from : undefined;
  const isOpen = (days: number) => {
    const day = dayText(first + days);
    return !(closesOn && closesOn <= day) && (!season || isInSeason(season, day.slice(5)));
  };
  for (let days = MONTH_DAYS; days > 0; days--) if (isOpen(days)) return days;
  return 0;
}

/** Guests read a day, so a month ends with its last second at the space, on which a renewal follows. */
export const dayEnd = ({ timeZone }: Listing, at: Date, daysLater = 0): Date =>
  shifted(instantIn(timeZone, dayIn(timeZone, at) + daysLater + 1, 0), -1000);

/** When a month ends that begins then. */
export const monthEnd = (listing: Listing, start: Date): Date =>
  dayEnd(listing, start, daysInSeason(listing, start));

/** Whatever its weekdays: on how many days of a month that begins then the place is not off season. */
function daysOpen({ availability, timeZone }: Listing, start: Date): number {
  const first = dayIn(timeZone, start);
  const days = Array.from({ length: MONTH_DAYS }, (_, index) => first + 1 + index);
  return days.filter((day) => isOpenOn({ ...availability, days: ANY_DAY }, day)).length;
}

const endsEarly = (listing: Listing, start: Date) => daysInSeason(listing, start) < FOUR_WEEKS;

/** Most of the month is over before the place opens, and its last day doesn't tell. */
export const beginsEarly = (listing: Listing, start: Date): boolean =>
  !endsEarly(listing, start) && daysOpen(listing, start) < MONTH_DAYS / 2;

/** The app promises no renewal of such a month, and nobody renews into one. */
export const isCutShort = (listing: Listing, start: Date): boolean =>
  endsEarly(listing, start) || beginsEarly(listing, start);

/** Whether a month was sold as such, whatever its host has changed since. */
export const wasCutShort = ({ timeZone }: Listing, { start, end }: Pick<PaidMonth, 'end' | 'start'>) =>
  dayIn(timeZone, end) - dayIn(timeZone, start) < FOUR_WEEKS;

export const SEASON_ENDS = "The season ends too soon for another month, so this pass can't renew.";

/** Whether the month after this one would begin when the season is over. */
export function isLastOfSeason(listing: Listing, { start, end }: Pick<PaidMonth, 'end' | 'start'>): boolean {
  const next = dayText(dayIn(listing.timeZone, end) + 1);
  const { season } = listing.availability;
  return next > seasonEnd(listing, start) || (!!season && !isInSeason(season, next.slice(5)));
}
