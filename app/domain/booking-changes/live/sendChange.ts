import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { EditBookingInput } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import { sendEditBookingRequest } from '@/domain/booking-changes/editBookingDocuments';
import { findLostAnswer } from '@/domain/booking-changes/findLostAnswer';
import { cancelEditReservationRequest } from '@/domain/reservations/requestActions';

type SentChange =
  | { outcome: 'changed'; message?: string | null }
  /** It comes about once the phone has paid for it. */
  | { outcome: 'unpaid'; record: EditBookingAnswer }
  | { outcome: 'refused'; message: string };

const ACCEPTED = [
  'EDIT_BOOKING_SUCCESSFUL',
  'EDIT_BOOKING_READY_APPROVE',
  'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL',
  'EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL',
];
const AWAITS_WALLET = 'WAITING_FOR_GOOGLE_APPLE_PAYMENT';

const NOT_CHANGED = 'Your booking could not be changed, and nothing was charged. Please try again.';
const UNKNOWN =
  'We lost the connection and cannot tell yet whether your booking has changed. Please check it before you try again.';

const quietly = { skipGenericErrorHandler: true, timeoutMs: 60_000 };
const asAnswer = (error: unknown) => ({ data: undefined, error });

/** Takes back a change that nobody will pay. True when it has come about all the same. Never rejects. */
export async function withdrawChange(client: GraphQLClient, input: EditBookingInput): Promise<boolean> {
  const answer = await client
    .mutate({
      mutation: cancelEditReservationRequest,
      variables: { input: { booking_id: input.booking_id } },
      context: quietly,
    })
    .catch(asAnswer);
  return !readMutationAnswer(answer).done && typeof (await findLostAnswer(client, input)) === 'object';
}

/** Changes a booking, or asks its host to. When the answer gets lost, the booking itself tells. Never rejects. */
export async function sendChange(client: GraphQLClient, input: EditBookingInput): Promise<SentChange> {
  const answer = await client
    .mutate({
      mutation: sendEditBookingRequest,
      variables: { data: input },
      errorPolicy: 'all',
      // What is still on screen was worked out from the booking as it was. Its owner loads it anew.
      fetchPolicy: 'no-cache',
      context: quietly,
    })
    .catch(asAnswer);

  const record = answer.data?.editBooking;
  if (!record) {
    if (isServerRefusal(answer.error)) return { outcome: 'refused', message: getErrorMessage(answer.error) };
    const found = await findLostAnswer(client, input);
    if (typeof found === 'object') return { outcome: 'changed' };
    return { outcome: 'refused', message: found === 'unchanged' ? NOT_CHANGED : UNKNOWN };
  }

  if (ACCEPTED.some((status) => record.status.includes(status)))
    return input.is_apple_google_pay && record.clientSecret
      ? { outcome: 'unpaid', record }
      : { outcome: 'changed', message: record.message };

  const isHeld = record.status.includes(AWAITS_WALLET);
  if (isHeld && input.is_apple_google_pay && record.clientSecret) return { outcome: 'unpaid', record };
  if (isHeld) await withdrawChange(client, input);
  return { outcome: 'refused', message: (!isHeld && record.message) || NOT_CHANGED };
}
