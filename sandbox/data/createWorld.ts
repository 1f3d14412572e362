/*
 * Builds the world that the sandbox starts from. One object with empty lists passes from seeder to
 * seeder and fills up on the way, with later steps building on what earlier ones left, so the
 * order of the calls matters: people and listings first, then their bookings and history, then
 * what hangs on those. Fixed seeds make the result repeatable, and ids follow the order of
 * creation, so a step put in early would move the ids after it.
 */
import { addDraft } from '../onboarding/addDraft';
import { demoUser } from './lookups';
import { addPerson } from './seed/addPerson';
import { Dice } from './seed/Dice';
import { seedBookingInvites } from './seed/seedBookingInvites';
import { seedConversations } from './seed/seedConversations';
import { seedDemoBookings } from './seed/seedDemoBookings';
import { seedDemoListings } from './seed/seedDemoListings';
import { seedDemoUsers } from './seed/seedDemoUsers';
import { seedHighlights } from './seed/seedHighlights';
import { seedHistory } from './seed/seedHistory';
import { seedHostBusiness } from './seed/seedHostBusiness';
import { seedHostPasses } from './seed/seedHostPasses';
import { seedListings } from './seed/seedListings';
import { seedMembers } from './seed/seedMembers';
import { seedPasses } from './seed/seedPasses';
import { seedPassholder } from './seed/seedPassholder';
import { seedReferrals } from './seed/seedReferrals';
import { seedShowcase } from './seed/seedShowcase';
import { seedStays } from './seed/seedStays';
import { seedUsedPromo } from './seed/seedUsedPromo';
import { type DemoListingKey, demoListings } from './tables/demoListings';
import { losAngeles, type Metro, sydney, toronto } from './tables/metros';
import type { World } from './World';

/**
 * Guests come first from the same dice, so a change to `metro.guests` or to the rolls of
 * `addPerson` also changes what that metro's listings draw.
 */
function populate(world: World, metro: Metro, dice: Dice) {
  const guests = Array.from({ length: metro.guests }, () => addPerson(world, dice, metro, 'guest'));
  return { guests, listings: seedListings(world, dice, metro) };
}

/**
 * The same people, listings and reviews at every start; only the dates follow `now`.
 * Each step rolls dice of its own, so that a change to one leaves the draws of the others alone.
 */
export function createWorld(now: Date): World {
  const world: World = {
    createdAt: now,
    users: [],
    listings: [],
    bookings: [],
    reviews: [],
    rooms: [],
    passes: [],
    guestPasses: [],
    lastIds: {},
    areas: new Map(),
  };
  // Must come before anything else that adds users: `demoUser` finds the guest and the host by the
  // fixed ids 1 and 2.
  seedDemoUsers(world);
  const garden = seedDemoListings(world, new Dice(1));
  const home = populate(world, losAngeles, new Dice(2));
  const abroad = [populate(world, toronto, new Dice(3)), populate(world, sydney, new Dice(4))];
  seedDemoBookings(world, new Dice(5), { garden, ...home });

  // A copy, because `world.bookings` can go on growing: what is pushed during the loops below is
  // not in it, and `bookedAt` finds just the bookings made up to here.
  const demoBookings = world.bookings.slice();
  const bookedAt = (id: number) => demoBookings.filter(({ listingId }) => listingId === id);
  // Shared by both loops, so the order of the listings decides which rolls each one gets.
  const dice = new Dice(6);
  for (const key of Object.keys(garden) as DemoListingKey[]) {
    const listing = garden[key];
    const { pastVisits } = demoListings[key];
    seedHistory(world, dice, { listing, guests: home.guests, booked: bookedAt(listing.id), pastVisits });
  }
  for (const { listings, guests } of [home, ...abroad]) {
    for (const listing of listings)
      seedHistory(world, dice, { listing, guests, booked: bookedAt(listing.id) });
  }
  seedHighlights(
    world,
    new Dice(7),
    [home, ...abroad].flatMap(({ listings }) => listings),
  );
  seedShowcase(world, new Dice(8), [...home.guests, ...abroad.flatMap(({ guests }) => guests)]);
  seedPasses(world, new Dice(9));
  seedUsedPromo(world);
  seedStays(world, new Dice(10), { garden, guests: home.guests });
  seedConversations(world, new Dice(11));
  // Last, so that all other ids stay.
  seedMembers(world, new Dice(12));
  seedPassholder(world, new Dice(13));
  seedReferrals(world, new Dice(14));
  seedBookingInvites(world);
  // The last six guests at home go here and the others to `seedHostBusiness`, so the two lists do
  // not overlap. With six guests or fewer, the second would be empty.
  seedHostPasses(
    world,
    garden,
    home.guests.slice(-6).map(({ id }) => id),
  );
  seedHostBusiness(world, new Dice(15), garden, home.guests.slice(0, -6));
  // The host has begun to list their home, and got no further than saying so.
  addDraft(world, demoUser(world, 'host'), 'home', now);
  return world;
}
