/*
 * Sends the boost mutation, tells the host how it went in a toast, and then has the boost query
 * asked again.
 */
import { useSubmit } from '@/components/form/useSubmit';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal, tellUndone } from '@/core/toast/tellRefusal';
import { boostMutation, searchBoostQuery } from './boostDocuments';

const FAILED = 'Error using boost';

/** Begins the boost of a listing, which has but one. */
export function useBoostListing(listingId: number) {
  const client = useApolloClient();
  const [send] = useMutation(boostMutation, ownErrors);

  return useSubmit(async () => {
    // Taken before sending, so that an answer arriving after the host has signed out is dropped
    // without a toast or refetch.
    const hasSignedOut = watchSession();
    const { data, error } = await send({ variables: { listingId } });
    if (hasSignedOut()) return;

    // There may be an answer with success, one without, or none at all, in which case the error is
    // told. An empty status gives way to the fixed words.
    const answer = data?.useSearchBoost;
    if (answer?.success)
      showToast({ type: ToastTypes.SUCCESS, text1: answer.status || 'Boost used successfully' });
    else if (answer) tellUndone({ done: false, message: answer.status || FAILED });
    else tellRefusal({ error }, { words: FAILED });
    // Also after a refusal: the card has shown what no longer holds.
    await client.refetchQueries({ include: [searchBoostQuery] }).catch(() => {});
  });
}
