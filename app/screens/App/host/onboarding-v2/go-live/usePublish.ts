/*
 * Gives a screen one function that saves the discount and then completes the step, with a flag for
 * the time both take. The order matters, as the discount request is awaited before the completion
 * is sent.
 */
import { useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import type { GetAllSetDetailsQuery } from '@/core/graphql/generated';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackSubmission } from '@/domain/hosting/tracking/trackSubmission';
import { tellObstacle } from '@/domain/listing-onboarding/tellObstacle';
import { useScreenCompletion } from '@/domain/listing-onboarding/useScreenCompletion';
import { setPoolsDiscountFirstBooking } from '@/domain/listing-promotions/setPoolsDiscountFirstBooking';

type Listing = GetAllSetDetailsQuery['poolPublic'];

/** Puts the listing online, with the offer for its first guests or without. */
export function usePublish(listing: Listing | undefined, hasOpeningOffer: boolean) {
  const { completeScreen, loading } = useScreenCompletion({ onRefusal: tellObstacle });
  const [saveOffer] = useRepeatableMutation(setPoolsDiscountFirstBooking);
  // Lasts over renders and failed attempts, so repeated presses track one submission.
  const hasTracked = useRef(false);

  const [publish, isSavingOffer] = useSubmit(async (isInFront) => {
    const { listingId } = onboardingStore.getState();
    if (!listingId) return;
    if (!hasTracked.current) trackSubmission(listing);
    hasTracked.current = true;

    // Also when it is off: an attempt before may have switched it on.
    const data = { discount: hasOpeningOffer, pool_id: Number(listingId) };
    const answer = await saveOffer({ variables: { data } });
    // Checked after the wait: a host who has left by then sees no message, and the completion
    // isn't sent.
    if (!isInFront()) return;
    const wish = hasOpeningOffer ? 'set' : 'switched off';
    tellRefusal(answer, { words: `The grand opening discount could not be ${wish}.` });
    completeScreen({ input: { listingId, onboardingScreenName: 'V2_ReadyToGoLive' } });
  });

  // The submit doesn't wait for completeScreen, so `loading` has to cover the completion after
  // isSavingOffer has ended.
  return { publish, saving: isSavingOffer || loading };
}
