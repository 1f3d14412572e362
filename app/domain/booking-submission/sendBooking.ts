import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookPoolMutation } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { whereabouts } from '@/core/navigation/whereabouts';
import { searchStore } from '@/core/stores/searchStore';
import { paymentContext } from '@/domain/payments/paymentContext';
import { bookPool } from './bookPool';
import { buildBookPoolInput } from './buildBookPoolInput';
import { type Finding, lostSubmission, settleLostAnswer } from './lostAnswer';
import type { Submission } from './Submission';

export type BookPoolRecord = BookPoolMutation['bookPool'];

type SentBooking =
  | { outcome: 'answered'; record: BookPoolRecord }
  /** The answer got lost, and this booking was found to stand. It may be that of an earlier press. */
  | { outcome: 'found'; submission: Submission; booking: Extract<Finding, { outcome: 'booked' }>['booking'] }
  | { outcome: 'failed'; message: string }
  /** There is nothing more to say. */
  | { outcome: 'stopped' };

type Options = {
  /** The last word before the booking goes out. It says itself why it may not. */
  mayGoOut(): Promise<boolean>;
  invitation: string;
};

const NOT_BOOKED = 'Your booking did not go through, and nothing was charged. Please try again.';
const UNKNOWN =
  'We lost the connection and cannot tell yet whether you are booked. Try again in a moment: we look first, so you never pay twice.';

/** Only a guest who comes from the search has looked for a place. */
const searchAddress = () =>
  (whereabouts.tab() === 'ExploreTab' && searchStore.getState().cachedLocation?.address) || '';

/** Sends a booking, once. Whatever happens to the answer, it finds out what became of the booking. Never rejects. */
export async function sendBooking(
  client: GraphQLClient,
  submission: Submission,
  { mayGoOut, invitation }: Options,
): Promise<SentBooking> {
  const hasSignedOut = watchSession();
  const { submission: lost } = lostSubmission.getState();
  if (lost) {
    const finding = await settleLostAnswer(client, lost);
    if (hasSignedOut()) return { outcome: 'stopped' };
    if (finding.outcome === 'unknown') return { outcome: 'failed', message: UNKNOWN };
    lostSubmission.setState({ submission: undefined });
    if (finding.outcome === 'booked') return { ...finding, outcome: 'found', submission: lost };
  }

  if (!(await mayGoOut()) || hasSignedOut()) return { outcome: 'stopped' };
  const answer = await client
    .mutate({
      mutation: bookPool,
      variables: { data: buildBookPoolInput(submission, searchAddress()) },
      // A detail of the answer that failed does not undo the booking.
      errorPolicy: 'all',
      context: {
        ...paymentContext,
        headers: { 'X-STATSIG': JSON.stringify({ booking_invites_exp: invitation }) },
      },
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  if (hasSignedOut()) return { outcome: 'stopped' };
  if (answer.data?.bookPool) return { outcome: 'answered', record: answer.data.bookPool };

  // The server may still be at work on it, so the next press looks again.
  lostSubmission.setState({ submission });
  const finding = await settleLostAnswer(client, submission);
  if (hasSignedOut()) return { outcome: 'stopped' };
  if (finding.outcome === 'booked') {
    lostSubmission.setState({ submission: undefined });
    return { ...finding, outcome: 'found', submission };
  }
  if (isServerRefusal(answer.error)) return { outcome: 'failed', message: getErrorMessage(answer.error) };
  const isUnknown =
    finding.outcome === 'unknown' || (finding.outcome === 'free' && mayStillHappen(answer.error));
  return { outcome: 'failed', message: isUnknown ? UNKNOWN : NOT_BOOKED };
}
