import { BookingState } from '@/core/analytics/plan/enums';
import { type ConversationListItemBookingStatus, TypeMessage } from '@/core/enums/messages';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';

const startedAt = new Date().toISOString();

/** The reminder that a host finds above the oldest message. */
const initialCircumventionMsg: MessageEntity = {
  __typename: 'MessageEntity',
  id: 'circumvention-msg',
  automated: true,
  type: TypeMessage.CircumventionWarning,
  message:
    'Reminder from Lagunex: sharing contact information and arranging payment off-platform is against our Terms of Service.',
  createdAt: startedAt,
  readAt: startedAt,
  updatedAt: startedAt,
  senderId: '',
  receiverId: '',
  bookingId: '',
  roomId: '',
  typeSystemMessage: null,
  metadata: null,
};

export const chatConfiguration = {
  configuration: {
    shouldParseLinks: true,
    /** Ends the id of a message that the server has not confirmed. */
    pendingMessageSuffix: '_pending',
    messagesToStore: 20,
    messagesPerPage: 20,
    messageGroupingThreshold: 10 * 60_000,
    displayedDateFormat: 'MMM d, yyyy',
    displayedTimeFormat: 'h:mm a',
    apiDateFormat: 'yyyy-MM-dd',
    apiTimeFormat: 'HH:mm:ss',
  },
  systemMessages: { initialCircumventionMsg },
  /** The menu of what a person wrote. `UserMessageRow` does what is chosen, by its title. */
  userMessageActions: [{ title: 'Copy', systemIcon: 'doc.on.doc' }],
};

/** A conversation's booking as analytics names its state. */
export const bookingStatusToStateMap: Record<ConversationListItemBookingStatus, BookingState> = {
  Canceled: BookingState.Canceled,
  Completed: BookingState.Completed,
  Confirmed: BookingState.Confirmed,
  Declined: BookingState.Declined,
  Expired: BookingState.Expired,
  Inquiry: BookingState.Inquiry,
  Pending: BookingState.Pending,
  PendingEdit: BookingState.Pending,
  PreApprovedInquiry: BookingState.Inquiry,
  RecentlyCompleted: BookingState.Completed,
  ExpiredInquiry: BookingState.Expired,
  SpecialOffer: BookingState.SpecialOffer,
};
