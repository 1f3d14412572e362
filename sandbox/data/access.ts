import { hasJoined } from '../booking-invites/bookingInvites';
import { type Context, refuse, requireUser } from '../context';
import { type Booking, endOfStay, isPaid } from './Booking';
import { countries, type Endpoint } from './countries';
import { isPublished, type Listing } from './Listing';
import { listingsOfHost, userById } from './lookups';
import { DAY, HOUR } from './time';
import type { User } from './User';
import type { World } from './World';

interface Onlooker {
  world: World;
  region: Endpoint;
  viewer: User | undefined;
}

/** A host sees all their own listings; others see the live and the paused ones of their region. */
export function findVisibleListing({ world, region, viewer }: Onlooker, id: number): Listing | undefined {
  const listing = world.listings.find((candidate) => candidate.id === id);
  if (!listing || listing.hostId === viewer?.id) return listing;
  return isPublished(listing) && countries[listing.address.country].endpoint === region ? listing : undefined;
}

/** For what only its host may see or change. */
export function findOwnListing(context: Context, id: number | string): Listing | undefined {
  const own = listingsOfHost(context.world, requireUser(context).id);
  return own.find((listing) => listing.id === Number(id));
}

export const requireOwnListing = (context: Context, id: number | string): Listing =>
  findOwnListing(context, id) ?? refuse("We couldn't find this listing among yours.");

/** Some operations answer with these members of their union, where others refuse. */
export const NOT_FOUND = { __typename: 'ListingNotFoundError', message: "We couldn't find this listing." };
const NOT_OWNED = { __typename: 'ListingOwnershipError', message: 'This listing is not yours.' };

/** Undefined where the listing is the asker's own. */
export function findOwnershipProblem(context: Context, id: string) {
  if (findOwnListing(context, id)) return undefined;
  return context.world.listings.some((listing) => listing.id === Number(id)) ? NOT_OWNED : NOT_FOUND;
}

/** Whom its host has blocked books, joins, changes and buys nothing there. */
export const isBarred = (world: World, { hostId }: Listing, guestId: number): boolean =>
  userById(world, hostId).blockedUserIds.includes(guestId);

const HOURS_BEFORE = { Immediately: Infinity, FortyEightHoursBefore: 48, TwentyFourHoursBefore: 24 };

/** Whether a stay is as near as its host wants it before they tell the way in. */
export const isTimeToTell = ({ arrival }: Listing, { start }: Booking, at: Date): boolean =>
  start.getTime() - at.getTime() <= HOURS_BEFORE[arrival.toldWhen ?? 'Immediately'] * HOUR;

/** `memoryMs` after they have left, its guests count no longer, and those whom the host has blocked at once. */
function isHostOrGuest({ world, viewer, now }: Context, listing: Listing, memoryMs: number): boolean {
  if (!viewer) return false;
  const memory = isBarred(world, listing, viewer.id) ? 0 : memoryMs;
  return (
    listing.hostId === viewer.id ||
    world.bookings.some(
      (each) =>
        each.listingId === listing.id &&
        isPaid(each) &&
        isTimeToTell(listing, each, now()) &&
        now().getTime() - endOfStay(each).getTime() < memory &&
        (each.guestId === viewer.id || hasJoined(world, each, viewer.id)),
    )
  );
}

/** The street is for the host, for guests who have paid, and for whoever came along with one. */
export const mayKnowTheWayIn = (context: Context, listing: Listing): boolean =>
  isHostOrGuest(context, listing, Infinity);

/** The code of the gate changes, and a new one is not for those who have been there before. */
export const mayOpenTheGate = (context: Context, listing: Listing): boolean =>
  isHostOrGuest(context, listing, DAY);
