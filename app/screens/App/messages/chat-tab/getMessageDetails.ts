/*
 * Turns one item of the conversation list into the words and the action that its row needs. STATES
 * gives each booking status a label and, for some, an action. The label goes out as it is, while
 * findAction holds the action back unless there is also a button text for the viewer's side. That
 * side comes from the user in the store at the moment of the call; nothing here listens for a
 * later change of user.
 */
import { writeInstant, writeTranslatedDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import type { ConversationListItemBookingStatus } from '@/core/enums/messages';
import { userStore } from '@/core/stores/userStore';
import {
  buttonToChatActionMap,
  ConversationActionType,
} from '@/screens/App/messages/booking/ConversationActionType';
import { withoutOverrides } from '@/screens/App/messages/records/withoutOverrides';
import type { BookingChat, ConversationListItem } from './conversationListQuery';

const { reviewSpecialOffer, requestToBook, finalizeBooking, leaveReview, bookingRespondToEdit } =
  ConversationActionType;

type State = { label: string; action?: ConversationActionType };

/**
 * Statuses may share a label and still differ in action: PendingEdit reads 'Confirmed' as
 * Confirmed does, but has an edit to respond to. The Record type demands an entry for each known
 * status; for one that the server adds later, the optional reads below give an empty label and no
 * action.
 */
const STATES: Record<ConversationListItemBookingStatus, State> = {
  Inquiry: { label: 'Inquiry', action: requestToBook },
  PreApprovedInquiry: { label: 'Inquiry', action: finalizeBooking },
  SpecialOffer: { label: 'Special offer', action: reviewSpecialOffer },
  Pending: { label: 'Pending' },
  Confirmed: { label: 'Confirmed' },
  Completed: { label: 'Completed', action: leaveReview },
  RecentlyCompleted: { label: 'Recently completed', action: leaveReview },
  Canceled: { label: 'Canceled' },
  Declined: { label: 'Declined' },
  Expired: { label: 'Expired' },
  PendingEdit: { label: 'Confirmed', action: bookingRespondToEdit },
  ExpiredInquiry: { label: 'Expired Inquiry' },
};

type MessageDetails = {
  name: string;
  date: string;
  message: string;
  isHost: boolean;
  /** Empty for none, like the two that follow. */
  bookingState: string;
  bookingDate: string;
  bookingAction: string;
  messageAction?: ConversationActionType;
};

/** What a conversation's row says and offers. */
export function getMessageDetails(
  { message, participant, bookingForChat: booking }: ConversationListItem,
  zone?: Zone,
): MessageDetails {
  // The comparison is strict, so the host's id is made a string first. Without a booking or a
  // signed-in user this is false.
  const isHost = !!booking && String(booking.hostId) === userStore.getState().user?.id;

  return {
    name: withoutOverrides(`${participant.firstName ?? ''} ${participant.lastName ?? ''}`).trim() || 'Guest',
    date: writeInstant(message.createdAt, 'Jul 4 9:05 AM', zone),
    message: withoutOverrides(message.message ?? ''),
    isHost,
    bookingState: (booking?.status && STATES[booking.status]?.label) || '',
    // The day at the listing, wherever the phone is.
    bookingDate: writeTranslatedDay(booking?.localStartDate?.slice(0, 'yyyy-MM-dd'.length), 'Jul 4'),
    ...findAction(booking, isHost),
  };
}

function findAction(booking: BookingChat | null, isHost: boolean) {
  // Both fields are named even when empty, so the spread in the caller fills them in either case.
  const none = { bookingAction: '', messageAction: undefined };
  if (!booking?.status) return none;

  const messageAction = STATES[booking.status]?.action;
  const canReview = isHost ? booking.canHostReview : booking.canGuestReview;
  const bookingAction = buttonToChatActionMap[booking.status]?.[isHost ? 'host' : 'guest'];
  // Without a text for this side the action goes too: for a SpecialOffer the guest gets both, the
  // host neither. A review also needs the viewer's own flag, so one side may still be offered it
  // when the other is not.
  if (!bookingAction || (messageAction === leaveReview && !canReview)) return none;
  return { bookingAction, messageAction };
}
