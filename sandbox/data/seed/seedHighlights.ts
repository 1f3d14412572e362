import { isAhead } from '../Booking';
import type { Listing } from '../Listing';
import { dayIn, dayText } from '../time';
import type { World } from '../World';
import { addVideo } from './addVideo';
import type { Dice } from './Dice';

/** What a few listings have: a video tour, or a host who is away for some weeks. */
export function seedHighlights(world: World, dice: Dice, listings: Listing[]): void {
  const booked = new Set(
    world.bookings.filter((booking) => isAhead(booking, world.createdAt)).map(({ listingId }) => listingId),
  );
  for (const listing of listings) {
    // Where the partner's evenings are held.
    if (listing.type === 'roofDeck') Object.assign(listing.rules, { children: false, infants: false });
    const [isFilmed, isAway, daysAway] = [dice.chance(0.1), dice.chance(0.05), dice.between(23, 40)];
    if (isFilmed && listing.type === 'pool') {
      addVideo(world, listing);
    }
    if (isAway && !booked.has(listing.id)) {
      const today = dayIn(listing.timeZone, world.createdAt);
      listing.availability.pause = { from: dayText(today), to: dayText(today + daysAway) };
    }
  }
}
