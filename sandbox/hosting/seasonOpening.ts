import { popupsOf } from '../accounts/popups';
import { type Listing, ListingStatus } from '../data/Listing';
import { listingsOfHost } from '../data/lookups';
import { readPhoneDay } from '../data/readDay';
import { readInstant } from '../data/readInstant';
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
  const opening = readPhoneDay(midnight);
  const day = dayText(opening);
  listing.status = ListingStatus.Live;
  // It may have begun on the phone and not yet at the pool.
  const hasBegun = readInstant(midnight) <= now || opening <= dayIn(timeZone, now);
  availability.startsOn = hasBegun ? undefined : day;
  if (availability.pause && availability.pause.from <= day) availability.pause = null;
}
