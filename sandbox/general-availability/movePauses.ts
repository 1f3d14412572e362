import { isPausedOn } from '../data/availability';
import { isPublished, ListingStatus } from '../data/Listing';
import { dayIn, dayText } from '../data/time';
import type { World } from '../data/World';

/** Takes listings off season on the first day that their host has chosen, and brings them back on the last. */
export function movePauses(world: World, now: Date): void {
  for (const listing of world.listings) {
    const { timeZone, availability } = listing;
    const { pause } = availability;
    if (!pause || !isPublished(listing)) continue;
    const today = dayText(dayIn(timeZone, now));
    if (isPausedOn(availability, today)) listing.status = ListingStatus.Paused;
    else if (today > pause.from)
      Object.assign(listing, { status: ListingStatus.Live, availability: { ...availability, pause: null } });
  }
}
