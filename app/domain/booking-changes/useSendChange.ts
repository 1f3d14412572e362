import { useRef } from 'react';
import type { EditBookingInput } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import type { EditBookingAnswer, StatusSheetContent } from './EditBookingValue';
import { sendEditBookingRequest } from './editBookingDocuments';
import { refetchBookings } from './refetchBookings';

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
  const isSending = useRef(false);

  async function send(data: EditBookingInput): Promise<EditBookingAnswer | undefined> {
    if (isSending.current) return undefined;
    isSending.current = true;
    const outcome = await run({ variables: { data } });
    isSending.current = false;

    const answer = outcome.data?.editBooking;
    if (outcome.error || !answer) {
      Logger.ddReport(outcome.error ?? 'A change of a booking got no answer');
      showStatus(UNANSWERED);
      // It may have gone through all the same.
      void refetchBookings(client);
      return undefined;
    }
    const { done, message } = readMutationAnswer(outcome);
    if (done) {
      void refetchBookings(client);
      return answer;
    }
    Logger.ddReport({ name: 'editBooking', message });
    showStatus({ ...UNANSWERED, title: 'Request failed', description: message || TRY_AGAIN });
    return undefined;
  }

  return { send, isSending: loading };
}
