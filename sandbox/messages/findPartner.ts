import type { Context } from '../context';
import { listingById } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { hostPassById } from '../passes/guestPassFor';
import { findRoom } from './roomOf';

/** Whether one of them has ever booked, asked for or bought something of the other's. */
function haveDealt(world: World, one: number, other: number): boolean {
  const isBetween = (guestId: number, listingId: number) =>
    (guestId === one && listingById(world, listingId).hostId === other) ||
    (guestId === other && listingById(world, listingId).hostId === one);
  return (
    world.bookings.some(({ guestId, listingId }) => isBetween(guestId, listingId)) ||
    world.guestPasses.some(({ guestId, passId }) => isBetween(guestId, hostPassById(world, passId).listingId))
  );
}

/** Somebody to whom the viewer may write. Strangers don't reach each other. */
export function findPartner({ world }: Context, viewer: User, id: number): User | undefined {
  const partner = world.users.find((user) => user.id === id);
  if (!partner || partner === viewer) return undefined;
  return findRoom(world, viewer.id, id) || haveDealt(world, viewer.id, id) ? partner : undefined;
}

export const isBlocked = (one: User, other: User): boolean =>
  one.blockedUserIds.includes(other.id) || other.blockedUserIds.includes(one.id);
