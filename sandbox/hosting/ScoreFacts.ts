import { type Booking, BookingStatus } from '../data/Booking';
import { isLive, type Listing } from '../data/Listing';
import { userById } from '../data/lookups';
import { averageRating, reviewsOfListing } from '../data/ratings';
import { DAY, shifted } from '../data/time';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { isDaily, startingPrice } from '../pricing/rates';

/** What a score looks at beside the listing itself. */
export interface ScoreFacts {
  listing: Listing;
  host: User;
  /** How many requests the host has lately declined or left without an answer. */
  turnedDown: number;
  /** 0 without reviews. */
  rating: number;
  /** How many times what such a space usually costs nearby; 1 where there is none to compare. */
  priceLevel: number;
}

const REMEMBERED_DAYS = 90;
const LEAST_NEIGHBOURS = 3;

export function turnedDownWithin(world: World, listingId: number, days: number, now: Date): number {
  const since = shifted(now, -days * DAY);
  const isTurnedDown = ({ status }: Booking) =>
    status === BookingStatus.Declined || status === BookingStatus.Expired;
  return world.bookings.filter(
    (booking) => booking.listingId === listingId && isTurnedDown(booking) && booking.createdAt >= since,
  ).length;
}

function priceLevelOf(world: World, { id, type, address, pricing }: Listing): number {
  const prices = world.listings
    .filter(
      (other) =>
        other.id !== id &&
        other.type === type &&
        other.address.state === address.state &&
        isLive(other) &&
        isDaily(other.pricing) === isDaily(pricing),
    )
    .map((other) => startingPrice(other.pricing))
    .sort((a, b) => a - b);
  const usual = prices[Math.floor(prices.length / 2)];
  return usual && prices.length >= LEAST_NEIGHBOURS ? startingPrice(pricing) / usual : 1;
}

export const readScoreFacts = (world: World, listing: Listing, now: Date): ScoreFacts => ({
  listing,
  host: userById(world, listing.hostId),
  turnedDown: turnedDownWithin(world, listing.id, REMEMBERED_DAYS, now),
  rating: averageRating(reviewsOfListing(world, listing.id)),
  priceLevel: priceLevelOf(world, listing),
});
