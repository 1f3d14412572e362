import { areaState } from '../data/areaState';

export type MessageTone = 'Action' | 'Negative' | 'Positive';

/** A host's promo code for people who have stayed with them. */
export interface FansOffer {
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

const personal = ['AutomatedMessage', 'FansMessage', 'Message'];

/** Written by the marketplace. A host's own text that it sends for them is still theirs. */
export const isAutomated = ({ kind }: Pick<Message, 'kind'>) => !personal.includes(kind);
