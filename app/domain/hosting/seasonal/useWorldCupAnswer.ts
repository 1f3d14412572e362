/*
 * Holds the ticks of the questions and saves the host's yes or no as a keyed value for the
 * listing. `answer` notes the choice and submits it; the submit then either calls `onSaved` or
 * sets `failure`. An answer that arrives late still refreshes queries or is logged, but the screen
 * hears nothing of it.
 */
import { useRef } from 'react';
import { useSubmit } from '@/components';
import { useOpeningState } from '@/components/modal/useOpeningState';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { getManageListing, setIdempotencyKeyMutation } from '@/domain/hosting/manage/manageListingDocuments';

const KEY = 'world_cup.opt_in';

type Options = {
  listingId?: number;
  /** An answer that comes after the question was closed is not reported. */
  isOpen: boolean;
  onSaved(optIn: boolean): void;
};

/** What a host ticks, and whether their listing joins the collection. */
export function useWorldCupAnswer({ listingId, isOpen, onSaved }: Options) {
  const client = useApolloClient();
  const [setIdempotencyKey] = useMutation(setIdempotencyKeyMutation, ownErrors);
  const request = useLatestRequest(isOpen ? 'open' : 'closed');
  const [failure, setFailure] = useOpeningState<{ reason?: string } | undefined>(isOpen, () => undefined);
  const [ticked, setTicked] = useOpeningState<readonly string[]>(isOpen, () => []);
  // A ref, because `answer` submits right after setting it, and state would still hold the former
  // choice at that point.
  const optIn = useRef(false);

  const [submit, isSaving] = useSubmit(async () => {
    // Both watches start before the await, so that they can tell what changed while the request
    // was on its way.
    const isLate = request.begin();
    const hasSignedOut = watchSession();
    // Copied, so that the value sent, logged and passed to `onSaved` is the same one.
    const wanted = optIn.current;
    setFailure(undefined);
    const answer = await setIdempotencyKey({ variables: { key: KEY, listingId, value: `${wanted}` } });
    // Signing out cancels the request, which is no failure.
    if (hasSignedOut()) return;

    if (readMutationAnswer(answer).done) {
      // The card that has led here may have gone.
      void refetchOpenQueries(client, [getManageListing]);
      // The refetch above runs even for a late answer, since the server has saved it by then.
      if (!isLate()) onSaved(wanted);
      return;
    }

    // A reply without success may carry no error, and the log needs a message and a stack.
    const error = answer.error ?? new Error('Mutation returned unsuccessful result');
    Logger.ddReport({
      name: 'World Cup opt-in save failed',
      message: error.message,
      stacktrace: error.stack,
      listingId,
      optIn: wanted,
      key: KEY,
    });
    if (!isLate()) setFailure({ reason: isServerRefusal(error) ? getErrorMessage(error) : undefined });
  });

  return {
    isSaving,
    /** With the server's reason, if it gave one. */
    failure,
    ticked,
    flip(id: string) {
      // With ['a'] ticked, flipping 'a' gives [] and flipping 'b' gives ['a', 'b']. The array is
      // replaced, not changed in place.
      setTicked(ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id]);
      setFailure(undefined);
    },
    answer(joins: boolean) {
      optIn.current = joins;
      submit();
    },
  };
}
