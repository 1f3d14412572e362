import { cartsOf } from '../booking/carts';
import { type Booking, BookingStatus, isInquiry, isPaid } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { userById } from '../data/lookups';
import { MINUTE, shifted } from '../data/time';
import { isDeleted } from '../data/User';
import type { World } from '../data/World';
import { favoriteListsOf } from '../favorites/favoriteLists';
import { isBlocked } from '../messages/findPartner';

/** Nobody is in two of them. */
export const FAN_GROUPS = ['repeat_guests', 'one_time_guests', 'abandoned_carts', 'guest_leads'] as const;
export type FanGroup = (typeof FAN_GROUPS)[number];

/** The ids of its users, by group. */
export type Fans = Record<FanGroup, number[]>;

/** Until then, somebody may still be busy paying. */
const LEFT_AFTER = 30 * MINUTE;

/** Nobody is their own fan, and whoever has left or is blocked by either side hears nothing. */
function canReach(world: World, { hostId }: Listing, userId: number): boolean {
  const [host, user] = [userById(world, hostId), userById(world, userId)];
  return host !== user && !isDeleted(user) && !isBlocked(host, user);
}

/** A question to the host is no booking, and neither is one that was never paid. */
const isBooked = (booking: Booking) => !isInquiry(booking) && booking.status !== BookingStatus.PaymentFailed;

/** The guests who opened the checkout and left without a booking. */
export const leftCartsOf = (world: World, listing: Listing, now: Date) =>
  cartsOf(world).filter(
    (cart) =>
      cart.listingId === listing.id &&
      shifted(cart.startedAt, LEFT_AFTER) <= now &&
      canReach(world, listing, cart.guestId) &&
      !world.bookings.some(
        (booking) =>
          booking.listingId === listing.id &&
          booking.guestId === cart.guestId &&
          booking.createdAt >= cart.startedAt &&
          isBooked(booking),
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
    if (!canReach(world, listing, id)) continue;
    const count = stays.get(id) ?? 0;
    if (count > 0) fans[count > 1 ? 'repeat_guests' : 'one_time_guests'].push(id);
    else fans[left.has(id) ? 'abandoned_carts' : 'guest_leads'].push(id);
  }
  return fans;
}

/** Who has only left the checkout is no fan yet. */
export const countFans = ({ abandoned_carts: _leads, ...fans }: Fans): number =>
  Object.values(fans).flat().length;
