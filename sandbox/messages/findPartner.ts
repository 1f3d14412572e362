import type { Context } from '../context';
import type { Booking } from '../data/Booking';
import { listingById } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { hostPassById } from '../passes/heldPasses';
import { findRoom } from './roomOf';

/** Whether the one is the guest of the other's listing, whichever of them it is. */
export function isBetween(
  world: World,
  { guestId, listingId }: Pick<Booking, 'guestId' | 'listingId'>,
  one: number,
  other: number,
): boolean {
  const { hostId } = listingById(world, listingId);
  return (guestId === one && hostId === other) || (guestId === other && hostId === one);
}

/** Whether one of them has ever booked, asked for or bought something of the other's. */
const haveDealt = (world: World, one: number, other: number): boolean =>
  world.bookings.some((booking) => isBetween(world, booking, one, other)) ||
  world.guestPasses.some(({ guestId, passId }) =>
    isBetween(world, { guestId, listingId: hostPassById(world, passId).listingId }, one, other),
  );

/** Somebody to whom the viewer may write. Strangers don't reach each other. */
export function findPartner({ world }: Context, viewer: User, id: number): User | undefined {
  const partner = world.users.find((user) => user.id === id);
  if (!partner || partner === viewer) return undefined;
  return findRoom(world, viewer.id, id) || haveDealt(world, viewer.id, id) ? partner : undefined;
}

export const isBlocked = (one: User, other: User): boolean =>
  one.blockedUserIds.includes(other.id) || other.blockedUserIds.includes(one.id);
