/*
 * Gives back a function that completes the given step on the server, and calls the same function
 * when the component unmounts. The listing is boarded in the to-do store before the request goes
 * out; success refreshes the user's status, and failure takes the boarding back.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import {
  completeListingPostOnboardingStep,
  type PostOnboardingStep,
} from '@/domain/hosting/to-dos/toDoDocuments';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';

/**
 * Completes the step that closes a listing's list, once: when asked to, or when the host leaves the list. Without a
 * step, the list is not at its end yet.
 */
export function useFinalStep(step: PostOnboardingStep | undefined) {
  const client = useApolloClient();
  const refreshUserStatus = useRefreshUserStatus();
  // Never reset, so a press followed by an unmount sends one mutation, and a failed one is not
  // sent again by this mount.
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

  // Lets the cleanup below, which is set up only at mount, use the step of the latest render.
  const leave = useEffectEvent(complete);
  useEffect(() => {
    const hasSignedOut = watchSession();
    return () => {
      if (!hasSignedOut()) void leave();
    };
  }, []);

  return complete;
}
