import { isInSeason } from '../data/availability';
import type { Country } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { PaidMonth } from '../data/Pass';
import { DAY, dayEndIn, dayIn, dayText, shifted } from '../data/time';

/** Where a listing is open all year, its passes can still end with the summer. */
const usualSeasonEnd: Record<Country, string> = { US: '09-30', CA: '09-30', AU: '03-31', NZ: '03-31' };

/** The last day of the season that runs then, or comes next: yyyy-MM-dd. */
export function seasonEnd({ address, availability, timeZone }: Listing, at: Date): string {
  const day = dayText(dayIn(timeZone, at));
  const end = availability.season?.to ?? usualSeasonEnd[address.country];
  const year = Number(day.slice(0, 4));
  return `${day.slice(5) <= end ? year : year + 1}-${end}`;
}

const PROMISED_DAYS = 30;
const FOUR_WEEKS = 28;

/** How many days of a month that begins then lie before the last on which the season is open. */
function daysInSeason({ availability, timeZone }: Listing, start: Date): number {
  const { season } = availability;
  const first = dayIn(timeZone, start);
  const isOpen = (days: number) => !season || isInSeason(season, dayText(first + days).slice(5));
  for (let days = PROMISED_DAYS; days > 0; days--) if (isOpen(days)) return days;
  return 0;
}

/** Until when guests are told that a month is good which begins then. */
export const goodUntil = (listing: Listing, start: Date): Date =>
  dayEndIn(listing.timeZone, shifted(start, daysInSeason(listing, start) * DAY));

/** The app promises no renewal of such a month. */
export const isCutShort = (listing: Listing, { start }: Pick<PaidMonth, 'start'>): boolean =>
  daysInSeason(listing, start) < FOUR_WEEKS;

/** Whether the month after this one would begin when the season is over. */
export function isLastOfSeason(listing: Listing, { start, end }: Pick<PaidMonth, 'end' | 'start'>): boolean {
  const next = dayText(dayIn(listing.timeZone, end));
  const { season } = listing.availability;
  return next > seasonEnd(listing, start) || (!!season && !isInSeason(season, next.slice(5)));
}
