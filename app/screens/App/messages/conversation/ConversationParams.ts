import type { ConversationListItemBookingStatus } from '@/core/enums/messages';

type Id = string | number;

export type ConversationParams = {
  /** The other person. Names and picture may be empty. */
  receivers: { id: string; firstName: string; lastName: string; imageUrl: string | null }[];
  /**
   * Stands in until the booking between the two is known, and where there is none. Left out by whoever doesn't know it:
   * nobody's links to other sites can be pressed then.
   */
  isHostForThread?: boolean;
  roomId?: Id;
  /** The conversation's last message. */
  messageId?: Id;
  bookingStatus?: ConversationListItemBookingStatus;
  /** After each read receipt. */
  onRead?: () => void;
  /** After the conversation was marked as unread, and left. */
  onUnread?: () => void;
  specialOfferOriginalPrice?: number;
};
