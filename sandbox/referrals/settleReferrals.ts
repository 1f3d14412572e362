import { refundableUntil } from '../booking/refundStay';
import { endOfStay } from '../data/Booking';
import { userById } from '../data/lookups';
import type { World } from '../data/World';
import { countedBookings, goalOf, hasBooked, isErased, payReward, progressBy, referralsOf } from './Referral';

/**
 * Pays whoever invited somebody who has reached their goal. It waits until the stays can't be refunded any more, so
 * that nothing is ever taken back, and until the one who is paid has booked themselves.
 */
export function settleReferrals(world: World, now: Date): void {
  for (const referral of referralsOf(world)) {
    const referrer = userById(world, referral.referrerId);
    if (referral.paidAt || isErased(referrer) || !hasBooked(world, referrer.id)) continue;
    const lasting = countedBookings(world, referral).filter(
      (booking) => refundableUntil(booking, endOfStay(booking)) <= now,
    );
    if (progressBy(referral, lasting) < goalOf(referral).threshold) continue;
    referral.paidAt = now;
    payReward(world, referrer, referral.payout, now);
  }
}
