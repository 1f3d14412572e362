import type { Context } from '../context';
import { userById } from '../data/lookups';
import { shifted } from '../data/time';
import type { World } from '../data/World';
import { addMessage } from './addMessage';
import { chooseReply } from './chooseReply';
import { isBlocked } from './findPartner';
import { messagesOf } from './Message';
import { repliesOf } from './replies';

const SECOND = 1000;
const READS_AFTER = 2 * SECOND;
const TYPES_AFTER = 3 * SECOND;
const ANSWERS_AFTER = 7 * SECOND;
/** The app believes for three seconds that somebody types. */
const TYPES_EVERY = 2 * SECOND;

/** People who are no demo accounts read what they are sent, and answer it. */
export function settleReplies(world: World, now: Date): void {
  for (const [roomId, { personId, toId, heardAt }] of repliesOf(world)) {
    const [person, to] = [userById(world, personId), userById(world, toId)];
    const at = shifted(heardAt, ANSWERS_AFTER);
    const isOver = at <= now || isBlocked(person, to);
    if (isOver) repliesOf(world).delete(roomId);
    if (isBlocked(person, to)) continue;

    const readAt = shifted(heardAt, READS_AFTER);
    const unread = messagesOf(world).filter((each) => each.roomId === roomId && each.receiverId === personId);
    if (readAt <= now) for (const message of unread) message.readAt ??= readAt;

    const text = isOver && chooseReply(world, person, to, at);
    if (text) addMessage(world, { senderId: personId, receiverId: toId, text, at });
  }
}

/** Their phones tell the other side while they type. */
export function publishTyping(world: World, now: Date, publish: Context['publish']): void {
  for (const [roomId, reply] of repliesOf(world)) {
    const next = reply.typedAt ? shifted(reply.typedAt, TYPES_EVERY) : shifted(reply.heardAt, TYPES_AFTER);
    if (next > now) continue;
    reply.typedAt = now;
    publish(`private-room.${roomId}`, 'client-typing', { user: reply.personId });
  }
}
