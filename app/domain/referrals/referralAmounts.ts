import type { ReferalMilestoneApplyToTypes as Audience } from '@/core/enums/account';
import { GUEST_FRIEND_REFERRAL_BOOKING_MINIMUM_AMOUNT } from './referralConstants';
import { type ReferralMilestone, useReferralMilestonesStore } from './referralMilestonesStore';

type Role = 'Guest' | 'Host';
type Payee = ReferralMilestone['who_gets_paid'];
type Action = ReferralMilestone['action'];

/** The server's order decides between two that fit. */
function useMilestone(payee: Payee, action: Action, audience: Audience, isHost: boolean) {
  return useReferralMilestonesStore(({ referralMilestones }) => {
    const findMilestone = (among: Audience) =>
      referralMilestones.find(
        (milestone) =>
          milestone.is_active &&
          milestone.who_gets_paid === payee &&
          milestone.action === action &&
          (milestone.apply_to === among || milestone.apply_to === 'ALL'),
      );
    // A host gets what guests get, and on the same condition, where there is nothing for hosts.
    return findMilestone(audience) ?? (isHost ? findMilestone('GUEST') : undefined);
  });
}

/** What one side of a referral earns. None until the milestones are loaded, which this does not do. */
export function useReferralPayoutAmount(viewer: Role, invited: Role, payee: Payee) {
  const isForInvited = payee === 'REFERRED';
  const goal = invited === 'Host' ? 'host_earnings' : 'completed_guest_booking';
  const action = isForInvited ? 'signed_up' : goal;
  const audience = (isForInvited ? invited : viewer) === 'Guest' ? 'GUEST' : 'HOST';

  return useMilestone(payee, action, audience, viewer === 'Host')?.payout_amount;
}

/** What must be reached before a reward is paid, such as an invited host's earnings. */
export const useReferralThresholdAmount = (payee: Payee, action: Action, audience: Audience) =>
  useMilestone(payee, action, audience, audience === 'HOST')?.amount;

/** Referrals pay nothing until the user has booked. */
export const useReferralMilestonesLocked = () => useReferralMilestonesStore(({ locked }) => locked);

export const useReferralMilestonesLoaded = () =>
  useReferralMilestonesStore(({ milestonesLoaded }) => milestonesLoaded);

export const useReferralPayoutAmountsReady = useReferralMilestonesLoaded;

export const useGuestFriendReferralBookingMinimumAmount = () => GUEST_FRIEND_REFERRAL_BOOKING_MINIMUM_AMOUNT;
