import { readIso } from '@/components/utils/time/readTime';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { chatConfiguration } from './chatConfiguration';

/** A message as an open conversation holds it. */
export type HeldMessage = MessageEntity & {
  /** What an own message was called before the server had it. Its row keeps that key. */
  pendingId?: string;
  /** Of one that is not sent yet: the newest message that was known then. The server's copy can only be newer. */
  writtenAfter?: Mark;
};

/** What tells a message's place among the others. */
export type Mark = Pick<MessageEntity, 'id' | 'createdAt'>;

/** Below 0 when the first is the newer one. Ids grow; only where they are no numbers the time decides. */
export function compareNewestFirst(one: Mark, other: Mark) {
  const difference = Number(other.id) - Number(one.id);
  return Number.isNaN(difference) ? readIso(other.createdAt) - readIso(one.createdAt) : difference;
}

type Key = Pick<MessageEntity, 'senderId' | 'createdAt' | 'message'>;

export const isSystemMessage = (message?: Pick<MessageEntity, 'automated'> | null) => !!message?.automated;

export const isPending = ({ id }: Pick<MessageEntity, 'id'>) =>
  String(id).endsWith(chatConfiguration.configuration.pendingMessageSuffix);

/** Stays the same when a message that was sent gets the server's id. */
export const keyOfMessage = ({ pendingId, id }: Pick<HeldMessage, 'id' | 'pendingId'>) => pendingId ?? id;

const secondOf = ({ createdAt }: Key) => Math.floor(readIso(createdAt) / 1000);

export const messageContentKey = (message: Key, offset = 0) =>
  `${message.senderId}|${secondOf(message) + offset}|${message.message}`;

/** The same words of the same person, at most a second apart. */
export const messageContentMatches = (one: Key, other: Key) =>
  one.message === other.message &&
  [-1, 0, 1].some((offset) => messageContentKey(one, offset) === messageContentKey(other));

const haveSameId = (one: MessageEntity) => (other: MessageEntity) => String(one.id) === String(other.id);

const isStandInFor = (sent: MessageEntity) => (entry: HeldMessage) =>
  isPending(entry) &&
  entry.message === sent.message &&
  String(entry.senderId) === String(sent.senderId) &&
  (!entry.writtenAfter || compareNewestFirst(sent, entry.writtenAfter) < 0);

type Reconciled<Action extends string> = { next: HeldMessage[]; action: Action };

/** Takes in a message that the server has published. `next` is the same list where nothing changes. */
export function reconcileEchoMessage(
  messages: HeldMessage[],
  incoming: MessageEntity,
  isOwn: boolean,
): Reconciled<'skipped-id' | 'replaced-pending' | 'skipped-content' | 'prepended'> & { pendingId?: string } {
  if (messages.some(haveSameId(incoming))) return { next: messages, action: 'skipped-id' };

  const pending = isOwn && messages.find(isStandInFor(incoming));
  if (pending) {
    const pendingId = String(pending.id);
    const next = messages.map((entry) => (entry === pending ? { ...incoming, pendingId } : entry));
    return { next, action: 'replaced-pending', pendingId };
  }

  const isSaid = (entry: MessageEntity) => !isPending(entry) && messageContentMatches(entry, incoming);
  // Whoever writes the same twice in a second means it; only the other person's second copy is an echo.
  if (!isOwn && messages.some(isSaid)) return { next: messages, action: 'skipped-content' };
  return { next: [incoming, ...messages], action: 'prepended' };
}

/**
 * Takes in the server's copy of a message that was sent as `pendingId`. An echo that came first had only the text
 * to go by, and may have replaced another message of the same words: the two then change places.
 */
export function reconcileSentMessage(
  messages: HeldMessage[],
  pendingId: string,
  sent: MessageEntity,
): Reconciled<'replaced-pending' | 'replaced-echo' | 'no-op'> {
  const waiting = messages.find(({ id }) => id === pendingId);
  const echo = messages.find(haveSameId(sent));
  const taken = messages.find((entry) => entry.pendingId === pendingId && entry !== echo);
  const place = echo ?? waiting ?? (taken && messages.find(isStandInFor(sent)));
  if (!place && !taken) return { next: messages, action: 'no-op' };

  const formerId = place && (place.pendingId ?? (isPending(place) ? place.id : undefined));
  const confirmed: HeldMessage = { ...sent, pendingId };
  const next = messages.flatMap((entry) => {
    if (entry === place) return confirmed;
    // Whom the echo had replaced still waits for an answer of its own.
    if (entry === waiting) return formerId ? { ...entry, id: formerId } : [];
    return entry === taken ? { ...entry, pendingId: formerId } : entry;
  });
  return {
    next: place ? next : [confirmed, ...next],
    action: echo ? 'replaced-echo' : 'replaced-pending',
  };
}

/** The fetched messages that are not known yet. The user's own are told apart by their ids alone. */
export function filterMissedMessages<Message extends MessageEntity>(
  fetched: readonly Message[],
  known: readonly MessageEntity[],
  userId?: string,
): Message[] {
  const ids = new Set(known.map(({ id }) => String(id)));
  const isSaid = (message: Message) =>
    known.some((entry) => !isPending(entry) && messageContentMatches(entry, message));
  return fetched.filter(
    (message) => !ids.has(String(message.id)) && (String(message.senderId) === userId || !isSaid(message)),
  );
}
