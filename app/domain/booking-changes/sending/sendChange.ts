import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { EditBookingInput } from '@/core/graphql/generated';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import { paymentContext } from '@/domain/payments/paymentContext';
import { cancelEditReservationRequest } from '@/domain/reservations/requestActions';
import { EditBookingSuccessStatus } from './EditBookingSuccessStatus';
import { findLostAnswer } from './findLostAnswer';
import { isAccepted } from './readChangeAnswer';
import { requestChange } from './requestChange';

type SentChange =
  | { outcome: 'changed'; record: EditBookingAnswer }
  /** The change takes effect once it is paid on the phone. */
  | { outcome: 'unpaid'; record: EditBookingAnswer }
  | { outcome: 'refused'; message: string };

const NOT_CHANGED = 'Your booking could not be changed, and nothing was charged. Please try again.';
export const OUTCOME_UNKNOWN =
  'We lost the connection and cannot tell yet whether your booking has changed. Please check it before you try again.';

/**
 * Takes back a change that nobody will pay. "paid": it has come about all the same. "unknown": nobody can tell. Never
 * rejects.
 */
export async function withdrawChange(
  client: GraphQLClient,
  input: EditBookingInput,
): Promise<'paid' | 'unknown' | undefined> {
  const answer = await client
    .mutate({
      mutation: cancelEditReservationRequest,
      variables: { input: { booking_id: input.booking_id } },
      context: paymentContext,
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  if (readMutationAnswer(answer).done) return undefined;
  const found = await findLostAnswer(client, input);
  if (typeof found === 'object') return 'paid';
  return found === 'unknown' ? 'unknown' : undefined;
}

/** Changes a booking, or asks its host to. Never rejects. */
export async function sendChange(client: GraphQLClient, input: EditBookingInput): Promise<SentChange> {
  // Not cached: the screen still shows prices of the former booking, and its owner reloads both.
  const { answer: record, error, fate } = await requestChange(client, input, 'no-cache');
  if (!record) {
    if (fate === 'refused') return { outcome: 'refused', message: getErrorMessage(error) };
    return { outcome: 'refused', message: fate === 'unchanged' ? NOT_CHANGED : OUTCOME_UNKNOWN };
  }

  if (isAccepted(record))
    return input.is_apple_google_pay && record.clientSecret
      ? { outcome: 'unpaid', record }
      : { outcome: 'changed', record };

  const isHeld = record.status.includes(EditBookingSuccessStatus.appleGooglePay);
  if (isHeld && input.is_apple_google_pay && record.clientSecret) return { outcome: 'unpaid', record };
  if (isHeld) await withdrawChange(client, input);
  return { outcome: 'refused', message: (!isHeld && record.message) || NOT_CHANGED };
}
