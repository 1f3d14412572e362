import type { DemoMember, DemoPerson } from '../demoAccounts';
import { areaState } from './areaState';
import type { Booking } from './Booking';
import type { Listing } from './Listing';
import { DAY, dayIn } from './time';
import type { User } from './User';
import type { World } from './World';

/** For ids that one record holds of another: a miss is a fault of the sandbox, not of the request. */
function existing<T extends { id: number }>(records: T[], id: number, kind: string): T {
  // Ids count up from 1, so a record is mostly found in its place.
  const inPlace = records[id - 1];
  const record = inPlace?.id === id ? inPlace : records.find((candidate) => candidate.id === id);
  if (!record) throw new Error(`The world has no ${kind} ${id}.`);
  return record;
}

export const userById = (world: World, id: number): User => existing(world.users, id, 'user');
export const listingById = (world: World, id: number): Listing => existing(world.listings, id, 'listing');
export const bookingById = (world: World, id: number): Booking => existing(world.bookings, id, 'booking');

// The ids stay, while anything else of theirs can be changed in the app. These two are seeded first.
const ROLE_IDS = { guest: 1, host: 2 };

/** Who holds what, by its name in `demoAccounts`. */
export const memberIdsOf = areaState(() => new Map<DemoMember, number>());

export const demoUser = (world: World, person: DemoPerson): User =>
  userById(
    world,
    person === 'guest' || person === 'host' ? ROLE_IDS[person] : (memberIdsOf(world).get(person) ?? 0),
  );

export function listingsOfHost(world: World, hostId: number): Listing[] {
  return world.listings.filter((listing) => listing.hostId === hostId);
}

/** Those that begin at most so many days before or after it. */
export function bookingsAround(world: World, instant: Date, days: number): Booking[] {
  const from = instant.getTime() - days * DAY;
  const to = instant.getTime() + days * DAY;
  return world.bookings.filter(({ start }) => from <= start.getTime() && start.getTime() <= to);
}

/** The days on which a listing's bookings begin, as `dayIn` counts. */
export const bookedDaysOf = (world: World, { id, timeZone }: Listing): Set<number> =>
  new Set(
    world.bookings.filter(({ listingId }) => listingId === id).map(({ start }) => dayIn(timeZone, start)),
  );

export function bookingsOfGuest(world: World, guestId: number): Booking[] {
  return world.bookings.filter((booking) => booking.guestId === guestId);
}

export function bookingsOfHost(world: World, hostId: number): Booking[] {
  const listingIds = new Set(listingsOfHost(world, hostId).map(({ id }) => id));
  return world.bookings.filter((booking) => listingIds.has(booking.listingId));
}
