/*
 * Lists a viewer's conversations with one pass over the messages, which notes for each room the
 * last message met and whether a text matches the search. Partners' names are compared only
 * afterwards, so a room whose texts don't fit can still come in by its partner.
 */
import { userById } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { type Message, messagesOf } from './Message';

interface Conversation {
  partner: User;
  latest: Message;
}

/** The latest first. A search looks for its words in the other's name and in every message. */
export function listConversations(world: World, viewer: User, search = ''): Conversation[] {
  const sought = search.trim().toLowerCase();
  const latestIn = new Map<number, Message>();
  const found = new Set<number>();
  for (const message of messagesOf(world)) {
    const { roomId, senderId, receiverId, text } = message;
    if (senderId !== viewer.id && receiverId !== viewer.id) continue;
    // A later message replaces an earlier one, so this relies on messages that come oldest first.
    latestIn.set(roomId, message);
    if (text.toLowerCase().includes(sought)) found.add(roomId);
  }
  return [...latestIn.values()]
    .map((latest) => {
      const partnerId = latest.senderId === viewer.id ? latest.receiverId : latest.senderId;
      return { partner: userById(world, partnerId), latest };
    })
    .filter(
      ({ partner: { firstName, lastName }, latest }) =>
        found.has(latest.roomId) || `${firstName} ${lastName}`.toLowerCase().includes(sought),
    )
    .sort((one, other) => other.latest.id - one.latest.id);
}
