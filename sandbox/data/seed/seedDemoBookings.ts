/*
 * Turns the rows of the demo booking tables into bookings with conversations. Rows between the
 * demo users and rows for the demo host find their listing by the garden key in their second slot;
 * the demo guest's other rows look for one through suits. Both paths end in addVisit, which counts
 * the row's day offset from today in the listing's own time zone.
 */
import { isLive, type Listing, type ListingType } from '../Listing';
import { demoUser } from '../lookups';
import {
  type Visit,
  visitsBetweenDemoUsers,
  visitsOfDemoGuest,
  visitsToDemoHost,
} from '../tables/demoBookings';
import { DAY, dayIn, hourIn } from '../time';
import type { User } from '../User';
import type { World } from '../World';
import { addBooking, welcomes } from './addBooking';
import { addTalk } from './addTalk';
import type { Dice } from './Dice';
import type { DemoGarden } from './seedDemoListings';

function addVisit(world: World, dice: Dice, guest: User, listing: Listing, visit: Visit<unknown>): void {
  const [planned, , daysAhead, usualHour, hours, reason, talk] = visit;
  const day = dayIn(listing.timeZone, world.createdAt) + daysAhead;
  const clock = hourIn(listing.timeZone, world.createdAt);
  const latest = listing.availability.closes - hours;
  // A visit today moves to at least an hour from now, yet still ends by closing time. With 2
  // hours, a usual start of 13 and closing at 22, it starts at 16 when the clock says 14.5. At
  // 22.5 it is held at 20, has ended by 22 and so counts as Completed.
  const hour = daysAhead === 0 ? Math.min(Math.max(usualHour, Math.ceil(clock) + 1), latest) : usualHour;
  const status = daysAhead === 0 && hour + hours <= clock ? 'Completed' : planned;
  addTalk(world, addBooking(world, dice, { listing, guest, status, day, hour, hours, reason }), talk);
}

/**
 * Requiring 22 as closing time for a visit today leaves addVisit room to move the start. Listings
 * with any booking are refused, whatever its status.
 */
function suits(world: World, listing: Listing, [, type, daysAhead, hour, hours, reason]: Visit<ListingType>) {
  const { days, minHours, closes } = listing.availability;
  return (
    listing.type === type &&
    isLive(listing) &&
    welcomes(listing, reason) &&
    days.length === 7 &&
    minHours <= hours &&
    closes >= (daysAhead === 0 ? 22 : hour + hours) &&
    listing.createdAt.getTime() < world.createdAt.getTime() - 140 * DAY &&
    !world.bookings.some(({ listingId }) => listingId === listing.id)
  );
}

/** Gives the demo guest and the demo host a booking in every status, each with its conversation. */
export function seedDemoBookings(
  world: World,
  dice: Dice,
  { garden, listings, guests }: { garden: DemoGarden; listings: Listing[]; guests: User[] },
): void {
  const demoGuest = demoUser(world, 'guest');
  const dealGuest = dice.deck(guests);
  for (const visit of visitsBetweenDemoUsers) addVisit(world, dice, demoGuest, garden[visit[1]], visit);
  for (const visit of visitsToDemoHost) addVisit(world, dice, dealGuest(), garden[visit[1]], visit);
  for (const visit of visitsOfDemoGuest) {
    addVisit(
      world,
      dice,
      demoGuest,
      dice.pick(listings.filter((listing) => suits(world, listing, visit))),
      visit,
    );
  }
}
