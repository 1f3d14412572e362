import { createLatestRequest, type LatestRequest } from '@/core/lateAnswers/createLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { createUserStore } from '@/core/stores/createUserStore';
import { persist } from '@/core/stores/persist';
import { userStore } from '@/core/stores/userStore';
import { storage } from '@/platform/storage';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { type HeldMessage, isPending } from './reconcileMessages';

export type Conversation = {
  /** Newest first, with what is not sent yet before all others. */
  messages: HeldMessage[];
  /** Known from the first page on. */
  roomId?: string;
  otherParticipant?: UserEntity;
  /** The next older page. */
  currentPage: number;
  hasMoreMessages: boolean;
  isLoading: boolean;
  isLoadingMore: boolean;
  /** Its screen is there, and shows what happens. */
  isOpen: boolean;
  /** The first page did not come. */
  hasFailed: boolean;
  /** The server knows no such person, or none that the user may write to. */
  isUnknownPerson: boolean;
  /** The newest message from before the connection was lost, as long as those after it may be missing. */
  missingSince?: HeldMessage;
  /** Own messages by their pending ids. */
  sendingIds: readonly string[];
  failedIds: readonly string[];
  /** The server's words, once it has refused a message because one of the two has blocked the other. */
  blockedMessage?: string;
  /** A first page makes every other load late. */
  request: LatestRequest;
  firstPage?: Promise<boolean>;
};

const createConversation = (): Conversation => ({
  messages: [],
  currentPage: 1,
  hasMoreMessages: false,
  isLoading: false,
  isLoadingMore: false,
  isOpen: false,
  hasFailed: false,
  isUnknownPerson: false,
  sendingIds: [],
  failedIds: [],
  request: createLatestRequest(),
});

const NEW = createConversation();

/** By the other person's id. What was not sent is still there when its writer comes back, be it after a restart. */
const useConversations = createUserStore<{ byPerson: Readonly<Record<string, Conversation>> }>(() => ({
  byPerson: {},
}));

const UNSENT_KEY = 'unsent-messages';

/** All that the phone keeps of a conversation, and only while something in it is not sent. */
type Unsent = {
  messages: HeldMessage[];
  failedIds: readonly string[];
  blockedMessage?: string;
  otherParticipant?: UserEntity;
};

/** What is stored on the phone, as text. Most changes of a conversation leave it as it is. */
let kept: string | undefined;

/** By the other person's id. What somebody else wrote, whose sign-out was cut short, stays out. */
function readUnsent(text: string) {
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

function keepUnsent(conversations: Readonly<Record<string, Unsent>>) {
  const unsent = Object.entries(conversations)
    .map(([personId, conversation]) => [personId, unsentOf(conversation)] as const)
    .filter(([, { messages }]) => messages.length > 0);
  const text = unsent.length > 0 ? JSON.stringify(Object.fromEntries(unsent)) : undefined;
  if (text === kept) return;

  kept = text;
  const change = text ? storage.setItem(UNSENT_KEY, text) : storage.removeItem(UNSENT_KEY);
  change.catch((error) => Logger.ddReport(error));
}

const restored = persist(useConversations, {
  key: UNSENT_KEY,
  read: (text) => ({
    byPerson: Object.fromEntries(
      readUnsent(text).map(([personId, unsent]) => [personId, { ...createConversation(), ...unsent }]),
    ),
  }),
  write: ({ byPerson = {} }) => keepUnsent(byPerson),
}).catch((error) => Logger.ddReport(error));

/** All there are, once those that an earlier run of the app has left are among them. */
export async function allConversations() {
  await restored;
  return Object.entries(useConversations.getState().byPerson);
}

export const useConversation = <Part>(personId: string, select: (conversation: Conversation) => Part) =>
  useConversations(({ byPerson }) => select(byPerson[personId] ?? NEW));

export function getConversation(personId: string): Conversation {
  const known = useConversations.getState().byPerson[personId];
  if (known) return known;
  const conversation = createConversation();
  useConversations.setState(({ byPerson }) => ({ byPerson: { ...byPerson, [personId]: conversation } }));
  return conversation;
}

export function changeConversation(personId: string, changes: Partial<Conversation>) {
  const conversation = { ...getConversation(personId), ...changes };
  useConversations.setState(({ byPerson }) => ({ byPerson: { ...byPerson, [personId]: conversation } }));
}
