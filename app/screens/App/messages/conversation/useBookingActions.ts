/*
 * Turns a press in the conversation's bar or in its details into the matching screen. Both
 * handlers do nothing without a booking; otherwise they send an analytics event first and then
 * choose by action or by `ctaType`. Special offers from either place meet in `showSpecialOffer`,
 * and the two openings that may take a while share one busy flag.
 */
import { useSubmit } from '@/components/form/useSubmit';
import { HostPressedSendSpecialOfferFromMessagesEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { ConversationActionType } from '@/screens/App/messages/booking/ConversationActionType';
import {
  ConversationDetailsCtaType,
  conversationBookingUtils,
} from '@/screens/App/messages/booking/conversationBookingUtils';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { openSeenOffer } from '@/screens/App/messages/booking/openOfferCheckout';
import { openReview } from '@/screens/App/messages/booking/openReview';
import type { useBookingChat } from '@/screens/App/messages/booking/useBookingChat';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { openSpecialOffer } from '@/screens/App/messages/special-offers/openSpecialOffer';
import type { ConversationParams } from './ConversationParams';
import { bookingStatusToStateMap } from './data/chatConfiguration';

type Options = Pick<ConversationParams, 'bookingStatus' | 'messageId'> & {
  chat: Pick<ReturnType<typeof useBookingChat>, 'booking' | 'bookingDisplayData'>;
  isHost: boolean;
  otherParticipant?: UserEntity;
  roomId?: string | number;
  /**
   * Inquiries are opened by the caller; the hook only passes on the booking.
   */
  openInquiry(inquiry: ChatBooking): void;
};

/** What can be done about the booking of a conversation, from its bar and from its details. */
export function useBookingActions({
  chat: { booking, bookingDisplayData },
  isHost,
  otherParticipant,
  roomId,
  messageId,
  bookingStatus,
  openInquiry,
}: Options) {
  const client = useApolloClient();
  const navigation = useAppNavigation();
  // Checkout gets the check as a function, turned round: it answers true once the screen is no
  // longer in front, at whatever moment it is asked.
  const [openBooking, isOpeningBooking] = useSubmit((isInFront, inquiry: NonNullable<typeof booking>) =>
    conversationBookingUtils.navigationCheckoutForInquiry(inquiry, navigation, isHost, () => !isInFront()),
  );

  // Fetches the reservation anew, so that the offer opens with its present state. If nothing is
  // found, the one already on screen is used.
  const [openOffer, isOpeningOffer] = useSubmit(async (isInFront, seen: NonNullable<typeof booking>) => {
    // What can't be reached now is checked again before anything is paid.
    const latest = (await fetchReservation(client, Number(seen.id))) ?? seen;
    // Asked after the wait, as the user may have gone elsewhere meanwhile; then nothing opens.
    if (isInFront()) openSeenOffer(latest, messageId);
  });

  // A function, so the values are read at the press. A missing id becomes 0, where
  // `Number(undefined)` would give NaN, and `bookingState` stays undefined without a status.
  const aboutBooking = () => ({
    bookingId: Number(booking?.id ?? 0),
    bookingState: bookingStatus && bookingStatusToStateMap[bookingStatus],
    guestId: Number(booking?.user.id ?? 0),
    hostId: Number(booking?.poolPrivate.user.id ?? 0),
    listingId: Number(booking?.poolPrivate.id ?? 0),
    roomId: Number(roomId ?? 0),
  });

  function showSpecialOffer() {
    if (!booking) return;
    // A guest's offer is fetched again before it opens; a host goes on with the booking at hand.
    if (!isHost) return openOffer(booking);
    openSpecialOffer({ booking, otherParticipant, roomId, messageId, enteredFrom: EnteredFrom.Messages });
  }

  function handleConversationAction(action: ConversationActionType) {
    if (!booking) return;
    // Sent before the choice below, so it also goes out for an action that no case matches.
    SegmentService.client?.userPressedActionCTAFromMessageThread({
      ...aboutBooking(),
      action: null,
      userIsHost: isHost,
    });
    // `ReservationDetails` gets the id as a number, while `openReview` takes it as the booking
    // holds it.
    const bookingId = Number(booking.id);

    switch (action) {
      // Both lead to the same checkout, which works from the booking and not from the action.
      case ConversationActionType.requestToBook:
      case ConversationActionType.finalizeBooking:
        return openBooking(booking);
      case ConversationActionType.leaveReview:
        return openReview(booking.id, isHost);
      // This and the next case open the same screen and differ only in the flag that tells it
      // where to go.
      case ConversationActionType.bookingRespondToEdit:
        return navigation.navigate('ReservationDetails', { bookingId, isHost, goToEditRequest: true });
      case ConversationActionType.reviewBookingRequest:
        return navigation.navigate('ReservationDetails', { bookingId, isHost, scrollToAcceptRequest: true });
      case ConversationActionType.reviewInquiry:
        return openInquiry(booking);
      case ConversationActionType.reviewSpecialOffer:
        return showSpecialOffer();
    }
  }

  function handleDetailsCtaPress() {
    if (!booking) return;
    SegmentService.client?.userPressedReservationsFromMessageThread(aboutBooking());
    const bookingId = Number(booking.id);

    // Without display data no case matches, and the press leaves only its event.
    switch (bookingDisplayData?.ctaType) {
      case ConversationDetailsCtaType.viewBooking:
        return navigation.navigate('ReservationDetails', { bookingId, isHost });
      case ConversationDetailsCtaType.reviewBookingRequest:
        return navigation.navigate('ReservationDetails', { bookingId, isHost, scrollToAcceptRequest: true });
      // Leads to the listing, so it takes the id of `poolPrivate` and not that of the booking.
      case ConversationDetailsCtaType.viewListing:
        return navigation.navigate('PoolDetailsLong', { poolId: booking.poolPrivate.id, isSearched: false });
      case ConversationDetailsCtaType.viewInquiry:
        return openInquiry(booking);
      // Seeing and managing an offer need no cases of their own, since `showSpecialOffer` tells
      // guest from host by `isHost`.
      case ConversationDetailsCtaType.viewSpecialOffer:
      case ConversationDetailsCtaType.manageSpecialOffer:
        return showSpecialOffer();
    }
  }

  // `isOpeningBooking` covers checkout and a guest's offer alike. The other ways out do not touch
  // it.
  return {
    handleConversationAction,
    isOpeningBooking: isOpeningBooking || isOpeningOffer,
    handleDetailsCtaPress,
    showSpecialOffer,
  };
}
