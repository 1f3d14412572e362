import { useRef, useState } from 'react';
import type { EditBookingInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { isDeepEqual } from '@/core/isDeepEqual';
import { Logger } from '@/core/logging/Logger';
import type { EditBookingAnswer, StatusSheetContent } from '@/domain/booking-changes/EditBookingValue';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { fetchLatest, findWish } from './findLostAnswer';
import { readShownTerms } from './readShownTerms';
import { requestChange } from './requestChange';
import { OUTCOME_UNKNOWN } from './sendChange';

const TRY_AGAIN = "Something isn't right. Please try again.";

const UNANSWERED: StatusSheetContent = {
  title: 'There was an error',
  description: TRY_AGAIN,
  ctaText: 'Okay',
  statusType: 'error',
};

const OUTDATED: StatusSheetContent = {
  title: 'Your reservation has changed',
  description: 'It is no longer as it was when you began. Please look at it again before you change it.',
  ctaText: 'Okay',
  statusType: 'error',
};

const readTerms = (booking: BookingInfo) => [
  booking.status,
  booking.reservation_price_total,
  readShownTerms(booking),
];

/**
 * Sends a change, one at a time. What the server refuses, or never answers, is shown and gives no answer. Nor does a
 * change of a booking that is not as on screen any more: it would cost something else, or undo what nobody has read.
 */
export function useSendChange(showStatus: (content: StatusSheetContent) => void, leave: () => void) {
  const client = useApolloClient();
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);

  async function send(input: EditBookingInput, shown: BookingInfo): Promise<EditBookingAnswer | undefined> {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsSending(true);
    const latest = await fetchLatest(client, input.booking_id);
    const isOther = !!latest && !isDeepEqual(readTerms(latest), readTerms(shown));
    // It may be this very change, whose answer got lost.
    const found = isOther ? findWish(latest, input) : undefined;
    const isOutdated = isOther && !found;
    const { answer, error, fate } = isOther ? { answer: found } : await requestChange(client, input);
    isBusy.current = false;
    setIsSending(false);

    if (isOutdated) {
      showStatus({ ...OUTDATED, onPress: leave });
      return undefined;
    }
    if (error || !answer) Logger.ddReport(error ?? 'A change of a booking got no answer');
    const { done, message } = readMutationAnswer({ data: { answer } });
    if (done || !answer) void refetchBookings(client);
    if (done) return answer;
    if (answer) {
      Logger.ddReport({ name: 'editBooking', message });
      showStatus({ ...UNANSWERED, title: 'Request failed', description: message || TRY_AGAIN });
    } else showStatus(fate === 'unknown' ? { ...UNANSWERED, description: OUTCOME_UNKNOWN } : UNANSWERED);
    return undefined;
  }

  return { send, isSending };
}
