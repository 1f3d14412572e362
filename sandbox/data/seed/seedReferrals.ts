/*
 * Fills the demo guest's list of referrals with three invited guests and two invited hosts, each
 * at another stage. The guests are new people, two of whom get a visit at a pool that is dear
 * enough to count. The hosts are existing users whose bookings already show the wanted progress,
 * and only their joining date is rewritten. The friends and their visits are made first, then the
 * referrals are pushed in one go.
 */
import { priceBooking } from '../../pricing/priceBooking';
import { milestones } from '../../referrals/milestones';
import {
  countedBookings,
  goalOf,
  progressBy,
  type Referral,
  refer,
  referralsOf,
} from '../../referrals/Referral';
import { isFree } from '../availability';
import { type Booking, BookingStatus } from '../Booking';
import { isLive, type Listing } from '../Listing';
import { bookingsAround, demoUser, listingsOfHost } from '../lookups';
import { losAngeles } from '../tables/metros';
import { DAY, dayIn, HOUR, instantIn, shifted } from '../time';
import type { User } from '../User';
import type { World } from '../World';
import { addBooking } from './addBooking';
import { addPerson } from './addPerson';
import type { Dice } from './Dice';

const VISIT = { hour: 12, hours: 5 };

function addFriend(world: World, dice: Dice, daysAgo: number): User {
  const friend = addPerson(world, dice, losAngeles, 'guest');
  // The demo accounts have the numbers that would come next.
  const phone = friend.phone.replace('55501', '55502');
  return Object.assign(friend, { phone, createdAt: shifted(world.createdAt, -daysAgo * DAY) });
}

/** Free then, and dear enough for a visit to count. `bookings` are all that could be in the way. */
function suits(world: World, listing: Listing, start: Date, bookings: Booking[]): boolean {
  // Tries the stay for two adults, as if booked six days ahead. The price must exceed the
  // threshold by more than a fifth, so for a threshold of 100 it has to be above 120.
  const { id, type, hostId, timeZone, stealth, createdAt } = listing;
  const stay = { start, end: shifted(start, VISIT.hours * HOUR) };
  const bookedAt = shifted(start, -6 * DAY);
  const party = { adults: 2, children: 0, infants: 0, pets: 0 };
  return (
    type === 'pool' &&
    timeZone === losAngeles.timeZone &&
    isLive(listing) &&
    !stealth &&
    hostId !== demoUser(world, 'host').id &&
    createdAt < bookedAt &&
    isFree(
      listing,
      stay,
      bookings.filter(({ listingId }) => listingId === id),
      bookedAt,
    ) &&
    priceBooking(listing, { ...stay, party, bookedAt }).total > 1.2 * milestones.friendBooked.threshold
  );
}

function visit(world: World, dice: Dice, guest: User, daysAhead: number): void {
  // The day is counted in Los Angeles time, which fits the listing as well, because suits admits
  // only that time zone.
  const day = dayIn(losAngeles.timeZone, world.createdAt) + daysAhead;
  const start = instantIn(losAngeles.timeZone, day, VISIT.hour);
  const bookings = bookingsAround(world, start, 2);
  const listing = dice.pick(world.listings.filter((each) => suits(world, each, start, bookings)));
  const status = daysAhead < 0 ? 'Completed' : 'Confirmed';
  addBooking(world, dice, { listing, guest, status, reason: 'friends', day, ...VISIT });
}

/** One of the newer hosts, who joined shortly before their first listing. All of their guests have been there. */
function findHost(world: World, hasReachedGoal: boolean): Referral {
  for (const host of world.users) {
    if (!host.isHost || host.country !== 'US') continue;
    const opened = listingsOfHost(world, host.id).map(({ createdAt }) => createdAt.getTime());
    const joinedAt = new Date(Math.min(...opened) - 9 * DAY);
    // Without listings Math.min gives Infinity and the date is invalid, so the length has to be
    // checked before joinedAt means anything.
    if (opened.length === 0 || joinedAt < shifted(world.createdAt, -300 * DAY)) continue;
    const referral = refer(demoUser(world, 'guest'), host, 'HOST');
    const stays = countedBookings(world, referral);
    const share = progressBy(referral, stays) / goalOf(referral).threshold;
    // The two ranges do not overlap, and a share of 0.95 fits neither: it is too near the goal to
    // look halfway and has not reached it.
    const fits = hasReachedGoal ? share >= 1 : share > 0.3 && share < 0.9;
    // One stay that is still to come, or was called off, rules the host out.
    if (!fits || stays.some(({ status }) => status !== BookingStatus.Completed)) continue;
    // Written only to the host that is chosen; those passed over keep their date.
    host.createdAt = joinedAt;
    return referral;
  }
  throw new Error('No host can have been referred.');
}

/** Whom the demo guest has invited: one at each step. What was paid by now stands in no ledger. */
export function seedReferrals(world: World, dice: Dice): void {
  const guest = demoUser(world, 'guest');
  const paidAt = (daysAgo: number) => ({ paidAt: shifted(world.createdAt, -daysAgo * DAY) });
  const newcomer = Object.assign(addFriend(world, dice, 3), { avatarPath: null });
  const booked = addFriend(world, dice, 19);
  const settled = Object.assign(addFriend(world, dice, 96), { avatarPath: null });
  // So far ahead that the reward comes into nobody's way.
  visit(world, dice, booked, 47);
  // This friend joined 96 days ago and visited 80 days ago, so the reward paid 78 days ago comes
  // two days after the visit.
  visit(world, dice, settled, -80);

  referralsOf(world).push(
    refer(guest, newcomer, 'GUEST'),
    refer(guest, booked, 'GUEST'),
    { ...refer(guest, settled, 'GUEST'), ...paidAt(78) },
    findHost(world, false),
    { ...findHost(world, true), ...paidAt(30) },
  );
}
