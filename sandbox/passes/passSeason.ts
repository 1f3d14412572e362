import { isInSeason } from '../data/availability';
import type { Country } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { PaidMonth } from '../data/Pass';
import { dayIn, dayText, instantIn, shifted } from '../data/time';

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
const FOUR_WEEKS = 28;

/** How many days of a month that begins then lie before the last on which the season is open. */
function daysInSeason({ availability, timeZone }: Listing, start: Date): number {
  const { season } = availability;
  const first = dayIn(timeZone, start);
  const isOpen = (days: number) => !season || isInSeason(season, dayText(first + days).slice(5));
  for (let days = MONTH_DAYS; days > 0; days--) if (isOpen(days)) return days;
  return 0;
}

/**
 * When a month ends that begins then. Guests read a day, so it is the last second of that day at the space, on which a
 * renewal follows.
 */
export function monthEnd(listing: Listing, start: Date): Date {
  const { timeZone } = listing;
  return shifted(instantIn(timeZone, dayIn(timeZone, start) + daysInSeason(listing, start) + 1, 0), -1000);
}

/** The app promises no renewal of such a month, and nobody renews into one. */
export const isCutShort = (listing: Listing, start: Date): boolean =>
  daysInSeason(listing, start) < FOUR_WEEKS;

/** Whether the month after this one would begin when the season is over. */
export function isLastOfSeason(listing: Listing, { start, end }: Pick<PaidMonth, 'end' | 'start'>): boolean {
  const next = dayText(dayIn(listing.timeZone, end) + 1);
  const { season } = listing.availability;
  return next > seasonEnd(listing, start) || (!!season && !isInSeason(season, next.slice(5)));
}
