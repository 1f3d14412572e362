import { areaState } from '../data/areaState';
import type { World } from '../data/World';

export type MessageTone = 'Action' | 'Negative' | 'Positive';

/** A host's promo code for people who have stayed with them. */
interface FansOffer {
  promoId: number;
  listingId: number;
}

export interface Message {
  id: number;
  roomId: number;
  /** Of an automated message: whoever brought it about. */
  senderId: number;
  receiverId: number;
  text: string;
  /** As the schema's TypeMessage names it. What people write is a "Message". */
  kind: string;
  /** Only automated messages have one. */
  tone?: MessageTone;
  /** The request or inquiry that it came with. */
  bookingId: number | null;
  fansOffer?: FansOffer;
  /** The special offer that an automated message is about. */
  specialOfferId?: number;
  at: Date;
  readAt: Date | null;
}

/** Oldest first. */
export const messagesOf = areaState((): Message[] => []);

/** Those from some place on, in the order in which they were written: time can bring several at once. */
export function sortMessages(world: World, from = 0): void {
  const messages = messagesOf(world);
  const latest = messages.splice(from);
  const ids = latest.map(({ id }) => id);
  latest.sort((one, other) => one.at.getTime() - other.at.getTime());
  for (const [index, message] of latest.entries()) messages.push(Object.assign(message, { id: ids[index] }));
}

const personal = ['AutomatedMessage', 'FansMessage', 'Message'];

/** Written by the marketplace. A host's own text that it sends for them is still theirs. */
export const isAutomated = ({ kind }: Pick<Message, 'kind'>) => !personal.includes(kind);
