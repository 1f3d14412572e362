import type { ReferalMilestoneApplyToTypes } from '@/core/enums/account';
import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

export type ReferralMilestone = {
  id: string | number;
  title: string;
  action: 'signed_up' | 'completed_guest_booking' | 'host_earnings';
  /** The threshold of the action, such as what the invited host must earn. */
  amount: number;
  who_gets_paid: 'REFERRER' | 'REFERRED';
  payout_amount: number;
  payout_type: string;
  is_active: boolean;
  apply_to: ReferalMilestoneApplyToTypes | 'ALL';
};

type ReferralMilestonesState = {
  /** The programme opens with the user's own first booking. */
  locked: boolean;
  milestonesLoaded: boolean;
  referralMilestones: ReferralMilestone[];
  setReferralMilestones(reply: { locked: boolean; milestones: ReferralMilestone[] }): void;
  reset(): void;
};

const defaults = { locked: true, milestonesLoaded: false, referralMilestones: [] };

export const useReferralMilestonesStore = createUserStore<ReferralMilestonesState>((set) => ({
  ...defaults,
  setReferralMilestones: ({ locked, milestones }) =>
    set({ locked, referralMilestones: milestones, milestonesLoaded: true }),
  reset: () => set(defaults),
}));

export const referralMilestonesStore = useReferralMilestonesStore;

void persistVersioned(referralMilestonesStore, {
  key: 'referral-milestones-store',
  revive: (stored) => (stored.referralMilestones?.length ? { ...stored, milestonesLoaded: true } : stored),
});
