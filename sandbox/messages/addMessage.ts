/*
 * Stores a message between two people, then announces it and registers it for a reply.
 */
import { nextId, type World } from '../data/World';
import { type Message, messagesOf } from './Message';
import { announceMessage } from './messageNews';
import { awaitReply } from './replies';
import { roomOf } from './roomOf';

export type NewMessage = Pick<Message, 'at' | 'receiverId' | 'senderId' | 'text'> &
  Partial<Pick<Message, 'bookingId' | 'fansOffer' | 'kind' | 'readAt' | 'specialOfferId' | 'tone'>>;

/** Keeps a message in the room of the two, unread by its receiver. */
export function addMessage(world: World, message: NewMessage): Message {
  const roomId = roomOf(world, message.senderId, message.receiverId).id;
  // The order of the spread matters: a caller may replace the defaults above it, but never the id
  // or the room below it.
  const added = {
    kind: 'Message',
    bookingId: null,
    readAt: null,
    ...message,
    id: nextId(world, 'message'),
    roomId,
  };
  messagesOf(world).push(added);
  announceMessage(world, added);
  awaitReply(world, added);
  return added;
}
