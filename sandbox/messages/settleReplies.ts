/*
 * Lets people who answer by themselves read, type and reply, on a clock that starts with the last
 * message to them. Both exported functions walk the same waiting replies: `settleReplies` sets
 * read times, removes what is due and writes the answer, while `publishTyping` only sends signals
 * and notes when it did. The words come from `chooseReply`, which looks at what was written since
 * the person's last answer.
 */
import { bookingForChat } from '../booking/bookingForChat';
import type { Context } from '../context';
import { isAhead } from '../data/Booking';
import { listingById, listingsOfHost, userById } from '../data/lookups';
import { shifted } from '../data/time';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { addMessage } from './addMessage';
import { isBlocked } from './findPartner';
import { type Message, messagesOf } from './Message';
import { repliesOf } from './replies';
import { guestTalk, hostTalk, type Line, type Matter } from './smallTalk';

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
    // Times count from `heardAt`, not from the call: heard at 12:00:00 and settled at 12:00:20, a
    // message is read at 12:00:02 and answered at 12:00:07. A block ends the wait without an
    // answer.
    const at = shifted(heardAt, ANSWERS_AFTER);
    const isOver = at <= now || isBlocked(person, to);
    if (isOver) repliesOf(world).delete(roomId);
    if (isBlocked(person, to)) continue;

    const readAt = shifted(heardAt, READS_AFTER);
    // Messages read earlier are in here too; `??=` keeps their time.
    const unread = messagesOf(world).filter((each) => each.roomId === roomId && each.receiverId === personId);
    if (readAt <= now) for (const message of unread) message.readAt ??= readAt;

    const text = isOver && chooseReply(world, person, to, at);
    if (text) addMessage(world, { senderId: personId, receiverId: toId, text, at });
  }
}

/** Their phones tell the other side while they type. */
export function publishTyping(world: World, now: Date, publish: Context['publish']): void {
  for (const [roomId, reply] of repliesOf(world)) {
    // A new message replaces the entry and its `typedAt`, so the three seconds start over.
    const next = reply.typedAt ? shifted(reply.typedAt, TYPES_EVERY) : shifted(reply.heardAt, TYPES_AFTER);
    if (next > now) continue;
    reply.typedAt = now;
    publish(`private-room.${roomId}`, 'client-typing', { user: reply.personId });
  }
}

/** Something that one says to two questions at most, and that differs from what they have just said. */
function chooseReply(world: World, person: User, to: User, now: Date): string | undefined {
  const latest = bookingForChat(person, to, { world, now: () => now });
  const listing = latest
    ? listingById(world, latest.listingId)
    : (listingsOfHost(world, person.id)[0] ?? listingsOfHost(world, to.id)[0]);
  if (!listing) return undefined;
  const booking = latest && isAhead(latest, now) ? latest : undefined;
  const matter: Matter = { name: to.firstName, listing, booking };

  const isTheirs = ({ senderId, receiverId, kind }: Message) =>
    kind === 'Message' && [senderId, receiverId].every((id) => id === person.id || id === to.id);
  const said = messagesOf(world).filter(isTheirs);
  // Without an answer so far this is -1: then everything counts as heard and `before` is empty.
  const lastAnswer = said.findLastIndex(({ senderId }) => senderId === person.id);
  const heard = said.slice(lastAnswer + 1).map(({ text }) => text);
  const before = said[lastAnswer]?.text ?? '';

  const say = (lines: readonly Line[]): string | undefined => {
    const sayable = lines
      .map((line) => (typeof line === 'string' ? line : line(matter)))
      .filter((line) => line && !before.includes(line));
    // The count of messages moves the choice along: with 5 said and 2 lines left, 5 % 2 takes the
    // second. With no line left the index is NaN, which gives undefined.
    return sayable[said.length % sayable.length];
  };
  const { topics, toQuestions, toAnything } = listing.hostId === person.id ? hostTalk : guestTalk;
  const answers = topics
    .filter(({ asks }) => heard.some((text) => asks.test(text)))
    .flatMap((topic) => say(topic.answers) ?? []);
  // Topics answer in the order of their table, not of the questions.
  if (answers.length > 0) return answers.slice(0, 2).join(' ');
  return say(heard.some((text) => text.includes('?')) ? toQuestions : toAnything);
}
