import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { askServer } from '@/core/graphql/askServer';
import type { LatestBookingPendingReviewQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useUserStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { getLatestBookingPendingReview } from './getLatestBookingPendingReview';

export type PendingStay = NonNullable<LatestBookingPendingReviewQuery['latestBookingPendingReview']>;

/**
 * The stay to ask about, as soon as its screen is in front and the profile complete. `giveWay` comes where there is
 * none, it can't be had, or the guest gives up on their profile; never while nobody is signed in.
 */
export function usePendingReview(giveWay: () => void): PendingStay | undefined {
  const userId = useUserStore(({ user }) => user?.id);
  const isInFront = useIsScreenFocused();
  const { partnerships, loading } = useActivePartnerships();
  const client = useApolloClient();
  const request = useLatestRequest(userId);
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.Review,
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.Review,
  });
  const [found, setFound] = useState<PendingStay>();
  const [mayShow, setMayShow] = useState(false);
  const [hasCome, setHasCome] = useState(false);
  if (mayShow && isInFront && !hasCome) setHasCome(true);
  const isAtPartner = ({ poolPrivate: { listingType } }: PendingStay) =>
    !listingType?.name ||
    partnerships.some(
      ({ listingTypeId, listingTypeName }) =>
        listingTypeId === Number(listingType.id) && listingTypeName === listingType.name,
    );

  const find = useEffectEvent(async () => {
    const isLate = request.begin();
    const stay = (await askServer(client, getLatestBookingPendingReview, {}))?.latestBookingPendingReview;
    if (isLate()) return;
    if (stay && !isAtPartner(stay)) setFound(stay);
    else giveWay();
  });
  useEffect(() => {
    if (userId && !loading) void find();
  }, [userId, loading]);

  const completeProfile = useEffectEvent(async () => {
    const isLate = request.join();
    let isComplete = false;
    onNeedsAuthOrCompletion(() => {
      isComplete = true;
      if (!isLate()) setMayShow(true);
    });
    if (isComplete) return;
    await whereabouts.when(() => !whereabouts.isSigningIn());
    if (!isComplete && !isLate()) giveWay();
  });
  const isDue = !!found && isInFront;
  const wasAsked = useRef(false);
  useEffect(() => {
    if (!isDue || wasAsked.current) return;
    wasAsked.current = true;
    void completeProfile();
  }, [isDue]);

  return hasCome ? found : undefined;
}
