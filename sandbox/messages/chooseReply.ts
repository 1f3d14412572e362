/*
 * Picks a prepared line with which one person answers another. What was written to them since
 * their last message is matched against topics, and general lines serve when no topic fits. The
 * same conversation gives the same choice, as nothing here is random.
 */
import { bookingForChat } from '../booking/bookingForChat';
import { isAhead } from '../data/Booking';
import { listingById, listingsOfHost } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { type Message, messagesOf } from './Message';
import { guestTalk, hostTalk, type Line, type Matter } from './smallTalk';

/** Something that one says to two questions at most, and that differs from what they have just said. */
export function chooseReply(world: World, person: User, to: User, now: Date): string | undefined {
  const latest = bookingForChat(person, to, { world, now: () => now });
  const listing = latest
    ? listingById(world, latest.listingId)
    : (listingsOfHost(world, person.id)[0] ?? listingsOfHost(world, to.id)[0]);
  if (!listing) return undefined;
  // A booking that is no longer ahead still decides the listing, but the lines are not told of it.
  const booking = latest && isAhead(latest, now) ? latest : undefined;
  const matter: Matter = { name: to.firstName, listing, booking };

  const isTheirs = ({ senderId, receiverId, kind }: Message) =>
    kind === 'Message' && [senderId, receiverId].every((id) => id === person.id || id === to.id);
  const said = messagesOf(world).filter(isTheirs);
  // This is -1 if they have not written yet: everything then counts as heard, and no line is ruled
  // out.
  const lastAnswer = said.findLastIndex(({ senderId }) => senderId === person.id);
  const heard = said.slice(lastAnswer + 1).map(({ text }) => text);
  const before = said[lastAnswer]?.text ?? '';

  const say = (lines: readonly Line[]): string | undefined => {
    const sayable = lines
      .map((line) => (typeof line === 'string' ? line : line(matter)))
      .filter((line) => line && !before.includes(line));
    // Seven messages and three lines give index 1. With no line left the index is NaN and the
    // result undefined, which drops the topic.
    return sayable[said.length % sayable.length];
  };
  const { topics, toQuestions, toAnything } = listing.hostId === person.id ? hostTalk : guestTalk;
  const answers = topics
    .filter(({ asks }) => heard.some((text) => asks.test(text)))
    .flatMap((topic) => say(topic.answers) ?? []);
  if (answers.length > 0) return answers.slice(0, 2).join(' ');
  return say(heard.some((text) => text.includes('?')) ? toQuestions : toAnything);
}
