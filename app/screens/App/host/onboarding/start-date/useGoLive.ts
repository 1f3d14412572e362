/*
 * Gives the start-date step its last action: it saves a start date where one is needed and then
 * completes the onboarding screen. Going live today skips the save unless the server has, or may
 * have, a later day. Two refs carry over from one attempt to the next without a render: whether a
 * later day may be stored, and whether the submission has been tracked.
 */
import { useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import type { GetListingTimeZoneQuery } from '@/core/graphql/generated';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackSubmission } from '@/domain/hosting/tracking/trackSubmission';
import { setStartDate } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { tellObstacle } from '@/domain/listing-onboarding/tellObstacle';
import { useScreenCompletion } from '@/domain/listing-onboarding/useScreenCompletion';
import { startOfDayIn } from './startOfDayIn';

type Options = {
  listing: GetListingTimeZoneQuery['myPool'] | undefined;
  /** "yyyy-MM-dd". */
  today: string;
  /** The same, or empty: what the server had when the step opened. */
  storedDay: string;
};

/** Puts the listing online on a day, which may be today. */
export function useGoLive({ listing, today, storedDay }: Options) {
  const { completeScreen, loading } = useScreenCompletion({ onRefusal: tellObstacle });
  const [send] = useRepeatableMutation(setStartDate);
  // Not the answer's word for it: one that got lost may have been a yes.
  const mayBePostponed = useRef<boolean>(undefined);
  const hasTracked = useRef(false);

  // Resolves to true only if the day was accepted. A sign-out meanwhile ends it without a message,
  // while a refusal is told to the host and logged.
  async function saveDay(listingId: string, day: string) {
    const startDate = startOfDayIn(listing?.time_zone, day);
    // Started before the request, so that a sign-out during it is noticed.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { input: { listingId, startDate } } });
    if (hasSignedOut()) return false;
    if (!tellRefusal(answer, { words: 'Error saving start date, please try again' })) return true;
    Logger.ddReport({
      name: 'Onboarding start date',
      message: 'There was an issue saving the listing start date',
      stacktrace: toLogJson(answer.error ?? answer.data),
    });
    return false;
  }

  const [goLive, isSaving] = useSubmit(async (isInFront, day: string) => {
    if (!listing) return;
    hideToast();
    if (!hasTracked.current) trackSubmission(listing);
    hasTracked.current = true;

    // Days in this form sort as text in calendar order: "2024-07-10" > "2024-07-09".
    const isLater = day > today;
    // A later day that was saved before would still hold.
    if (isLater || (mayBePostponed.current ?? storedDay > today)) {
      // Set before sending, so that after a lost answer even a try for today saves again. Only an
      // accepted save settles it: true for a later day, false for today.
      mayBePostponed.current = true;
      if (!(await saveDay(listing.id, day))) return;
      mayBePostponed.current = isLater;
    }
    // The date stays saved if the host has moved elsewhere, but the screen isn't completed then.
    if (isInFront())
      completeScreen({
        input: { listingId: listing.id, onboardingScreenName: OnboardingScreenName.StartDate },
      });
  });

  return { goLive, saving: isSaving || loading };
}
