/*
 * Adds one listing for each row of a table, with its host, description, past visits and reviews by
 * friends. A row is worked through in a fixed order: the listing is made and dated, settled by the
 * row's own function, described, and only then given a history. The reviews come last because they
 * are written about visits that seedHistory has put into the world.
 */
import { TOURS_PATH } from '../../pictures/urls';
import { type Booking, BookingStatus } from '../Booking';
import type { Country } from '../countries';
import { demoUser } from '../lookups';
import { spaceKinds } from '../tables/kinds/spaceKinds';
import { losAngeles, toronto } from '../tables/metros';
import { reviewPhrases } from '../tables/phrases';
import { type ShowcaseListing, showcaseListings } from '../tables/showcaseListings';
import { DAY, dayIn, shifted } from '../time';
import type { User } from '../User';
import type { World } from '../World';
import { addListing } from './addListing';
import { addPerson } from './addPerson';
import { addVideo } from './addVideo';
import type { Dice } from './Dice';
import { describeListing } from './listingWords';
import { Reviewer } from './Reviewer';
import { seedHistory } from './seedHistory';

/** Nearly two years, which is as long as everybody has been here. */
const OPEN_FOR_DAYS = 700;

/**
 * Picks any host of the country except the demo host, or adds a person who is neither verified nor
 * a pro if the row asks for a new one.
 */
function chooseHost(world: World, dice: Dice, { newHost }: ShowcaseListing, country: Country): User {
  if (!newHost) {
    const demoHost = demoUser(world, 'host');
    return dice.pick(
      world.users.filter((user) => user.isHost && user.country === country && user !== demoHost),
    );
  }
  const host = addPerson(world, dice, losAngeles, 'host');
  return Object.assign(host, { identityVerified: false, isProHost: false });
}

/** Listings that show what the draws leave rare. They come last, so that they change no other. */
export function seedShowcase(world: World, dice: Dice, guests: User[]): void {
  for (const row of showcaseListings) {
    const { type, country = 'US', theme, title, story = [], pastVisits, friendsReviews = 0 } = row;
    const metro = country === 'CA' ? toronto : losAngeles;
    const neighbourhood = metro.neighbourhoods.find(([name]) => name === row.neighbourhood);
    if (!neighbourhood) throw new Error(`${metro.state} has no ${row.neighbourhood}.`);

    const host = chooseHost(world, dice, row, country);
    const wholeTheme = { ...theme, names: [] };
    const listing = addListing(world, dice, { type, theme: wholeTheme, title, host, metro, neighbourhood });
    listing.createdAt = shifted(world.createdAt, -(row.newHost ? 4 : OPEN_FOR_DAYS) * DAY);
    if (row.filmed) {
      addVideo(world, listing);
      listing.tourPath = `${TOURS_PATH}/${listing.id}`;
    }
    // Runs before the description is written, so that the words match what the row has changed.
    row.settle(listing, dayIn(listing.timeZone, world.createdAt));
    const words = { kind: spaceKinds[type], theme: wholeTheme, whereabouts: neighbourhood[5] };
    listing.description = [describeListing(dice, words, listing), ...story].join('\n\n');

    const locals = guests.filter((guest) => guest.country === country);
    const isThere = (booking: Booking) => booking.listingId === listing.id;
    seedHistory(world, dice, { listing, guests: locals, booked: [], pastVisits, sinceDays: OPEN_FOR_DAYS });
    // Read back from the world, so seedHistory has to come first.
    const visits = world.bookings.filter(isThere).filter(({ status }) => status === BookingStatus.Completed);
    const reviewer = new Reviewer(world, dice, listing, host);
    // The last visits in the list, as many as the row wants. Counting from the length matters for
    // 0: slice(-0) would return all of them, while this returns none.
    for (const visit of visits.slice(visits.length - friendsReviews)) {
      // The friend must be somebody other than the guest who booked.
      const friend = dice.pick(locals.filter(({ id }) => id !== visit.guestId));
      reviewer.reviewListing(visit, friend, dice.pick(reviewPhrases.fromFriends));
    }
  }
}
