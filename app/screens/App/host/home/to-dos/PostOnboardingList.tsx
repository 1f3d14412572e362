import { useEffect, useEffectEvent, useRef } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import {
  completeListingPostOnboardingStep,
  type PostOnboardingStep,
} from '@/domain/hosting/to-dos/toDoDocuments';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { usePostOnboardingSteps } from '@/domain/hosting/to-dos/usePostOnboardingSteps';
import { StepsCompleted } from './StepsCompleted';
import { StepsFailure } from './StepsFailure';
import { usePaymentsCheck } from './usePaymentsCheck';

/** The first steps of a listing, and the panel that closes them. */
export function PostOnboardingList({ listingId }: { listingId: string }) {
  const { steps, hasFailed, isOver, reload } = useListingSteps(listingId);
  const shown = steps?.filter(({ postOnboardingStep }) => postOnboardingStep.isDisplayed);
  const finalStep = shown?.every(({ isCompleted }) => isCompleted)
    ? steps?.find(({ isCompleted }) => !isCompleted)
    : undefined;
  const completeFinalStep = useFinalStep(finalStep);

  if (isOver) return null;
  if (hasFailed) return <StepsFailure onRetry={reload} />;
  if (finalStep) return <StepsCompleted step={finalStep} onLeave={completeFinalStep} />;
  return <StepsList isLoading={!shown} steps={shown} allStepsCompleted={false} />;
}

/** The first steps of the listing whose turn it is. Once nothing is left of them, the turn passes on. */
function useListingSteps(listingId: string) {
  const { steps, isMissing, hasFailed, reload } = usePostOnboardingSteps(listingId);
  useOnReturn(reload);

  const isDone = steps?.every(({ isCompleted }) => isCompleted) ?? false;
  useEffect(() => {
    const { listings, setListings, boardListing } = useToDoStore.getState();
    if (isDone) boardListing(listingId);
    if (isMissing) setListings(listings.filter(({ id }) => id !== listingId));
  }, [isDone, isMissing, listingId]);

  const hasOpenPayments = steps?.some(
    ({ isCompleted, postOnboardingStep }) => !isCompleted && postOnboardingStep.name === 'Payments',
  );
  usePaymentsCheck(hasOpenPayments ?? false, reload);

  return { steps, hasFailed, isOver: isDone || isMissing, reload };
}

/**
 * Completes the step that closes a listing's list, once: when asked to, or when the host leaves the list after having
 * seen it. Without a step, the list is not at its end yet.
 */
function useFinalStep(step: PostOnboardingStep | undefined) {
  const client = useApolloClient();
  const refreshUserStatus = useRefreshUserStatus();
  const isSent = useRef(false);

  async function complete() {
    if (!step || isSent.current) return;
    isSent.current = true;
    const { listingId, postOnboardingStep } = step;
    const { boardListing, unboardListing } = useToDoStore.getState();
    boardListing(listingId);

    const answer = await client
      .mutate({
        mutation: completeListingPostOnboardingStep,
        variables: { input: { listingId, postOnboardingStepName: postOnboardingStep.name } },
        context: ownErrors.context,
      })
      .catch((error: unknown) => ({ error }));
    if (readMutationAnswer(answer).done) void refreshUserStatus();
    else unboardListing(listingId);
  }

  const leave = useEffectEvent(complete);
  // A tab that the host has left stays mounted.
  const isSeen = useIsScreenFocused() && !!step;
  useEffect(() => {
    if (!isSeen) return;
    const hasSignedOut = watchSession();
    return () => {
      if (!hasSignedOut()) void leave();
    };
  }, [isSeen]);

  return complete;
}
