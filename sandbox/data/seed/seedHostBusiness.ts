/*
 * Gives the demo host's listings a long record of stays, and the pool its promo codes, waiting
 * carts and places on favourite lists. The stays are added first, because the carts and lists go
 * only to guests who have no booking at the pool.
 */
import { cartsOf } from '../../booking/carts';
import { favoriteListsOf, newList } from '../../favorites/favoriteLists';
import { addCode } from '../../marketing/promoCodes';
import type { PromoCode } from '../Listing';
import { bookedDaysOf } from '../lookups';
import { DAY, dayEndIn, dayIn, HOUR, shifted } from '../time';
import type { User } from '../User';
import { nextId, type World } from '../World';
import { addBooking } from './addBooking';
import type { Dice } from './Dice';
import type { DemoGarden } from './seedDemoListings';

/**
 * 97 weeks are 679 days, which stays within the 700 days that the demo listings are old unless
 * their own values say otherwise.
 */
const WEEKS = 97;
/** How often somebody comes, in percent of the weeks of each month from January on. */
const SEASONS: Record<keyof DemoGarden, number[]> = {
  pool: [10, 10, 20, 35, 55, 75, 90, 90, 60, 35, 15, 10],
  court: [15, 15, 25, 30, 30, 25, 20, 20, 30, 30, 20, 15],
  hotTub: [50, 45, 35, 20, 10, 5, 5, 5, 10, 25, 40, 50],
  lawn: [0, 0, 0, 5, 10, 15, 10, 10, 10, 5, 0, 0],
};

/** Stays of almost two years that nobody has reviewed, so that the host's charts have their seasons. */
function seedStaysThrough(world: World, dice: Dice, garden: DemoGarden, guests: User[]): void {
  for (const key of Object.keys(SEASONS) as (keyof DemoGarden)[]) {
    const listing = garden[key];
    const today = dayIn(listing.timeZone, world.createdAt);
    const taken = bookedDaysOf(world, listing);
    // Runs from the oldest week to the third before today, so the latest stay lies at least 15
    // days back. Each week covers its own seven days, which is why two stays added here cannot
    // meet and taken needs no update.
    for (let week = WEEKS; week > 2; week--) {
      const day = today - 7 * week + dice.between(0, 6);
      // Day numbers count from the Unix epoch, so multiplying by DAY gives a UTC midnight whose
      // month, from 0 for January, indexes the season. A pool week in June has a chance of 0.75.
      const month = new Date(day * DAY).getUTCMonth();
      const guest = dice.pick(guests);
      if (!dice.chance((SEASONS[key][month] ?? 0) / 100) || taken.has(day)) continue;
      const [hour, hours] = [dice.between(10, 17), dice.between(2, 3)];
      addBooking(world, dice, { listing, guest, status: 'Completed', day, hour, hours, reason: 'friends' });
    }
  }
}

/**
 * The days count from now to the last day of redemption, negative once that has passed. They are
 * split off before addCode, which gets a redeemBy instead.
 */
type Terms = Omit<PromoCode, 'id' | 'redeemBy'> & { days: number };

/** The oldest first. */
const codes: Terms[] = [
  { code: 'H-SPRING10', percentOff: 10, days: -40, maxRedemptions: 50, timesRedeemed: 17 },
  { code: 'H-FIRST20', percentOff: 20, days: 25, maxRedemptions: 20, timesRedeemed: 20 },
  { code: 'H-NEIGHBORS', percentOff: 25, days: 60, maxRedemptions: 20, timesRedeemed: 3, usesPerGuest: 3 },
  { code: 'H-SUNNY15', percentOff: 15, days: 40, maxRedemptions: 100, timesRedeemed: 12 },
];

/** What the demo host has done for the pool, and whom it has made curious. Nothing of it is on offer to all guests. */
export function seedHostBusiness(world: World, dice: Dice, garden: DemoGarden, guests: User[]): void {
  seedStaysThrough(world, dice, garden, guests);
  const { pool } = garden;
  for (const { days, ...terms } of codes)
    addCode(world, pool, {
      ...terms,
      redeemBy: dayEndIn(pool.timeZone, shifted(world.createdAt, days * DAY)),
    });

  // A booking in any status, even one called off, takes a guest out of this list.
  const strangers = guests.filter(
    ({ id }) => !world.bookings.some(({ listingId, guestId }) => listingId === pool.id && guestId === id),
  );
  // The carts were begun 2, 7, 12 and 17 days ago, each 3 hours earlier still. The next seven
  // strangers get the lists, so nobody has both; with fewer strangers the slices just shrink.
  for (const [index, { id: guestId }] of strangers.slice(0, 4).entries()) {
    const startedAt = shifted(world.createdAt, -(index * 5 + 2) * DAY - 3 * HOUR);
    cartsOf(world).push({ id: nextId(world, 'cart'), guestId, listingId: pool.id, startedAt });
  }
  for (const { id: ownerId } of strangers.slice(4, 11))
    favoriteListsOf(world).push(
      newList(world, { name: 'Summer', ownerId, collaboratorIds: [], listingIds: [pool.id] }),
    );
}
