import { changeCredits } from '../booking/ledger';
import { areaState } from '../data/areaState';
import { type Booking, BookingStatus, isPaid, paidFor } from '../data/Booking';
import { type Cents, countries } from '../data/countries';
import { bookingsOfGuest, bookingsOfHost } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { keptByHost } from '../pricing/countedServices';
import { milestones, payoutForHost } from './milestones';

/** Somebody who joined by another's link. */
export interface Referral {
  referrerId: number;
  userId: number;
  invitedTo: 'GUEST' | 'HOST';
  /** What the one who invited them was promised. */
  payout: Cents;
  paidAt: Date | null;
}

export const referralsOf = areaState((): Referral[] => []);

/** Promises what such an invitation pays today. */
export const refer = (referrer: User, newcomer: User, invitedTo: Referral['invitedTo']): Referral => ({
  referrerId: referrer.id,
  userId: newcomer.id,
  invitedTo,
  payout: invitedTo === 'HOST' ? payoutForHost(referrer) : milestones.friendBooked.payout,
  paidAt: null,
});

export const payReward = (world: World, user: User, amount: Cents, at: Date): void =>
  changeCredits(world, user, {
    purpose: 'referral',
    amount,
    currency: countries[user.country].currency,
    bookingId: null,
    at,
  });

/** An erased account has no token. */
export const isErased = ({ referralToken }: User): boolean => !referralToken;

export const goalOf = ({ invitedTo }: Referral) =>
  invitedTo === 'HOST' ? milestones.hostEarned : milestones.friendBooked;

/** Whoever has not booked yet earns nothing by inviting others. */
export const hasBooked = (world: World, userId: number) => bookingsOfGuest(world, userId).some(isPaid);

const costOf = ({ price }: Booking): Cents => paidFor(price);

/** A friend's bookings that are large enough, or those that a host has had. */
export function countedBookings(world: World, referral: Referral): Booking[] {
  const { userId, invitedTo } = referral;
  const bookings =
    invitedTo === 'HOST'
      ? bookingsOfHost(world, userId)
      : bookingsOfGuest(world, userId).filter((booking) => costOf(booking) > goalOf(referral).threshold);
  return bookings.filter((booking) => isPaid(booking) && !booking.refund);
}

/** How far these bookings bring somebody towards their goal, once they are completed. */
export function progressBy({ invitedTo }: Referral, bookings: Booking[]): Cents {
  const stays = bookings.filter(({ status }) => status === BookingStatus.Completed);
  return invitedTo === 'HOST'
    ? stays.reduce((sum, stay) => sum + keptByHost(stay), 0)
    : Math.max(0, ...stays.map(costOf));
}
