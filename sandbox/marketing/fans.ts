import { cartsOf } from '../booking/carts';
import { isBarred } from '../data/access';
import { isPaid } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { MINUTE, shifted } from '../data/time';
import type { World } from '../data/World';
import { favoriteListsOf } from '../favorites/favoriteLists';

/** Nobody is in two of them. */
export const FAN_GROUPS = ['repeat_guests', 'one_time_guests', 'abandoned_carts', 'guest_leads'] as const;
export type FanGroup = (typeof FAN_GROUPS)[number];

/** The ids of its users, by group. */
export type Fans = Record<FanGroup, number[]>;

/** Until then, somebody may still be busy paying. */
const LEFT_AFTER = 30 * MINUTE;

/** The guests who opened the checkout and left without a booking. */
export const leftCartsOf = (world: World, listing: Listing, now: Date) =>
  cartsOf(world).filter(
    (cart) =>
      cart.listingId === listing.id &&
      shifted(cart.startedAt, LEFT_AFTER) <= now &&
      !world.bookings.some(
        ({ listingId, guestId, createdAt }) =>
          listingId === listing.id && guestId === cart.guestId && createdAt >= cart.startedAt,
      ),
  );

/** Whoever has booked a listing, left its checkout, asked about it or keeps it among their favorites. */
export function fansOf(world: World, listing: Listing, now: Date): Fans {
  const asked = world.bookings.filter(({ listingId }) => listingId === listing.id);
  const stays = new Map<number, number>();
  for (const { guestId } of asked.filter(isPaid)) stays.set(guestId, (stays.get(guestId) ?? 0) + 1);
  const left = new Set(leftCartsOf(world, listing, now).map(({ guestId }) => guestId));
  const savedBy = favoriteListsOf(world)
    .filter(({ listingIds }) => listingIds.includes(listing.id))
    .flatMap(({ ownerId, collaboratorIds }) => [ownerId, ...collaboratorIds]);

  const fans: Fans = { repeat_guests: [], one_time_guests: [], abandoned_carts: [], guest_leads: [] };
  for (const id of new Set([...asked.map(({ guestId }) => guestId), ...left, ...savedBy])) {
    const count = stays.get(id) ?? 0;
    const isGone = !world.users.some((user) => user.id === id);
    if (id === listing.hostId || isGone || isBarred(world, listing, id)) continue;
    if (count > 0) fans[count > 1 ? 'repeat_guests' : 'one_time_guests'].push(id);
    else fans[left.has(id) ? 'abandoned_carts' : 'guest_leads'].push(id);
  }
  return fans;
}

/** Who has only left the checkout is no fan yet. */
export const countFans = ({ abandoned_carts: _leads, ...fans }: Fans): number =>
  Object.values(fans).flat().length;
