import type { Booking } from './Booking';
import type { Listing } from './Listing';
import type { GuestPass, HostPass } from './Pass';
import type { Review } from './Review';
import type { Room } from './Room';
import type { User } from './User';

/** Everything the marketplace knows. Resolvers change it in place. */
export interface World {
  /** The moment that the seeded dates are counted from. */
  createdAt: Date;
  users: User[];
  listings: Listing[];
  bookings: Booking[];
  reviews: Review[];
  rooms: Room[];
  /** What hosts sell, and what guests have bought of it. */
  passes: HostPass[];
  guestPasses: GuestPass[];
  /** The last id given out, by kind of record. */
  lastIds: Record<string, number>;
  /** Reached through `areaState`. */
  areas: Map<unknown, unknown>;
}

export function nextId(world: World, kind: string): number {
  const id = (world.lastIds[kind] ?? 0) + 1;
  world.lastIds[kind] = id;
  return id;
}
