import type { ReferralResult } from './getReferralsQuery';
import { nameOfInvited } from './nameOfInvited';
import type { Referral } from './referralSteps';

/** As an entry of the history. An invited host's bookings count once they have earned the reward. */
export function toHistory({ referralUser, booked_at, transaction, milestone }: ReferralResult): Referral {
  const isHost = milestone?.host_or_guest_milestone === 'HOST';
  const hasBooked = isHost ? !!transaction : !!booked_at;
  const paidStep = isHost ? 'new_verified_host_referral' : 'first_pool_booked';
  return {
    firstname: referralUser?.firstname || nameOfInvited({ referralUser }),
    email: referralUser?.email ?? '',
    action: hasBooked ? paidStep : 'signed_up',
    // A reward on its way may never come, and this list has no word for it.
    amount: transaction?.paid_at ? transaction.payout_amount : undefined,
  };
}
