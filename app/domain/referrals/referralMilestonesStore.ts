/*
 * Keeps the user's referral milestones and the programme's lock in a persisted store. A server
 * reply replaces the whole list and marks it as loaded in one step.
 */
import type { GetReferralMilestonesQuery } from '@/core/graphql/generated';
import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

/** `amount` is the threshold of the action, such as what the invited host must earn. */
export type ReferralMilestone = NonNullable<
  GetReferralMilestonesQuery['referralMilestones']
>['milestones'][number];

type ReferralMilestonesState = {
  /** The programme opens with the user's own first booking. */
  locked: boolean;
  /**
   * Tells an empty list that the server sent from one that has not arrived yet.
   */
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
  // A stored list with entries counts as loaded whatever its flag said, so it can be shown before
  // the next reply. An empty or absent list is passed on unchanged.
  revive: (stored) => (stored.referralMilestones?.length ? { ...stored, milestonesLoaded: true } : stored),
});
