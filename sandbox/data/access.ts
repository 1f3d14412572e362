import { hasJoined } from '../booking-invites/bookingInvites';
import { type Context, refuse, requireUser } from '../context';
import { endOfStay, isPaid } from './Booking';
import { countries, type Endpoint } from './countries';
import { isLive, type Listing, ListingStatus } from './Listing';
import { listingsOfHost, userById } from './lookups';
import { HOUR } from './time';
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
  const isPublished = isLive(listing) || listing.status === ListingStatus.Paused;
  return isPublished && countries[listing.address.country].endpoint === region ? listing : undefined;
}

/** For what only its host may see or change. */
export function findOwnListing(context: Context, id: number | string): Listing | undefined {
  const own = listingsOfHost(context.world, requireUser(context).id);
  return own.find((listing) => listing.id === Number(id));
}

export const requireOwnListing = (context: Context, id: number | string): Listing =>
  findOwnListing(context, id) ?? refuse("We couldn't find this listing among yours.");

/** Answers of their own, for the unions that have them. */
export const NOT_FOUND = { __typename: 'ListingNotFoundError', message: "We couldn't find this listing." };
const NOT_OWNED = { __typename: 'ListingOwnershipError', message: 'This listing is not yours.' };

/** Undefined where the listing is the asker's own. */
export function findOwnershipProblem(context: Context, id: string) {
  if (findOwnListing(context, id)) return undefined;
  return context.world.listings.some((listing) => listing.id === Number(id)) ? NOT_OWNED : NOT_FOUND;
}

/** Whom its host has blocked books, changes and buys nothing there. */
export const isBarred = (world: World, { hostId }: Listing, guestId: number): boolean =>
  userById(world, hostId).blockedUserIds.includes(guestId);

const HOURS_BEFORE = { Immediately: Infinity, FortyEightHoursBefore: 48, TwentyFourHoursBefore: 24 };

/**
 * The street and the gate code are for the host, for guests who have paid, and for whoever came along with one. The
 * host can have guests wait for them until shortly before they come, and whom they have blocked forgets them after.
 */
export function mayKnowTheWayIn({ world, viewer, now }: Context, listing: Listing): boolean {
  if (!viewer) return false;
  const hours = HOURS_BEFORE[listing.arrival.toldWhen ?? 'Immediately'];
  const isBlocked = isBarred(world, listing, viewer.id);
  return (
    listing.hostId === viewer.id ||
    world.bookings.some(
      (each) =>
        each.listingId === listing.id &&
        isPaid(each) &&
        each.start.getTime() - now().getTime() <= hours * HOUR &&
        !(isBlocked && endOfStay(each) <= now()) &&
        (each.guestId === viewer.id || hasJoined(world, each, viewer.id)),
    )
  );
}
