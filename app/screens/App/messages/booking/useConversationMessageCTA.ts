/*
 * Turns a press on a message's action into a navigation, a callback or an error toast. A press
 * first asks the server for the booking, then `open` picks the destination from the kind of
 * action, the booking's state and whether the person is its host. Both steps share the check
 * returned by `presses.begin()`, which tells a press that it has been overtaken. The id of the
 * pressed message is kept as loading state meanwhile, so the caller can show progress on that one
 * message.
 */
import { useEffect, useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { findRefundProblem } from '@/domain/reservations/cancellation/findRefundProblem';
import { isHostOf } from '@/domain/reservations/isHostOf';
import { type Reservation, reservationDetails } from '@/domain/reservations/reservationDetails';
import { conversationBookingUtils, type MessageCTA, MessageNavigationType } from './conversationBookingUtils';
import { OFFER_IS_OVER, openSeenOffer } from './openOfferCheckout';
import { openReview } from './openReview';

type Options = {
  onShowInquiry(reservation: Reservation): void;
  /** For the host who made it. */
  onShowSpecialOffer(reservation: Reservation): void;
};

/**
 * Follows the action under a system message. The message may be old, so the booking's present state decides where it
 * leads. Only the latest press opens something, and none once the person has left.
 */
export function useConversationMessageCTA({ onShowInquiry, onShowSpecialOffer }: Options) {
  const client = useApolloClient();
  const navigation = useAppNavigation();
  const isFocused = useIsScreenFocused();
  const presses = useLatestRequest();
  const [loadingMessageId, setLoadingMessageId] = useState<string>();

  useEffect(
    () => () => {
      // The cleanup sees the `isFocused` of the render that set it up. It therefore goes on only
      // when a focused screen loses focus or unmounts, and not when the screen comes back into
      // focus.
      if (!isFocused) return;
      presses.drop();
      setLoadingMessageId(undefined);
    },
    [isFocused, presses],
  );

  async function navigateToCTA(cta: MessageCTA, messageId: string) {
    // Returns before `begin`, so a message without a booking neither overtakes a running press nor
    // shows as loading.
    if (!cta.bookingId) return;
    const isLate = presses.begin();
    setLoadingMessageId(messageId);
    // The query takes the same id twice, as a number and as the string it came as. A rejection is
    // turned into the shape of an answer, so the lines below have a single path for failures.
    const answer = await client
      .query({
        query: reservationDetails,
        variables: { bookingId: Number(cta.bookingId), bookingID: cta.bookingId },
        fetchPolicy: 'network-only',
        context: { skipGenericErrorHandler: true },
      })
      .catch((error: unknown) => ({ data: undefined, error }));
    // An overtaken press leaves the loading state alone, since by now it belongs to the newer
    // press or has been cleared by the effect above.
    if (isLate()) return;

    const reservation = answer.data?.reservationDetails;
    const reason = answer.error ? getErrorMessage(answer.error) : '';
    // A booking that came together with an error is still opened; the error is shown only when
    // there is no booking.
    if (reservation) await open(reservation, cta, messageId, isLate);
    else showError(reason || 'Failed to fetch booking details');
    // Asked again because `open` may have taken time, and a press made in between has set its own
    // message id.
    if (!isLate()) setLoadingMessageId(undefined);
  }

  function open(reservation: Reservation, cta: MessageCTA, messageId: string, isLate: () => boolean) {
    const bookingId = Number(reservation.id);
    const isHost = isHostOf(reservation, userStore.getState().user?.id);
    const openReservation = (requests?: { scrollToAcceptRequest?: true; goToEditRequest?: true }) =>
      navigation.navigate('ReservationDetails', { bookingId, isHost, ...requests });

    switch (cta.navigateTo) {
      case MessageNavigationType.booking:
        return conversationBookingUtils.navigationCheckoutForInquiry(reservation, navigation, isHost, isLate);

      case MessageNavigationType.inquiry:
        if (isOneOf(reservation, BookingStatuses.Empty, BookingStatuses.PreApproved)) {
          // An open offer takes the place of what was asked for, and of its price.
          const isOffered = reservation.booking_special_offer?.status === BookingSpecialOfferStatus.Pending;
          // With a pending offer the host gets the offer and the guest gets the inquiry. Without
          // one, both get the inquiry.
          return isHost && isOffered ? onShowSpecialOffer(reservation) : onShowInquiry(reservation);
        }
        if (isOneOf(reservation, BookingStatuses.Expired, BookingStatuses.InquiryExpired)) {
          return showError('Inquiry is no longer available');
        }
        return openReservation();

      case MessageNavigationType.specialOffer: {
        const offer = reservation.booking_special_offer;
        // The ids are compared as strings because the action holds a string. If the message speaks
        // of offer '7' and the booking now carries offer 8, the one in the message counts as over.
        if (!offer || String(offer.id) !== cta.specialOfferId) return showError(OFFER_IS_OVER);
        const isOpen = offer.status === BookingSpecialOfferStatus.Pending;
        // The guest, and a host whose offer is no longer pending, take the second way.
        return isHost && isOpen
          ? onShowSpecialOffer(reservation)
          : openSeenOffer(reservation, messageId, isHost);
      }

      case MessageNavigationType.bookingRequestAccept:
        if (reservation.status === BookingStatuses.Declined) return showError('This request was declined');
        return openReservation({ scrollToAcceptRequest: true });

      case MessageNavigationType.bookingLeaveReview:
        // Each side is judged by its own field, so a review from the host does not keep the guest
        // from writing one.
        if (isHost ? reservation.host_review : reservation.swimmer_review) return openReservation();
        return openReview(reservation.id, isHost);

      case MessageNavigationType.bookingRespondToEdit:
        return openReservation({ goToEditRequest: true });

      case MessageNavigationType.reservation:
        return openReservation();

      case MessageNavigationType.refund: {
        const problem = findRefundProblem(reservation, isHost);
        if (problem) return showError(problem);
        // Sent after the check above, so a press that was refused a refund is not counted. Without
        // a client the event is skipped and the navigation still happens.
        SegmentService.client?.hostPressedInitiateRefund({
          bookingId,
          bookingStatus: reservation.status_name,
          enteredFrom: 'ConversationScreen',
          guestId: Number(reservation.user?.id ?? 0),
        });
        return navigation.navigate('InitiateRefund', { reservation });
      }
    }
    // The compiler names here what has no case yet.
    cta.navigateTo satisfies never;
  }

  return { navigateToCTA, isLoading: loadingMessageId !== undefined, loadingMessageId };
}

const isOneOf = ({ status }: Reservation, ...statuses: BookingStatuses[]) => statuses.includes(status);
