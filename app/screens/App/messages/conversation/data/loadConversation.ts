import type { GraphQLClient } from '@/core/graphql/clientRef';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { userStore } from '@/core/stores/userStore';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { chatConfiguration } from './chatConfiguration';
import { conversationQuery } from './conversationDocuments';
import { type Conversation, changeConversation, getConversation } from './conversationStore';
import { addMissed, addOlderPage, startAnew } from './mergePages';
import { compareNewestFirst, isPending, type Mark } from './reconcileMessages';

const { messagesPerPage } = chatConfiguration.configuration;

type Failure = { error: unknown };

async function askForPage(client: GraphQLClient, personId: string, page: number) {
  const input = { participantUserId: Number(personId), page, pageSize: messagesPerPage };
  const { data } = await client.query({
    query: conversationQuery,
    variables: { input },
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });
  const answer = data?.conversation;
  if (answer?.__typename !== 'ConversationResponse' || String(answer.participant.id) !== personId) return;
  const room = { roomId: String(answer.roomId), otherParticipant: answer.participant };
  return { messages: answer.messages, room };
}

const userId = () => userStore.getState().user?.id;
const idsOf = (messages: readonly MessageEntity[]) => new Set(messages.map(({ id }) => String(id)));
const stored = (personId: string) =>
  getConversation(personId).messages.filter((message) => !isPending(message));
const reachBackTo = (messages: readonly MessageEntity[], mark?: Mark) =>
  !mark || messages.some((message) => compareNewestFirst(message, mark) >= 0);

/** Begins again with the newest messages. Those on screen stay until the others are here. */
export function loadFirstPage(client: GraphQLClient, personId: string): Promise<Failure | undefined> {
  const isLate = getConversation(personId).request.begin();
  const known = idsOf(stored(personId));

  async function load() {
    try {
      const answer = await askForPage(client, personId, 1);
      if (isLate()) return;
      const loaded = answer && {
        messages: startAnew(getConversation(personId).messages, answer.messages, known, userId()),
        ...answer.room,
        hasMoreMessages: answer.messages.length >= messagesPerPage,
        currentPage: 2,
        missingSince: undefined,
      };
      changeConversation(personId, { isUnknownPerson: !answer, ...loaded });
    } catch (error) {
      if (isLate()) return;
      Logger.error(error);
      changeConversation(personId, { hasFailed: true });
      return { error };
    } finally {
      if (!isLate()) changeConversation(personId, { isLoading: false, firstPage: undefined });
    }
  }

  const outcome = load();
  const firstPage = outcome.then((failure) => !failure);
  changeConversation(personId, {
    currentPage: 1,
    isLoading: true,
    isLoadingMore: false,
    hasFailed: false,
    firstPage,
  });
  return outcome;
}

/** Adds the next older page, or, where new messages have moved all of it down, the one after. */
export async function loadOlderPage(client: GraphQLClient, personId: string): Promise<Failure | undefined> {
  const isLate = getConversation(personId).request.join();
  changeConversation(personId, { isLoadingMore: true });
  try {
    for (let isDone = false; !isDone; ) {
      const { currentPage } = getConversation(personId);
      const answer = await askForPage(client, personId, currentPage);
      if (isLate() || !answer) return;

      const known = idsOf(stored(personId));
      const hasMoreMessages = answer.messages.length >= messagesPerPage;
      changeConversation(personId, {
        ...answer.room,
        messages: addOlderPage(getConversation(personId).messages, answer.messages),
        currentPage: currentPage + 1,
        hasMoreMessages,
      });
      const isNews = answer.messages.some(({ id }) => !known.has(String(id)));
      isDone = isNews || !hasMoreMessages || (currentPage - 1) * messagesPerPage >= known.size;
    }
  } catch (error) {
    if (isLate()) return;
    Logger.error(error);
    return { error };
  } finally {
    if (!isLate()) changeConversation(personId, { isLoadingMore: false });
  }
}

/** All that a conversation holds once it is left: it is there at the next look, until the newest page has come. */
export function keepNewestPage(personId: string) {
  const { messages, hasMoreMessages, isLoadingMore, request } = getConversation(personId);
  if (isLoadingMore) request.drop();
  const kept = messages.filter(isPending).length + messagesPerPage;
  changeConversation(personId, {
    messages: messages.slice(0, kept),
    hasMoreMessages: hasMoreMessages || messages.length > kept,
    isLoadingMore: false,
    isOpen: false,
    currentPage: 2,
  });
}

/**
 * Adds what has come since the connection was lost or the screen left, and all that is newer than `since`. Tells
 * whether nothing of it can be missing now.
 */
export async function loadMissed(client: GraphQLClient, personId: string, since?: Mark): Promise<boolean> {
  const hasSignedOut = watchSession();
  // A newer first page, as when the screen is opened again, says nothing yet of what is missing.
  const startOver = () => !hasSignedOut() && loadMissed(client, personId, since);

  // What it is asked for may have come after the first page left the server.
  const hasBegun = await getConversation(personId).firstPage;
  if (hasBegun === false) return false;
  const { request, roomId, hasFailed, missingSince = stored(personId)[0] } = getConversation(personId);
  if (!roomId || hasFailed) {
    const loading = loadFirstPage(client, personId);
    const isOutdated = request.join();
    const failure = await loading;
    if (isOutdated()) return startOver();
    const isWhole = !getConversation(personId).hasMoreMessages || reachBackTo(stored(personId), since);
    return !failure && (isWhole || startOver());
  }

  const isLate = request.join();
  // Kept until a resync succeeds: what arrives live meanwhile would hide the gap below it.
  changeConversation(personId, { missingSince });
  const fetched: MessageEntity[] = [];
  let changes: Partial<Conversation> = {};
  try {
    for (let page = 1; ; page += 1) {
      const answer = await askForPage(client, personId, page);
      if (isLate()) return startOver();
      if (!answer) return false;

      const seen = idsOf(fetched);
      const news = answer.messages.filter(({ id }) => !seen.has(String(id)));
      fetched.push(...news);
      const isFull = answer.messages.length >= messagesPerPage;
      changes = missingSince ? answer.room : { ...answer.room, hasMoreMessages: isFull, currentPage: 2 };
      const meetsKnown = reachBackTo(fetched, missingSince) && reachBackTo(fetched, since);
      if (meetsKnown || news.length === 0 || !isFull) break;
    }
  } catch (error) {
    if (!isLate()) Logger.error(error);
    return false;
  }
  changeConversation(personId, {
    messages: addMissed(getConversation(personId).messages, fetched, userId()),
    missingSince: undefined,
    ...changes,
  });
  return true;
}
