import type { DemoRole } from '../demoAccounts';
import type { Booking } from './Booking';
import type { Listing } from './Listing';
import type { User } from './User';
import type { World } from './World';

/** For ids that one record holds of another: a miss is a fault of the sandbox, not of the request. */
function existing<T extends { id: number }>(records: T[], id: number, kind: string): T {
  const record = records.find((candidate) => candidate.id === id);
  if (!record) throw new Error(`The world has no ${kind} ${id}.`);
  return record;
}

export const userById = (world: World, id: number): User => existing(world.users, id, 'user');
export const listingById = (world: World, id: number): Listing => existing(world.listings, id, 'listing');
export const bookingById = (world: World, id: number): Booking => existing(world.bookings, id, 'booking');

// They are seeded first. Anything else of theirs can be changed in the app.
const DEMO_IDS: Record<DemoRole, number> = { guest: 1, host: 2 };

export const demoUser = (world: World, role: DemoRole): User => userById(world, DEMO_IDS[role]);

export function listingsOfHost(world: World, hostId: number): Listing[] {
  return world.listings.filter((listing) => listing.hostId === hostId);
}

export function bookingsOfGuest(world: World, guestId: number): Booking[] {
  return world.bookings.filter((booking) => booking.guestId === guestId);
}

export function bookingsOfHost(world: World, hostId: number): Booking[] {
  const listingIds = new Set(listingsOfHost(world, hostId).map(({ id }) => id));
  return world.bookings.filter((booking) => listingIds.has(booking.listingId));
}
