import { Logger } from '@/core/logging/Logger';
import { userStore } from '@/core/stores/userStore';
import { storage } from '@/platform/storage';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { type HeldMessage, isPending } from './reconcileMessages';

export const UNSENT_KEY = 'unsent-messages';

/** All that the phone keeps of a conversation, and only while something in it is not sent. */
type Unsent = {
  messages: HeldMessage[];
  failedIds: readonly string[];
  blockedMessage?: string;
  otherParticipant?: UserEntity;
};

/** The text on the phone. Most changes of a conversation leave it as it is. */
let kept: string | undefined;

/** By the other person's id. What somebody else wrote, whose sign-out was cut short, stays out. */
export function readUnsent(text: string) {
  kept = text;
  const userId = userStore.getState().user?.id;
  const isOwn = ({ messages }: Unsent) => messages.every(({ senderId }) => senderId === userId);
  return Object.entries<Unsent>(JSON.parse(text)).filter(([, unsent]) => isOwn(unsent));
}

const unsentOf = ({ messages, failedIds, blockedMessage, otherParticipant }: Unsent): Unsent => ({
  messages: messages.filter(isPending),
  failedIds,
  blockedMessage,
  otherParticipant,
});

export function keepUnsent(conversations: Readonly<Record<string, Unsent>>) {
  const unsent = Object.entries(conversations)
    .map(([personId, conversation]) => [personId, unsentOf(conversation)] as const)
    .filter(([, { messages }]) => messages.length > 0);
  const text = unsent.length > 0 ? JSON.stringify(Object.fromEntries(unsent)) : undefined;
  if (text === kept) return;

  kept = text;
  const change = text ? storage.setItem(UNSENT_KEY, text) : storage.removeItem(UNSENT_KEY);
  change.catch((error) => Logger.ddReport(error));
}
