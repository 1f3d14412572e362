import { popupsOf } from '../accounts/popups';
import { type Listing, ListingStatus } from '../data/Listing';
import { listingsOfHost } from '../data/lookups';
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

/** From that day on, and not before it. */
export function openSeason(listing: Listing, instant: string, now: Date): void {
  const day = dayIn(listing.timeZone, readInstant(instant));
  const isOpen = day <= dayIn(listing.timeZone, now);
  listing.status = ListingStatus.Live;
  Object.assign(listing.availability, { pause: null, startsOn: isOpen ? undefined : dayText(day) });
}
