/*
 * Supplies the vocabularies of conversations: what triggers an automated message, the booking
 * status shown in the list, the kinds of entry and the tone of system messages.
 */
import { enumOf } from './enumOf';

export const AutomatedMessageEventType = enumOf(
  'BEFORE_RESERVATION_24H',
  'BEFORE_RESERVATION_2H',
  'BOOKING_COMPLETION',
  'BOOKING_CONFIRMATION',
);
export type AutomatedMessageEventType = keyof typeof AutomatedMessageEventType;

/**
 * Several states have a near twin that needs a case of its own: 'Expired' and 'ExpiredInquiry',
 * 'Completed' and 'RecentlyCompleted', 'Pending' and 'PendingEdit'.
 */
export const ConversationListItemBookingStatus = enumOf(
  'Canceled',
  'Completed',
  'Confirmed',
  'Declined',
  'Expired',
  'ExpiredInquiry',
  'Inquiry',
  'Pending',
  'PendingEdit',
  'PreApprovedInquiry',
  'RecentlyCompleted',
  'SpecialOffer',
);
export type ConversationListItemBookingStatus = keyof typeof ConversationListItemBookingStatus;

/** An older name for one of `TypeMessage`. */
export const MessageType = enumOf('CircumventionWarning');
/**
 * The same literal is in `TypeMessage`, so a value of this type can be passed where that one is
 * expected.
 */
export type MessageType = keyof typeof MessageType;

/** The kinds of entry in a conversation. */
export const TypeMessage = enumOf(
  'Automated',
  'AutomatedMessage',
  'BookingCanceled',
  'BookingCompleted',
  'BookingConfirmed',
  'BookingEditRequestApproved',
  'BookingEditRequestAutoApproved',
  'BookingEditRequestCreated',
  'BookingEditRequestDeclined',
  'BookingEditRequestExpired',
  'BookingEditRequestWithdrawn',
  'BookingInquiryCreated',
  'BookingPreApproved',
  'BookingRequestCreated',
  'BookingRequestDeclined',
  'BookingRequestExpired',
  'CircumventionWarning',
  'FansAutomatedMessage',
  'FansMessage',
  'FraudWarning',
  'FullRefundMessage',
  'Message',
  'MissedCall',
  'PartialRefundMessage',
  'PassCanceled',
  'PassPurchased',
  'RequestRefundMessage',
  'SpecialOfferCanceled',
  'SpecialOfferCreated',
  'SpecialOfferDeclined',
  'SpecialOfferExpired',
);
/**
 * 'Automated', 'AutomatedMessage' and 'FansAutomatedMessage' are three different kinds, so a
 * comparison with one of them misses the others.
 */
export type TypeMessage = keyof typeof TypeMessage;

/** The tone of a system message. */
export const TypeSystemMessage = enumOf('Action', 'Negative', 'Positive');
export type TypeSystemMessage = keyof typeof TypeSystemMessage;
