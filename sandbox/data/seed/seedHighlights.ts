import { isAhead } from '../Booking';
import { ALL_DAY, type Listing } from '../Listing';
import { reviewsOfListing } from '../ratings';
import { dayIn, dayText } from '../time';
import { nextId, type World } from '../World';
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
    if (listing.type === 'pcBackyard') listing.rules.pets = 'InSpace';
    const [isFilmed, isAway, daysAway] = [dice.chance(0.1), dice.chance(0.05), dice.between(23, 40)];
    if (isFilmed && listing.type === 'pool') {
      addVideo(world, listing);
    }
    if (isAway && !booked.has(listing.id)) close(world, listing, daysAway);
  }
  // One of those that lead every search near Los Angeles: the longest wait is for the best loved.
  const [loved] = listings
    .filter(({ id, type, address }) => type === 'pool' && address.country === 'US' && !booked.has(id))
    .map((listing) => ({ listing, reviews: reviewsOfListing(world, listing.id).length }))
    .sort((a, b) => b.reviews - a.reviews);
  if (loved) close(world, loved.listing, 26);
}

function close(world: World, { timeZone, availability }: Listing, days: number): void {
  const today = dayIn(timeZone, world.createdAt);
  availability.blocks = Array.from({ length: days + 1 }, (_, index) => ({
    id: nextId(world, 'dayBlock'),
    day: dayText(today + index),
    ...ALL_DAY,
  }));
}
