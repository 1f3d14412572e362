/*
 * Converts a realtime message, with its snake_case keys and loosely typed ids, into the shape of a
 * loaded one, so that both can be handled alike.
 */
import { TypeMessage } from '@/core/enums/messages';
import type { RealtimeMessage } from '@/core/realtime/RealtimeEvents';
import type { MessageEntity } from './messageEntity';

type Viewer = { userId?: string; isHost?: boolean };

/**
 * Only null and undefined become empty text; an id of 0 stays '0'.
 */
const textOf = (id?: string | number | null) => (id == null ? '' : String(id));

/** A published message in the form of those that were loaded. */
export function toMessageEntity(message: RealtimeMessage, { userId, isHost }: Viewer = {}): MessageEntity {
  // Only a host's view of a newly created offer gets the type name and the viewer's id as
  // `hostId`. Otherwise the spread of a falsy value adds nothing.
  const isOwnOffer = isHost && message.type === TypeMessage.SpecialOfferCreated;
  const metadata = {
    ...message.metadata,
    ...(isOwnOffer && { __typename: 'SpecialOfferMessageMetadata', hostId: userId }),
  };
  // The creation time also fills `updatedAt`, and a published message starts out unread.
  return {
    __typename: 'MessageEntity',
    id: String(message.id),
    bookingId: message.booking_id == null ? null : String(message.booking_id),
    senderId: String(message.sender_id),
    receiverId: textOf(message.reciever_id ?? message.receiver_id),
    message: message.message,
    createdAt: String(message.created_at),
    updatedAt: String(message.created_at),
    automated: !!message.automated,
    type: message.type as TypeMessage,
    typeSystemMessage: (message.typeSystemMessage ?? null) as MessageEntity['typeSystemMessage'],
    readAt: null,
    roomId: String(message.room_id),
    metadata: metadata as MessageEntity['metadata'],
  };
}
