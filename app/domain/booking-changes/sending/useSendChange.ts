/*
 * Sends an edit of a booking and turns whatever comes of it into either an answer for the caller
 * or a status sheet. `send` first fetches the latest booking and compares it with the one on
 * screen, then looks for news of the price, and only then makes the request. An edit that is
 * already on the booking is taken as the answer instead of being sent again. The caller gets an
 * answer only when the change is done; in the other cases it gets undefined.
 */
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
import { type ShownPrice, tellOtherPrice } from './shownPrice';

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

/**
 * Has no description of its own: `send` fills in the news about the price.
 */
export const OTHER_PRICE: StatusSheetContent = {
  title: 'Please look at the price',
  ctaText: 'Okay',
  statusType: 'error',
};

/**
 * Sends a change, one at a time. What the server refuses, or never answers, is shown and gives no answer. Nor does a
 * change of a booking that is not as on screen any more: it would cost something else, or undo what nobody has read.
 */
export function useSendChange(showStatus: (content: StatusSheetContent) => void, leave: () => void) {
  const client = useApolloClient();
  // A ref changes at once, so a second tap before the next render is turned away too. The state
  // beside it only tells the screen.
  const isBusy = useRef(false);
  const [isSending, setIsSending] = useState(false);

  async function send(
    input: EditBookingInput,
    shown: BookingInfo,
    price?: ShownPrice,
  ): Promise<EditBookingAnswer | undefined> {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsSending(true);
    // If no latest booking comes back there is nothing to compare, and the change goes on as if
    // the booking were unchanged.
    const latest = await fetchLatest(client, input.booking_id);
    const isOther = !!latest && !isDeepEqual(readTerms(latest), readTerms(shown));
    // The booking may have changed by this very request, whose answer got lost.
    const found = isOther ? findWish(latest, input) : undefined;
    const isOutdated = isOther && !found;
    const news = isOther ? undefined : await price?.findNews();
    const isSent = !isOther && !news;
    // When the wish was found on the booking, nothing is sent and `error` and `fate` stay
    // undefined.
    const { answer, error, fate } = isSent ? await requestChange(client, input) : { answer: found };
    isBusy.current = false;
    setIsSending(false);

    // This and the outdated case have to return before the logging below, which would otherwise
    // report their absent answer as an error.
    if (news) {
      showStatus({ ...OTHER_PRICE, description: news });
      return undefined;
    }
    if (isOutdated) {
      showStatus({ ...OUTDATED, onPress: leave });
      return undefined;
    }
    if (error || !answer) Logger.ddReport(error ?? 'A change of a booking got no answer');
    const { done, message } = readMutationAnswer({ data: { answer } });
    // Without an answer the change may or may not have been made, so the bookings are fetched
    // again then as well. A plain refusal leaves them alone.
    if (done || !answer) void refetchBookings(client);
    if (done) {
      // Only a change sent just now is compared with the price that was shown, not one found on
      // the booking.
      if (price?.newCharges !== undefined && isSent && answer?.booking)
        tellOtherPrice(shown, price.newCharges, answer.booking);
      return answer;
    }
    if (answer) {
      Logger.ddReport({ name: 'editBooking', message });
      showStatus({ ...UNANSWERED, title: 'Request failed', description: message || TRY_AGAIN });
    } else showStatus(fate === 'unknown' ? { ...UNANSWERED, description: OUTCOME_UNKNOWN } : UNANSWERED);
    return undefined;
  }

  return { send, isSending };
}

/**
 * Status and total count here besides the shown terms, so a booking that differs in nothing but
 * its price is also treated as changed.
 */
const readTerms = (booking: BookingInfo) => [
  booking.status,
  booking.reservation_price_total,
  readShownTerms(booking),
];
