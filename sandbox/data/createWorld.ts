import { seedDemoUsers } from './seed/seedDemoUsers';
import type { World } from './World';

/** The same moment gives the same world. */
export function createWorld(now: Date): World {
  const world: World = {
    createdAt: now,
    users: [],
    listings: [],
    bookings: [],
    reviews: [],
    rooms: [],
    lastIds: {},
    areas: new Map(),
  };
  seedDemoUsers(world);
  return world;
}
