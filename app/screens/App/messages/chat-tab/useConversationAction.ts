/*
 * Carries out the action at the end of a conversation's row. `act` works the action out from the
 * item, then either navigates at once or, for the steps towards a booking, first asks the server
 * for the reservation, as the row may be behind. isLookingUp is true during that request. After
 * each wait the lookup checks whether it has become late, and if so it stops without touching the
 * flag.
 */
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { clientRef } from '@/core/graphql/clientRef';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { showError } from '@/core/toast/showError';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { ConversationActionType } from '@/screens/App/messages/booking/ConversationActionType';
import { conversationBookingUtils } from '@/screens/App/messages/booking/conversationBookingUtils';
import { openSeenOffer } from '@/screens/App/messages/booking/openOfferCheckout';
import { openReview } from '@/screens/App/messages/booking/openReview';
import type { ConversationListItem } from './conversationListQuery';
import { getMessageDetails } from './getMessageDetails';
import { markReviewed, roomIdOf } from './listedConversations';
import type { ConversationList } from './useConversationList';

/** What the link at the end of a row does. The function stays the same, as the one that opens the row does. */
export function useConversationAction(list: Pick<ConversationList, 'change' | 'resync'>) {
  const [isLookingUp, setIsLookingUp] = useState(false);
  const request = useLatestRequest();
  // The ref is renewed after each render, so `act` can stay the same function and still reach the
  // current list.
  const latest = useRef(list);
  useLayoutEffect(() => {
    latest.current = list;
  });

  const act = useCallback(
    (item: ConversationListItem) => {
      const booking = item.bookingForChat;
      const { isHost, messageAction } = getMessageDetails(item);
      if (!booking) return;
      const { bookingId } = booking;

      // A row without an action matches no case, and the press does nothing.
      switch (messageAction) {
        case ConversationActionType.reviewSpecialOffer:
        case ConversationActionType.requestToBook:
        case ConversationActionType.finalizeBooking:
          return void book();
        case ConversationActionType.leaveReview:
          return openReview(bookingId, isHost, () =>
            latest.current.change((data) => markReviewed(data, roomIdOf(item))),
          );
        case ConversationActionType.bookingRespondToEdit:
          return RootNavigation.navigate('ReservationDetails', {
            bookingId: Number(bookingId),
            isHost,
            scrollToAcceptRequest: true,
          });
      }

      // The row's own booking, whatever the conversation is about by now.
      async function book() {
        const isLate = request.begin();
        const hasLeft = whereabouts.watch();
        setIsLookingUp(true);
        // A failure is turned into a value, so the code below still runs and can end the loading
        // state. The generic handler is skipped because the error is shown further down.
        const answer = await clientRef.client
          ?.query({
            query: reservationDetails,
            variables: { bookingId: Number(bookingId), bookingID: String(bookingId) },
            fetchPolicy: 'network-only',
            context: { skipGenericErrorHandler: true },
          })
          .catch((error: unknown) => ({ data: undefined, error }));
        if (isLate()) return;
        // Once the user has gone elsewhere the answer is dropped, so that no checkout opens over
        // the screen they went to.
        const found = hasLeft() ? undefined : answer?.data?.reservationDetails;
        if (found && messageAction === ConversationActionType.reviewSpecialOffer) {
          openSeenOffer(found, item.message.id);
          // An offer that is missing or no longer pending shows that the row is out of date, so
          // the list is loaded again behind the screen.
          if (found.booking_special_offer?.status !== BookingSpecialOfferStatus.Pending)
            void latest.current.resync();
        } else if (found) {
          await conversationBookingUtils.navigationCheckoutForInquiry(found, RootNavigation, isHost, isLate);
        }
        // The checkout step was awaited too, so lateness is checked again before the flag is
        // cleared.
        if (isLate()) return;
        setIsLookingUp(false);
        if (found || hasLeft()) return;
        // An error is told to the user. An answer without a reservation, or no client to ask,
        // leads to a quiet reload of the list instead.
        if (answer?.error) showError(getErrorMessage(answer.error));
        else void latest.current.resync();
      }
    },
    [request],
  );

  return { act, isLookingUp };
}
