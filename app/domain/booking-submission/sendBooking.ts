import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookPoolMutation } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { whereabouts } from '@/core/navigation/whereabouts';
import { searchStore } from '@/core/stores/searchStore';
import { paymentContext } from '@/domain/payments/paymentContext';
import { awaitedPayment, forgetPayment } from './awaitedPayment';
import { bookPool } from './bookPool';
import { buildBookPoolInput } from './buildBookPoolInput';
import { type FoundBooking, findAwaited } from './lostAnswer';
import { stayOf } from './Stay';
import type { Submission } from './Submission';

export type BookPoolRecord = BookPoolMutation['bookPool'];

type SentBooking =
  | { outcome: 'answered'; record: BookPoolRecord }
  /** The answer got lost, and the booking was found to stand. */
  | { outcome: 'found'; booking: FoundBooking }
  /** That of an earlier press was found, and nothing was sent. After a restart, nobody knows its choices any more. */
  | { outcome: 'found earlier'; booking: FoundBooking; earlier?: Submission }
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
  const { submission: earlier } = awaitedPayment.getState();
  const last = await findAwaited(client);
  if (hasSignedOut()) return { outcome: 'stopped' };
  if (last.outcome === 'unknown') return { outcome: 'failed', message: UNKNOWN };
  forgetPayment();
  if (last.outcome === 'booked') return { ...last, outcome: 'found earlier', earlier };

  if (!(await mayGoOut()) || hasSignedOut()) return { outcome: 'stopped' };
  awaitedPayment.setState({ stay: stayOf(submission), sentAt: Date.now(), submission });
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

  const finding = await findAwaited(client);
  if (hasSignedOut()) return { outcome: 'stopped' };
  const isRefused = isServerRefusal(answer.error);
  const isUnknown =
    finding.outcome === 'unknown' ||
    (finding.outcome === 'free' && !isRefused && mayStillHappen(answer.error));
  // Otherwise the next press looks again.
  if (!isUnknown) forgetPayment();
  if (finding.outcome === 'booked') return { ...finding, outcome: 'found' };
  if (isRefused) return { outcome: 'failed', message: getErrorMessage(answer.error) };
  return { outcome: 'failed', message: isUnknown ? UNKNOWN : NOT_BOOKED };
}
