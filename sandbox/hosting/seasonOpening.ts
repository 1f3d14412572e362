import { popupsOf } from '../accounts/popups';
import { type Listing, ListingStatus } from '../data/Listing';
import { listingsOfHost } from '../data/lookups';
import { readPhoneDay } from '../data/readDay';
import { dayIn, dayText } from '../data/time';
import type { User } from '../data/User';
import type { World } from '../data/World';

/** The listing whose host is asked whether it is open for the season. */
export function seasonalListingOf(world: World, { id }: User): Listing | undefined {
  if (!popupsOf(world, id).has('opt_in')) return undefined;
  return listingsOfHost(world, id).find(
    ({ status }) => status === ListingStatus.Live || status === ListingStatus.Paused,
  );
}

/** From that day on, and not before it. An off season that is still to come stays. */
export function openSeason(listing: Listing, midnight: string, now: Date): void {
  const { timeZone, availability } = listing;
  const opening = readPhoneDay(midnight, timeZone);
  const day = dayText(opening);
  listing.status = ListingStatus.Live;
  availability.startsOn = opening <= dayIn(timeZone, now) ? undefined : day;
  if (availability.pause && availability.pause.from <= day) availability.pause = null;
}
