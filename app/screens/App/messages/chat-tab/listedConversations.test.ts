/*
 * Checks how fresh pages, further pages and incoming messages are merged into the list of
 * conversations. Rooms are written as short strings such as '2:101', which `row` turns into items
 * and `show` turns back, so each case reads as lists before and after. The later tests look at
 * which rooms count as unread and at what an own message may replace.
 */
import type { RealtimeMessage } from '@/core/realtime/RealtimeEvents';
import type { ConversationListItem } from './conversationListQuery';
import { appendPage, findUnreadRoomIds, mergeFreshPage, roomIdOf, takeMessage } from './listedConversations';

/** The latest message of a room, "7" or "7:id". */
function row(text: string) {
  // '7' becomes message 100 of room 7, and '7:102' message 102 of it.
  const [roomId, id = '100'] = text.split(':');
  return { message: { roomId, id, message: `${id} in ${roomId}`, receiverId: '1' } } as ConversationListItem;
}

const rows = (...texts: string[]) => texts.map(row);
const show = (items: readonly ConversationListItem[]) =>
  items.map((item) => (item.message.id === '100' ? roomIdOf(item) : `${roomIdOf(item)}:${item.message.id}`));

// In the second case the page gives the order, 2 before 1, but room 1 keeps message 102 because
// the page brought only 101.
test.each<[string, typeof mergeFreshPage, string[], string[], string[]]>([
  ['a fresh page replaces a list that is no longer', mergeFreshPage, ['1', '2'], ['3', '1'], ['3', '1']],
  ['a message that came meanwhile stays', mergeFreshPage, ['1:102', '2'], ['2', '1:101'], ['2', '1:102']],
  ['a room that is listed twice shows once', mergeFreshPage, ['1'], ['2', '2', '1'], ['2', '1']],
  ['what moved down comes once', appendPage, ['1', '2'], ['2', '3'], ['1', '2', '3']],
])('%s', (_, merge, current, loaded, expected) => {
  expect(show(merge(rows(...current), rows(...loaded)))).toEqual(expected);
});

const incoming = {
  id: 101,
  room_id: '2',
  sender_id: 5,
  message: 'The gate is open.',
  created_at: '2027-06-21 19:00:00',
  metadata: null,
} satisfies RealtimeMessage;

// In the first case both spellings are present and the misspelt one must win: user 1 has the
// message unread although receiver_id says 9.
test.each<[string, Partial<RealtimeMessage>, string[]]>([
  ['to me, in the old spelling', { reciever_id: 1, receiver_id: 9 }, ['2']],
  ['to me', { receiver_id: 1 }, ['2']],
  ['from my other phone', { receiver_id: 5 }, []],
  ['that is older than what the row shows', { receiver_id: 5, id: 99 }, ['2']],
])('a message %s stays where its room is', (_, more, unread) => {
  const read = { readAt: '2027-06-21 18:00:00' };
  // All rows start as read, so an unread room can only come from the message taken or from the
  // null set on the next line.
  const current = rows('1', '2', '3').map((item) => ({ ...item, message: { ...item.message, ...read } }));
  if (more.id) Object.assign(current[1]?.message ?? {}, { readAt: null });
  const taken = takeMessage(current as ConversationListItem[], { ...incoming, ...more });
  expect(taken.map(roomIdOf)).toEqual(['1', '2', '3']);
  expect(taken[1]?.message.message).toBe(more.id ? '100 in 2' : incoming.message);
  expect(findUnreadRoomIds(taken, '1')).toEqual(unread);
  // `toBe` asks for the very same object, since a copy would have its row drawn again.
  expect(taken[0]).toBe(current[0]);
});

test('what waits stays in its row, or comes back to it, whatever its reader has written since', () => {
  const [own] = rows('2:102');
  Object.assign(own?.message ?? {}, { senderId: '1', receiverId: '5' });
  // The own message 102 is newer than the page's 101, yet 101 waits unread for user 1 and must not
  // be covered.
  const waiting = mergeFreshPage(own ? [own] : [], rows('2:101'), '1');
  expect(show(waiting)).toEqual(['2:101']);
  expect(show(takeMessage(waiting, { ...incoming, id: 103, sender_id: 1 }, '1'))).toEqual(['2:101']);
});
