import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { BookPoolMutation, BookPoolMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { whereabouts } from '@/core/navigation/whereabouts';
import { searchStore } from '@/core/stores/searchStore';
import { paymentContext } from '@/domain/payments/paymentContext';
import { awaitedPayment, forgetPayment, mayStillArrive } from './awaitedPayment';
import { buildBookPoolInput } from './buildBookPoolInput';
import { isAtShownPrice, isForSameGuests } from './foundBooking';
import { type Finding, type FoundBooking, findAwaited } from './lostAnswer';
import { isSameStay, stayOf } from './Stay';
import type { Submission } from './Submission';
import { tellNoEarlier } from './tellTerms';

export type BookPoolRecord = BookPoolMutation['bookPool'];

type SentBooking =
  | { outcome: 'taken'; record: BookPoolRecord; bookingId: number }
  | { outcome: 'refused'; record: BookPoolRecord }
  /** The answer got lost, and the booking was found to stand. */
  | { outcome: 'found'; booking: FoundBooking }
  /** The booking of an earlier press was found, and nothing was sent. After a restart, its choices are unknown. */
  | { outcome: 'found earlier'; booking: FoundBooking; earlier?: Submission }
  /** Where nobody can tell yet, the next press looks again before it books. */
  | { outcome: 'failed' | 'unknown'; message: string }
  /** The user has signed out or was told already why the booking can't go out. */
  | { outcome: 'stopped' };

type Options = {
  /** The last word before the booking goes out. It says itself why it may not. */
  mayGoOut(): Promise<boolean>;
  invitation: string;
};

const NOT_BOOKED = 'Your booking did not go through, and nothing was charged. Please try again.';
const BOOKED_BEFORE = 'You have already booked this space for that time.';
const UNKNOWN: SentBooking = {
  outcome: 'unknown',
  message:
    'We lost the connection and cannot tell yet whether you are booked. Try again in a moment: we look first, so you never pay twice.',
};

const EARLIER_UNKNOWN: SentBooking = {
  outcome: 'unknown',
  message:
    'Your earlier booking may still go through, so this one was not sent. Please try again in a minute: we look first.',
};

/** Sends a booking, once. Whatever happens to the answer, it finds out what became of the booking. Never rejects. */
export async function sendBooking(
  client: GraphQLClient,
  submission: Submission,
  { mayGoOut, invitation }: Options,
): Promise<SentBooking> {
  const hasSignedOut = watchSession();
  const awaited = awaitedPayment.getState();
  const isAnother = !!awaited.stay && !isSameStay(awaited.stay, stayOf(submission));
  const last = await findAwaited(client);
  if (hasSignedOut()) return { outcome: 'stopped' };
  // The same hours can't be booked twice, but these and others can.
  const mayFollow = last.outcome === 'free' && isAnother && mayStillArrive(awaited);
  if (last.outcome === 'unknown' || mayFollow) return isAnother ? EARLIER_UNKNOWN : UNKNOWN;
  forgetPayment();
  if (last.outcome === 'booked') return { ...last, outcome: 'found earlier', earlier: awaited.submission };
  if (isAnother) tellNoEarlier();

  if (!(await mayGoOut()) || hasSignedOut()) return { outcome: 'stopped' };
  awaitedPayment.setState({ stay: stayOf(submission), sentAt: Date.now(), submission });
  const answer = await request(client, submission, invitation);
  if (hasSignedOut()) return { outcome: 'stopped' };
  const record = answer.data?.bookPool;
  if (record?.status === 'PAYMENT_FAILED') return { outcome: 'refused', record };
  const bookingId = record && idOf(record);
  if (bookingId && record.status !== 'BOOKING_FAILED') return { outcome: 'taken', record, bookingId };

  const finding = await findAwaited(client);
  if (hasSignedOut()) return { outcome: 'stopped' };
  const sent = readOutcome(answer, finding, submission);
  if (sent.outcome !== 'unknown') forgetPayment();
  return sent;
}

/** Only a guest who comes from the search has looked for a place. */
const searchAddress = () =>
  (whereabouts.tab() === 'ExploreTab' && searchStore.getState().cachedLocation?.address) || '';

const request = (client: GraphQLClient, submission: Submission, invitation: string) =>
  client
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

const bookPool: TypedDocumentNode<BookPoolMutation, BookPoolMutationVariables> = gql`
  mutation bookPool($data: BookPoolInput!) {
    bookPool(data: $data) {
      status
      message
      booking_id
      clientSecret: payment_client_secret
      booking {
        id
        is_instant_book
        booking_invites_experiment
        booking_invites_exp_cap_amount
        booking_invites_exp_per_guest_amount
        expiration_limit
        has_experiences
        reservation_price_total
        security_deposit { amount_minor }
        user: userPublic { id }
        poolPrivate { id user { id } }
      }
    }
  }
`;

const isMade = (record?: BookPoolRecord) => record?.status === 'BOOKING_SUCCESSFUL';

/** Where the answer itself names none, a booking that is made brings its own. */
const idOf = (record: BookPoolRecord) =>
  record.booking_id ?? (isMade(record) && record.booking ? Number(record.booking.id) : undefined);

type Answer = Awaited<ReturnType<typeof request>>;

/**
 * Reads an answer in the light of what was found. Browsers and phones send again by themselves what a broken connection
 * has lost. If the first request has booked, the second is refused, and that is the answer which arrives.
 */
function readOutcome({ data, error }: Answer, finding: Finding, submission: Submission): SentBooking {
  // With its id, it would not need to be found.
  const isUnnamed = isMade(data?.bookPool);
  const refusal = isUnnamed ? undefined : data?.bookPool;
  if (finding.outcome === 'unknown') return UNKNOWN;
  if (finding.outcome === 'booked') {
    const { booking } = finding;
    const isOwn = isForSameGuests(submission, booking) && (!refusal || isAtShownPrice(submission, booking));
    if (isOwn) return { booking, outcome: 'found' };
    // The booking was made before this press.
    if (!refusal) return { outcome: 'failed', message: BOOKED_BEFORE };
  }
  if (refusal && finding.outcome !== 'given up') return { outcome: 'refused', record: refusal };
  if (finding.outcome === 'free' && (isUnnamed || mayStillHappen(error))) return UNKNOWN;
  if (isServerRefusal(error)) return { outcome: 'failed', message: getErrorMessage(error) };
  return { outcome: 'failed', message: NOT_BOOKED };
}
