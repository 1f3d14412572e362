import type { Context } from '../context';
import type { Booking } from '../data/Booking';
import type { Listing } from '../data/Listing';
import type { HostPass } from '../data/Pass';
import type { Review } from '../data/Review';
import { DAY, shifted } from '../data/time';
import type { User } from '../data/User';
import { isBoosted } from '../hosting/searchBoosts';
import { openingPercentOf } from '../pricing/openingOffer';
import { type PromoUses, promosUsedBy } from '../pricing/promos';
import { programmeFor } from '../resolvers/partnerships';
import { searchSettingsOf } from './searchSettings';

/** The world as one request sees it, indexed once so that no listing has to walk all reviews and bookings. */
export interface Survey {
  now: Date;
  origin: string;
  allInPricing: boolean;
  viewer: User | undefined;
  /** By the viewer. */
  usedPromos: PromoUses;
  reviewsOf(listing: Listing): Review[];
  openingPercentOf(listing: Listing): number;
  isBoosted(listing: Listing): boolean;
  isWithPartner(listing: Listing): boolean;
  /** On sale. */
  passesOf(listing: Listing): HostPass[];
  /** Only those that can still be in a new booking's way. */
  bookingsOf(listing: Listing): Booking[];
}

function byListing<T extends { listingId: number }>(records: T[]): (listing: Listing) => T[] {
  const groups = new Map<number, T[]>();
  for (const record of records) {
    const group = groups.get(record.listingId);
    if (group) group.push(record);
    else groups.set(record.listingId, [record]);
  }
  return ({ id }) => groups.get(id) ?? [];
}

export function takeSurvey(context: Context): Survey {
  const { world, origin, viewer } = context;
  const now = context.now();
  // One that has just ended still has its buffer.
  const yesterday = shifted(now, -DAY).getTime();
  return {
    now,
    origin,
    allInPricing: searchSettingsOf(world).allInPricing,
    viewer,
    usedPromos: promosUsedBy(world, viewer),
    openingPercentOf: (listing) => openingPercentOf(world, listing),
    isBoosted: (listing) => isBoosted(world, listing, now),
    isWithPartner: (listing) => programmeFor(listing, context) !== undefined,
    reviewsOf: byListing(world.reviews.filter(({ about }) => about === 'listing')),
    passesOf: byListing(world.passes.filter(({ state }) => state === 'ACTIVE')),
    bookingsOf: byListing(world.bookings.filter(({ end }) => end.getTime() > yesterday)),
  };
}
