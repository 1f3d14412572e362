import { ListingStatus } from '../data/Listing';
import { dayIn, dayText } from '../data/time';
import type { World } from '../data/World';

/** Who has gone off season is back on the day after its last one. */
export function endPauses(world: World, now: Date): void {
  for (const listing of world.listings) {
    const { status, timeZone, availability } = listing;
    const { pause } = availability;
    if (status !== ListingStatus.Paused || !pause || dayText(dayIn(timeZone, now)) <= pause.to) continue;
    listing.status = ListingStatus.Live;
    availability.pause = null;
  }
}
