import type { RealtimeMessage } from '@/core/realtime/RealtimeEvents';
import { toMessageEntity } from '@/screens/App/messages/records/toMessageEntity';
import type { ConversationListItem } from './conversationListQuery';

// How the list of conversations takes in what the server says later. An item keeps its identity where nothing
// about it has changed, so that its row is not drawn again.

type Items = readonly ConversationListItem[];

export const roomIdOf = ({ message }: ConversationListItem) => String(message.roomId);

/** Whether the row shows a message that waits for this person. */
export const isUnread = ({ message }: ConversationListItem, userId?: string) =>
  !!userId && !message.readAt && String(message.receiverId) === userId;

/** What waits stays in its row, whatever its reader has sent since. */
const mayCover = (item: ConversationListItem, senderId: string | number, userId?: string) =>
  String(senderId) !== userId || !isUnread(item, userId);

/** A page can be older than a message that has come by realtime in the meantime. */
const keepNewerMessages = (current: Items, loaded: Items, userId?: string) =>
  loaded.map((item) => {
    const message = current.find((other) => roomIdOf(other) === roomIdOf(item))?.message;
    return message && Number(message.id) > Number(item.message.id) && mayCover(item, message.senderId, userId)
      ? { ...item, message }
      : item;
  });

const oneOfEachRoom = (items: Items) => {
  const rooms = new Set<string>();
  return items.filter((item) => {
    const isNew = !rooms.has(roomIdOf(item));
    rooms.add(roomIdOf(item));
    return isNew;
  });
};

/** All that is listed gives way to a page that was asked for before some of it came. */
export const mergeFreshPage = (current: Items, page: Items, userId?: string) =>
  oneOfEachRoom(keepNewerMessages(current, page, userId));

/** What has moved down the list in the meantime comes a second time. */
export const appendPage = (current: Items, next: Items) => oneOfEachRoom([...current, ...next]);

/** Only what the rows say of their bookings; their order stays. */
export function takeBookings(current: Items, fresh: Items) {
  const bookings = new Map(fresh.map((item) => [roomIdOf(item), item.bookingForChat]));
  return current.map((item) => {
    const bookingForChat = bookings.get(roomIdOf(item));
    return bookingForChat && bookingForChat !== item.bookingForChat ? { ...item, bookingForChat } : item;
  });
}

const changeRoom = (
  current: Items,
  roomId: string,
  change: (item: ConversationListItem) => ConversationListItem,
) => current.map((item) => (roomIdOf(item) === roomId ? change(item) : item));

/** The row of the message's room takes it, and keeps its place. */
export const takeMessage = (current: Items, incoming: RealtimeMessage, userId?: string) =>
  changeRoom(current, String(incoming.room_id), (item) =>
    Number(incoming.id) >= Number(item.message.id) && mayCover(item, incoming.sender_id, userId)
      ? { ...item, message: toMessageEntity(incoming) }
      : item,
  );

export const markRead = (current: Items, roomId: string, isRead = true) =>
  changeRoom(current, roomId, (item) => ({
    ...item,
    message: { ...item.message, readAt: isRead ? new Date().toISOString() : null },
  }));

/** The viewer has reviewed the stay, and can't do so again. */
export const markReviewed = (current: Items, roomId: string) =>
  changeRoom(current, roomId, (item) => ({
    ...item,
    bookingForChat: item.bookingForChat && {
      ...item.bookingForChat,
      canGuestReview: false,
      canHostReview: false,
    },
  }));

/** The rooms in which a message waits for this person. */
export const findUnreadRoomIds = (items: Items, userId?: string) =>
  items.filter((item) => isUnread(item, userId)).map(roomIdOf);
