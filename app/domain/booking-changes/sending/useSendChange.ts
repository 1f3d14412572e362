import { useRef, useState } from 'react';
import type { EditBookingInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import type { EditBookingAnswer, StatusSheetContent } from '@/domain/booking-changes/EditBookingValue';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { requestChange } from './requestChange';

const TRY_AGAIN = "Something isn't right. Please try again.";

const UNANSWERED: StatusSheetContent = {
  title: 'There was an error',
  description: TRY_AGAIN,
  ctaText: 'Okay',
  statusType: 'error',
};

/** Sends a change, one at a time. What the server refuses, or never answers, is shown and gives no answer. */
export function useSendChange(showStatus: (content: StatusSheetContent) => void) {
  const client = useApolloClient();
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);

  async function send(input: EditBookingInput): Promise<EditBookingAnswer | undefined> {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsSending(true);
    const { answer, error } = await requestChange(client, input);
    isBusy.current = false;
    setIsSending(false);

    if (error || !answer) Logger.ddReport(error ?? 'A change of a booking got no answer');
    const { done, message } = readMutationAnswer({ data: { answer } });
    if (done || !answer) void refetchBookings(client);
    if (done) return answer;
    if (answer) {
      Logger.ddReport({ name: 'editBooking', message });
      showStatus({ ...UNANSWERED, title: 'Request failed', description: message || TRY_AGAIN });
    } else showStatus(UNANSWERED);
    return undefined;
  }

  return { send, isSending };
}
