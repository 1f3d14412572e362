/*
 * Loads the referral milestones of the signed-in user into a shared store, and clears that store
 * when the user changes. Two effects do this: one resets, the next asks the server, and an answer
 * is written only if its user is still signed in. Without an answer, amounts already in the store
 * stay; with none there, the store is marked locked and empty.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { isDeepEqual } from '@/core/isDeepEqual';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { getReferralMilestones } from './getReferralMilestones';
import { type ReferralMilestone, referralMilestonesStore } from './referralMilestonesStore';

/** Keeps what referrals pay up to date, for as long as a screen that names it is in use. */
export function useRefreshReferralMilestone(enabled: boolean, active = true) {
  const userId = useUserStore(({ user }) => user?.id);
  const [load] = useLazyQuery(getReferralMilestones, {
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });

  // An effect event sees the latest `load` without being a dependency, so a new `load` function
  // starts no extra request.
  const refresh = useEffectEvent(async (askedFor: string) => {
    const { data } = await load();
    if (userStore.getState().user?.id !== askedFor) return;
    if (data?.referralMilestones) keep(data.referralMilestones);
    else if (!preserveCachedReferralMilestones()) markReferralMilestonesUnavailable();
  });

  const lastUserId = useRef(userId);
  // Must stay above the loading effect, since effects run in order and the old amounts have to go
  // before the new request. A first sign-in, from no id to one, resets nothing; signing out does.
  useEffect(() => {
    if (lastUserId.current && lastUserId.current !== userId) referralMilestonesStore.getState().reset();
    lastUserId.current = userId;
  }, [userId]);

  const isAsking = enabled && active;
  useEffect(() => {
    if (userId && isAsking) void refresh(userId);
  }, [userId, isAsking]);
}

type Answer = { locked: boolean; milestones: ReferralMilestone[] };

function keep({ locked, milestones }: Answer) {
  const store = referralMilestonesStore.getState();
  const isKnown =
    store.milestonesLoaded && store.locked === locked && isDeepEqual(store.referralMilestones, milestones);
  if (!isKnown) store.setReferralMilestones({ locked, milestones });
}

/** The last known amounts are better than none. */
function preserveCachedReferralMilestones() {
  const { locked, referralMilestones: milestones } = referralMilestonesStore.getState();
  if (milestones.length === 0) return false;
  keep({ locked, milestones });
  return true;
}

const markReferralMilestonesUnavailable = () => keep({ locked: true, milestones: [] });
