/*
 * Finds the stay to ask the user about and holds it back until the moment is right. The steps run
 * in order: the partnerships load, the server is asked, the screen comes to the front, the profile
 * is completed. A latch guards each step, so that a condition that lapses and returns doesn't
 * start it twice. Every run ends with the stay handed out or with `giveWay`, unless a later
 * request has made it late.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '@/components/sheet/useIsInFront';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { askServer } from '@/core/graphql/askServer';
import type {
  LatestBookingPendingReviewQuery,
  LatestBookingPendingReviewQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { privateListing } from '@/domain/listings/privateListing';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';

export type PendingStay = NonNullable<LatestBookingPendingReviewQuery['latestBookingPendingReview']>;

/**
 * The stay to ask the signed-in user about, as soon as the screen is in front and their profile complete. `giveWay`
 * comes where there is none, it can't be had, or they give up on the profile.
 */
export function usePendingReview(giveWay: () => void): PendingStay | undefined {
  const isInFront = useIsInFront();
  const { partnerships, loading } = useActivePartnerships();
  const client = useApolloClient();
  const request = useLatestRequest();
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.Review,
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.Review,
  });
  const [found, setFound] = useState<PendingStay>();
  const [isProfileComplete, setIsProfileComplete] = useState(false);

  // A listing without a type name counts as a partner's too. Otherwise id and name must both
  // match; the id is made a number first, so that "7" equals 7.
  const isAtPartner = ({ poolPrivate: { listingType } }: PendingStay) =>
    !listingType?.name ||
    partnerships.some(
      ({ listingTypeId, listingTypeName }) =>
        listingTypeId === Number(listingType.id) && listingTypeName === listingType.name,
    );

  // As an effect event it sees the latest partnerships and `giveWay` without the effect having to
  // depend on them.
  const find = useEffectEvent(async () => {
    const isLate = request.begin();
    const stay = (await askServer(client, getLatestBookingPendingReview, {}))?.latestBookingPendingReview;
    // Checked after the wait and before anything is set, so a late answer changes nothing.
    if (isLate()) return;
    if (stay && !isAtPartner(stay)) setFound(stay);
    else giveWay();
  });

  const completeProfile = useEffectEvent(async () => {
    const isLate = request.join();
    // Local to this run: the callback may come at once or after the user has signed in, and the
    // lines below have to tell which.
    let isComplete = false;
    onNeedsAuthOrCompletion(() => {
      isComplete = true;
      if (!isLate()) setIsProfileComplete(true);
    });
    if (isComplete) return;
    // Once signing in is over without the callback having run, the user has given up.
    await whereabouts.when(() => !whereabouts.isSigningIn());
    if (!isComplete && !isLate()) giveWay();
  });

  // A later reload of the partnerships sets `loading` again, but must not ask the server again.
  const knowsPartners = useLatch(!loading);
  useEffect(() => {
    if (knowsPartners) void find();
  }, [knowsPartners]);

  const isDue = useLatch(!!found && isInFront);
  useEffect(() => {
    if (isDue) void completeProfile();
  }, [isDue]);

  // Once handed out, the stay remains even when another screen covers this one.
  return useLatch(isProfileComplete && isInFront) ? found : undefined;
}

/** Whether it has ever held: what has begun is not begun again. */
function useLatch(holds: boolean) {
  const [hasHeld, setHasHeld] = useState(holds);
  // Setting state while rendering makes React render again at once, before any effect sees the old
  // value; `!hasHeld` keeps it from looping.
  if (holds && !hasHeld) setHasHeld(true);
  return hasHeld;
}

/** The user's last stay that waits for their review, as its guest or as its host. */
const getLatestBookingPendingReview: TypedDocumentNode<
  LatestBookingPendingReviewQuery,
  LatestBookingPendingReviewQueryVariables
> = gql`
  query latestBookingPendingReview {
    latestBookingPendingReview {
      id
      start_datetime_utc
      end_datetime_utc
      user: userPublic {
        id
        firstname
        img_url
        rating
      }
      poolPrivate { ...PrivateListing }
      guest_pass_id
      guestPassName
    }
  }
  ${privateListing}
`;
