/*
 * Sends a refund to the server in one of three ways: a guest's request to the host, a host's full
 * refund, or a partial one made as a change to the booking. Each function waits for the answer,
 * reports the refund to analytics and resolves to a boolean that tells its caller whether to move
 * on. Failures end in a toast, with separate words for a request that may have been carried out
 * all the same. The reservation and the reason are given to the hook, so the three share one
 * event.
 */
import { FullOrPartial } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  EditBookingInput,
  FullRefundMutation,
  FullRefundMutationVariables,
  SubmitRefundRequestMutation,
  SubmitRefundRequestMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { requestChange } from '@/domain/booking-changes/sending/requestChange';
import { isRefunded } from '@/domain/reservations/cancellation/readRefund';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { getRefundEvent, type RefundReservation } from './RefundReservation';

/** The three ways of a refund. Each answers whether it is done, and says so itself where it is not. */
export function useSendRefund(reservation: RefundReservation, refundReason: string) {
  const client = useApolloClient();
  // The functions below read `answer.error` and have no `catch`, so they rely on `ownErrors` to
  // leave a failure in the answer.
  const [sendRequest] = useMutation(submitRefundRequest, ownErrors);
  const [sendFullRefund] = useMutation(fullRefund, ownErrors);
  const booking_id = Number(reservation.id);
  const event = { ...getRefundEvent(reservation), refundReason };
  const refundCurrency = Localization(reservation.pool?.country_code).getCurrency();

  return {
    async askHost(message: string) {
      const answer = await sendRequest({
        variables: { data: { booking_id, message, reason: refundReason } },
      });
      const { done, message: said } = readMutationAnswer(answer);
      if (!done) {
        // Where the request may still take effect, the guest isn't told to try again, since a
        // second press could ask the host twice.
        if (mayStillHappen(answer.error)) showError(UNCERTAIN);
        else
          tellFailure('Error requesting refund. Please try again.', { error: answer.error, message: said });
        return false;
      }
      SegmentService.client?.guestSubmittedRefundRequest({ ...event, refundMessage: message });
      showToast({ type: ToastTypes.API_SUCCESS, text1: 'Request submitted successfully' });
      return true;
    },

    async refundAll(message: string | null) {
      const answer = await sendFullRefund({
        variables: { data: { booking_id, message, reason: refundReason } },
      });
      const { done, message: said } = readMutationAnswer(answer);
      if (!done) {
        // The answer may have got lost, now or at an earlier press.
        const booking = await fetchReservation(client, booking_id);
        // The booking itself settles the matter: if it reads as refunded, this goes on as a
        // success although the mutation didn't say so. If it was fetched and isn't refunded, that
        // is a plain failure. Only when it can't be fetched either, and the error leaves it open,
        // is the outcome unknown.
        if (!booking || !isRefunded(booking)) {
          const isUnknown = !booking && mayStillHappen(answer.error);
          if (isUnknown) showError(UNCERTAIN);
          else tellFailure('Error refunding. Please try again.', { error: answer.error, message: said });
          return false;
        }
      }
      // After a lost answer there may be no data to read, and the amount is then left undefined.
      SegmentService.client?.hostSubmittedRefund({
        ...event,
        fullOrPartial: FullOrPartial.Full,
        refundAmount: answer.data?.fullRefund.refund_amount ?? undefined,
        refundCurrency,
        refundMessage: message,
      });
      return true;
    },

    async refundPart(message: string | null, refundAmount: number, changeInput: EditBookingInput) {
      // `changeInput` is spread first, so the two refund fields win over any of the same name in
      // it.
      const { answer, error, fate } = await requestChange(client, {
        ...changeInput,
        is_from_refund_flow: true,
        refund_flow_message: message,
      });
      // `requestChange` gives the bare answer, which is wrapped here in the shape that
      // `readMutationAnswer` takes from a mutation.
      const { done, message: said } = readMutationAnswer({ data: { answer } });
      if (answer)
        SegmentService.client?.hostSubmittedRefund({
          ...event,
          fullOrPartial: FullOrPartial.Partial,
          refundAmount,
          refundCurrency,
          refundMessage: message,
        });
      if (!done) {
        // The words come from the answer if there is one, otherwise from an error in which the
        // server refused. Any other error leaves an empty string, so the toast falls back to the
        // general sentence and the error's own text goes only to the log.
        const refusal = answer ? said : isServerRefusal(error) ? readMutationAnswer({ error }).message : '';
        const isUnknown = !answer && fate === 'unknown';
        const text1 = isUnknown ? UNCERTAIN : refusal || "Something isn't right. Please try again.";
        showToast({ type: ToastTypes.API_ERROR, text1 });
        Logger.ddReport({ name: 'Partial refund', message: refusal || String(error) });
        return false;
      }
      showToast({ type: ToastTypes.API_SUCCESS, text1: said ?? 'Your refund has been sent.' });
      return true;
    },
  };
}

/** Says that the refund failed, with the server's reason below. */
function tellFailure(words: string, { error, message }: { error?: unknown; message?: string }) {
  // The message counts only without an error or with a refusal by the server; the text of a lost
  // connection, say, is dropped. A refusal that came as an error takes the headline alone. Without
  // an error, `words` stay the headline and the message goes below: 'Too late' would then stand
  // under 'Error refunding. Please try again.'
  const said = !error || isServerRefusal(error) ? message : undefined;
  showToast(
    error && said
      ? { type: ToastTypes.API_ERROR, text1: said }
      : { type: ToastTypes.API_ERROR, text1: words, text2: said },
  );
}

/** A guest asks the host for money back. */
const submitRefundRequest: TypedDocumentNode<
  SubmitRefundRequestMutation,
  SubmitRefundRequestMutationVariables
> = gql`
  mutation submitRefundRequest($data: RequestRefundInput!) {
    requestRefund(data: $data) { succeeded message }
  }
`;

/** A host gives everything back. */
const fullRefund: TypedDocumentNode<FullRefundMutation, FullRefundMutationVariables> = gql`
  mutation fullRefund($data: FullRefundInput!) {
    fullRefund(data: $data) { succeeded message refund_amount }
  }
`;
