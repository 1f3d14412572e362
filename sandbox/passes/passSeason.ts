import { isInSeason } from '../data/availability';
import type { Country } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { PaidMonth } from '../data/Pass';
import { dayIn, dayText } from '../data/time';

/** Where a listing is open all year, its passes can still end with the summer. */
const usualSeasonEnd: Record<Country, string> = { US: '09-30', CA: '09-30', AU: '03-31', NZ: '03-31' };

/** The last day of the season that runs then, or comes next: yyyy-MM-dd. */
export function seasonEnd({ address, availability, timeZone }: Listing, at: Date): string {
  const day = dayText(dayIn(timeZone, at));
  const end = availability.season?.to ?? usualSeasonEnd[address.country];
  const year = Number(day.slice(0, 4));
  return `${day.slice(5) <= end ? year : year + 1}-${end}`;
}

/** Whether the month after this one would begin when the season is over. */
export function isLastOfSeason(listing: Listing, { start, end }: Pick<PaidMonth, 'end' | 'start'>): boolean {
  const next = dayText(dayIn(listing.timeZone, end));
  const { season } = listing.availability;
  return next > seasonEnd(listing, start) || (!!season && !isInSeason(season, next.slice(5)));
}
