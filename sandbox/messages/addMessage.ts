import { listingById } from '../data/lookups';
import type { Room } from '../data/Room';
import { nextId, type World } from '../data/World';
import { type Message, messagesOf } from './Message';

type NewMessage = Omit<Message, 'id' | 'roomId' | 'bookingId'> & {
  listingId: number;
  guestId: number;
  bookingId?: number | null;
};

/** A guest and a host have one room for each listing. */
function findOrOpenRoom(world: World, listingId: number, guestId: number): Room {
  const known = world.rooms.find((room) => room.listingId === listingId && room.guestId === guestId);
  if (known) return known;
  const { hostId } = listingById(world, listingId);
  const room: Room = { id: nextId(world, 'room'), listingId, guestId, hostId, unreadBy: [] };
  world.rooms.push(room);
  return room;
}

/** Keeps a message of the guest or the host in their room, unread by the other. */
export function addMessage(world: World, message: NewMessage): Message {
  const { listingId, guestId, senderId, text, at, bookingId = null } = message;
  const room = findOrOpenRoom(world, listingId, guestId);
  const added = { id: nextId(world, 'message'), roomId: room.id, senderId, text, bookingId, at };
  messagesOf(world).push(added);
  room.unreadBy = [room.guestId, room.hostId].filter((id) => id !== senderId);
  return added;
}
