/*
 * Holds the texts for the actions a conversation can offer on its booking. One table gives each
 * action its text, and a second, built from it through two small helpers, gives each booking
 * status of the conversation list one text for the host and one for the guest. The helpers read
 * the first table while the second is being built at load, so it has to stand above it.
 */
import type { ConversationListItemBookingStatus } from '@/core/enums/messages';

/** What a conversation offers to do about its booking, with one press. */
export enum ConversationActionType {
  reviewInquiry = 0,
  reviewSpecialOffer = 1,
  reviewBookingRequest = 2,
  requestToBook = 3,
  finalizeBooking = 4,
  leaveReview = 5,
  bookingRespondToEdit = 6,
}

/**
 * The Record type makes a new action fail to compile until it has a text here.
 */
export const buttonToConversationActionMap: Record<ConversationActionType, string> = {
  [ConversationActionType.reviewInquiry]: 'Review inquiry',
  [ConversationActionType.reviewSpecialOffer]: 'View special offer',
  [ConversationActionType.reviewBookingRequest]: 'View booking request',
  [ConversationActionType.requestToBook]: 'Request to book space',
  [ConversationActionType.finalizeBooking]: 'Finalize booking',
  [ConversationActionType.leaveReview]: 'Leave a review',
  [ConversationActionType.bookingRespondToEdit]: 'Review edit request',
};

const { reviewSpecialOffer, requestToBook, finalizeBooking, leaveReview, bookingRespondToEdit } =
  ConversationActionType;

/**
 * The rows without a link share this one object, so changing it in place would change them
 * together.
 */
const none = { host: '', guest: '' };
const forGuest = (action: ConversationActionType) => ({
  host: '',
  guest: buttonToConversationActionMap[action],
});
const forBoth = (action: ConversationActionType) => ({
  host: buttonToConversationActionMap[action],
  guest: buttonToConversationActionMap[action],
});

/** The action link of a row in the list of conversations. An empty text means none. */
export const buttonToChatActionMap: Record<
  ConversationListItemBookingStatus,
  { host: string; guest: string }
> = {
  Inquiry: forGuest(requestToBook),
  PreApprovedInquiry: forGuest(finalizeBooking),
  SpecialOffer: forGuest(reviewSpecialOffer),
  Pending: none,
  Confirmed: none,
  Completed: forBoth(leaveReview),
  RecentlyCompleted: forBoth(leaveReview),
  Canceled: none,
  Declined: none,
  Expired: none,
  PendingEdit: forBoth(bookingRespondToEdit),
  ExpiredInquiry: none,
};
