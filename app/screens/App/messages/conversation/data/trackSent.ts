/*
 * Reports one sent message to analytics as two events, a short one and a detailed one. The sender
 * comes from the user store and the other person from the conversation, with the caller's context
 * filling in what is not loaded yet.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { userStore } from '@/core/stores/userStore';
import type { MessageEntity, UserEntity } from '@/screens/App/messages/records/messageEntity';
import { getConversation } from './conversationStore';

export type SendingContext = {
  /** As far as the screen's opener knew them, until the conversation has loaded. */
  receiver?: Partial<Pick<UserEntity, 'firstName' | 'imageUrl'>>;
  /** Unknown while the booking loads. */
  isHost?: boolean;
  booking?: {
    booking_special_offer?: {
      id: string | number;
      status?: string | null;
      special_offer_price?: number | null;
    } | null;
  } | null;
};

export function trackSent(
  message: MessageEntity,
  personId: string,
  { isHost, booking, receiver }: SendingContext,
) {
  const { user } = userStore.getState();
  const { otherParticipant, roomId } = getConversation(personId);
  // The loaded participant replaces the opener's version as a whole; the two are not merged field
  // by field.
  const recipient = otherParticipant ?? receiver;
  const offer = booking?.booking_special_offer;
  // An offer counts only while it is pending. With any other status, or no booking, the event
  // carries false, null and null.
  const pendingOffer = offer?.status === BookingSpecialOfferStatus.Pending ? offer : undefined;

  SegmentService.trackMessageSent({ senderFirstName: user?.firstname, email: user?.email, isHost });
  // Without a client this event is skipped, while the one above is still called.
  SegmentService.client?.userSentMessage({
    messageText: message.message,
    recipientFirstName: recipient?.firstName,
    recipientProfilePhotoURL: recipient?.imageUrl,
    recipientUserId: Number(personId),
    roomId: Number(roomId ?? message.roomId),
    senderFirstName: user?.firstname,
    senderLastName: user?.lastname,
    senderProfilePhotoURL: user?.img_url,
    senderUserId: Number(user?.id),
    lastAssociatedBookingHasPendingSpecialOffer: !!pendingOffer,
    lastAssociatedBookingSpecialOfferId: pendingOffer ? Number(pendingOffer.id) : null,
    lastAssociatedBookingSpecialOfferPrice: pendingOffer?.special_offer_price ?? null,
  });
}
