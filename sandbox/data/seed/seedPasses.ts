/*
 * Puts passes on sale and has a few guests buy and use them. The demo pool and the demo guest's
 * pickleball court come first, since their passes are bought for bookings already in the world;
 * then a third of the other suitable listings sell passes without buyers. Listings and bookings
 * must therefore be seeded before this runs.
 */
import { addHostPass, hourlyFor } from '../../passes/addHostPass';
import { MORNINGS, type PassTerms, passesByListingType } from '../../passes/passKinds';
import { settlePasses } from '../../passes/renewPass';
import { spendPass } from '../../passes/spendPass';
import { type Booking, BookingStatus, isPaid } from '../Booking';
import { isLive, type Listing, type ListingType } from '../Listing';
import { demoUser, listingById } from '../lookups';
import type { HostPass } from '../Pass';
import { DAY, shifted } from '../time';
import type { World } from '../World';
import type { Dice } from './Dice';
import { holdPass } from './holdPass';

/** Where a place opens late, nobody sells its mornings. */
const hasItsHours = ({ hours, maxVisitHours }: PassTerms, { availability }: Listing) =>
  hours !== MORNINGS || availability.opens + maxVisitHours <= MORNINGS.to;

/**
 * Passes are never older than their listing: the drawn age of 60 to 400 days is cut off at the day
 * it was created. Kinds that do not fit the opening hours or have no hourly rate are left out, and
 * the rest keep the order of the table, which callers rely on when they take passes by position.
 */
function sellPasses(world: World, dice: Dice, listing: Listing): HostPass[] {
  const earliest = listing.createdAt.getTime();
  const createdAt = new Date(
    Math.max(earliest, shifted(world.createdAt, -dice.between(60, 400) * DAY).getTime()),
  );
  const kinds = passesByListingType[listing.type] ?? [];
  return kinds
    .filter((terms) => hasItsHours(terms, listing))
    .flatMap((terms) => {
      const hourly = hourlyFor(listing, terms.maxGuests);
      return hourly === undefined ? [] : addHostPass(world, terms, { listing, hourly, createdAt });
    });
}

/** The guest bought the pass with this booking in mind, and used it there. */
function buyFor(world: World, pass: HostPass | undefined, booking: Booking | undefined): void {
  // Callers pass on whatever their search found, so a missing pass or booking simply means no
  // purchase.
  if (!pass || !booking) return;
  const guestPass = holdPass(world, pass, booking.guestId, booking.createdAt);
  // Only a pass that is still running renews; one bought for an old visit has ended for good.
  guestPass.autoRenew = guestPass.end > world.createdAt;
  spendPass(world, guestPass, booking);
}

/** People have held its passes before, hold one now and have plans with one. The demo guest has yet to buy. */
function seedDemoPool(world: World, dice: Dice): void {
  const [guest, host] = [demoUser(world, 'guest'), demoUser(world, 'host')];
  const pool = world.listings.find(({ hostId, type }) => hostId === host.id && type === 'pool');
  if (!pool) return;
  // Skips the first pass and takes the second and third by position. Either may be undefined if
  // the pool sells fewer.
  const [, family, vip] = sellPasses(world, dice, pool);
  const visits = world.bookings.filter(
    (booking) => booking.listingId === pool.id && booking.guestId !== guest.id && isPaid(booking),
  );
  // Negative for visits that have begun: -40 is forty days ago. The three purchases below thus
  // give one holder from long ago, one within the last two weeks and one with a visit more than
  // two days away.
  const daysAhead = ({ start }: Booking) => (start.getTime() - world.createdAt.getTime()) / DAY;
  buyFor(
    world,
    family,
    visits.findLast((visit) => daysAhead(visit) < -40),
  );
  buyFor(
    world,
    family,
    visits.find((visit) => daysAhead(visit) < 0 && daysAhead(visit) > -14),
  );
  buyFor(
    world,
    vip,
    visits.find((visit) => daysAhead(visit) > 2),
  );
  if (family) family.offer = { amount: 4000, until: shifted(world.createdAt, 3 * DAY) };
}

/** The demo guest plays pickleball elsewhere, with a pass. */
function seedDemoGuest(world: World, dice: Dice): void {
  const visit = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === demoUser(world, 'guest').id &&
      status === BookingStatus.Completed &&
      listingById(world, listingId).type === 'pickleball',
  );
  if (!visit) return;
  const [, pro] = sellPasses(world, dice, listingById(world, visit.listingId));
  buyFor(world, pro, visit);
}

/** One listing in three sells passes, of the kinds in which its space has any. */
export function seedPasses(world: World, dice: Dice): void {
  seedDemoPool(world, dice);
  seedDemoGuest(world, dice);
  // Runs after the demo purchases, so that it finds the passes they created; the sellers below add
  // no holders.
  settlePasses(world, world.createdAt);

  // Listings that sell passes by now, for whatever reason, are not given a second set. The set
  // needs no update in the loop, because a listing has one type and comes up once.
  const sellerIds = new Set(world.passes.map(({ listingId }) => listingId));
  const demoHost = demoUser(world, 'host');
  for (const type of Object.keys(passesByListingType) as ListingType[]) {
    const others = world.listings.filter(
      (listing) =>
        listing.type === type &&
        isLive(listing) &&
        !listing.stealth &&
        listing.hostId !== demoHost.id &&
        !sellerIds.has(listing.id) &&
        hourlyFor(listing, 1) !== undefined,
    );
    // Rounding up lets even a single candidate sell: 7 listings give 3 sellers, 1 gives 1 and none
    // gives none.
    for (const listing of dice.some(others, Math.ceil(others.length / 3))) {
      const [first] = sellPasses(world, dice, listing);
      if (first && dice.chance(0.15))
        first.offer = { amount: 2000, until: shifted(world.createdAt, dice.between(1, 12) * DAY) };
    }
  }
}
