import { SegmentService } from '@/core/analytics/SegmentService';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { useApolloClient } from '@/core/graphql/hooks';
import { userStore } from '@/core/stores/userStore';
import type { MessageEntity, UserEntity } from '@/screens/App/messages/records/messageEntity';
import { getConversation, useConversation } from './conversationStore';
import { addPending, sendPendingMessage } from './sendMessage';

type Options = {
  otherParticipantId: string;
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

/** Writes to one other person. A message that was not sent is kept, even when its writer leaves the screen. */
export function useSendMessage({ otherParticipantId, ...about }: Options) {
  const client = useApolloClient();
  const isSending = useConversation(otherParticipantId, ({ sendingIds }) => sendingIds.length > 0);
  const failedIds = useConversation(otherParticipantId, (conversation) => conversation.failedIds);
  const blockedMessage = useConversation(otherParticipantId, (conversation) => conversation.blockedMessage);

  const sending = {
    client,
    personId: otherParticipantId,
    onSent: (message: MessageEntity) => trackSent(message, otherParticipantId, about),
  };

  return {
    /** Shows the text in the conversation at once, and sends it. */
    send(text: string) {
      const message = text.trim();
      if (message) sendPendingMessage(sending, addPending(otherParticipantId, message));
    },
    /** Sends one of `failedIds` again. */
    retry: (id: string) => sendPendingMessage(sending, id, true),
    failedIds,
    /** `loadingSendMessage` of the list. */
    isSending,
    /** The server's words, once it has refused a message because one has blocked the other: nothing can be sent. */
    blockedMessage,
  };
}

function trackSent(
  message: MessageEntity,
  personId: string,
  { isHost, booking, receiver }: Omit<Options, 'otherParticipantId'>,
) {
  const { user } = userStore.getState();
  const { otherParticipant, roomId } = getConversation(personId);
  const recipient = otherParticipant ?? receiver;
  const offer = booking?.booking_special_offer;
  const pendingOffer = offer?.status === BookingSpecialOfferStatus.Pending ? offer : undefined;

  SegmentService.trackMessageSent({ senderFirstName: user?.firstname, email: user?.email, isHost });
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
