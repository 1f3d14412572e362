/*
 * Sends an edit of a booking and sorts what comes back: an answer that is done is returned, and
 * anything else ends in a status for the guest. Where no answer came and the server did not
 * refuse, `findLostAnswer` is asked first, and an object from it is returned like an ordinary
 * answer.
 */
import { useRef } from 'react';
import type { EditBookingInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import type { EditBookingAnswer, StatusSheetContent } from './EditBookingValue';
import { sendEditBookingRequest } from './editBookingDocuments';
import { findLostAnswer } from './findLostAnswer';

const TRY_AGAIN = "Something isn't right. Please try again.";

const UNANSWERED: StatusSheetContent = {
  title: 'There was an error',
  description: TRY_AGAIN,
  ctaText: 'Okay',
  statusType: 'error',
};

/** A bank may take its time. */
const OPTIONS = { ...ownErrors, context: { ...ownErrors.context, timeoutMs: 60_000 } };

/** Sends a change, one at a time. What the server refuses, or never answers, is shown and gives no answer. */
export function useSendChange(showStatus: (content: StatusSheetContent) => void) {
  const client = useApolloClient();
  const [run, { loading }] = useMutation(sendEditBookingRequest, OPTIONS);
  // A ref, since `loading` changes only with a render and a second press could come before it. It
  // also stays set while a lost answer is looked for.
  const isSending = useRef(false);

  async function send(data: EditBookingInput): Promise<EditBookingAnswer | undefined> {
    if (isSending.current) return undefined;
    isSending.current = true;
    const outcome = await run({ variables: { data } });
    const answer = outcome.data?.editBooking;
    if (outcome.error || !answer) {
      Logger.ddReport(outcome.error ?? 'A change of a booking got no answer');
      // A refusal settles that nothing was changed, so only other failures, such as a timeout, are
      // worth a search.
      const found = isServerRefusal(outcome.error) ? 'unchanged' : await findLostAnswer(client, data);
      isSending.current = false;
      void refetchBookings(client);
      if (typeof found === 'object') return found;
      showStatus(UNANSWERED);
      return undefined;
    }
    isSending.current = false;
    const { done, message } = readMutationAnswer(outcome);
    if (done) {
      void refetchBookings(client);
      return answer;
    }
    Logger.ddReport({ name: 'editBooking', message });
    // With `||`, an empty message falls back on `TRY_AGAIN` too.
    showStatus({ ...UNANSWERED, title: 'Request failed', description: message || TRY_AGAIN });
    return undefined;
  }

  return { send, isSending: loading };
}
