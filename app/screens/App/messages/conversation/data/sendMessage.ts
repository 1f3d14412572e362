import { TIME_SHOW_ALERT } from '@/core/constants';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { waitOutOutage } from '@/core/graphql/connectionStore';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';
import { systemAlert } from '@/platform/systemAlert';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { chatConfiguration } from './chatConfiguration';
import { sendMessageMutation } from './conversationDocuments';
import { changeConversation, getConversation } from './conversationStore';
import { loadMissed } from './loadConversation';
import { inOrder } from './mergePages';
import { type HeldMessage, isPending, reconcileSentMessage } from './reconcileMessages';

/** After this a message counts as not sent. Before it is sent again, the server is asked whether it has it. */
const TIMEOUT_MS = 20_000;

type Sending = {
  client: GraphQLClient;
  personId: string;
  onSent(message: MessageEntity): void;
};

/** How far a phone's clock may be ahead of the server's before its messages look older than they are. */
const CLOCK_TOLERANCE_MS = 2 * 60_000;

let count = 0;

/** Puts a message into the conversation before the server knows it. Returns its id there. */
export function addPending(personId: string, text: string) {
  count += 1;
  const id = `${Date.now()}-${count}${chatConfiguration.configuration.pendingMessageSuffix}`;
  const { messages, roomId = '' } = getConversation(personId);
  const createdAt = new Date().toISOString();
  const newestKnown = messages.find((message) => !isPending(message));
  const pending: HeldMessage = {
    __typename: 'MessageEntity',
    id,
    message: text,
    senderId: userStore.getState().user?.id ?? '',
    receiverId: personId,
    roomId,
    createdAt,
    updatedAt: createdAt,
    readAt: null,
    bookingId: null,
    type: 'Message',
    typeSystemMessage: null,
    automated: false,
    metadata: null,
    writtenAfter: newestKnown
      ? { id: newestKnown.id, createdAt: newestKnown.createdAt }
      : { id: 'none', createdAt: new Date(Date.now() - CLOCK_TOLERANCE_MS).toISOString() },
  };
  changeConversation(personId, { messages: inOrder([pending, ...messages]) });
  return id;
}

const findPending = (personId: string, id: string) =>
  getConversation(personId).messages.find((message) => message.id === id);

const queues = new Map<string, Promise<void>>();

/** Sends a pending message once those before it are through, so that they arrive in the order of their writing. */
export function sendPendingMessage(sending: Sending, id: string, isRepeated = false) {
  const { personId } = sending;
  const { sendingIds, failedIds } = getConversation(personId);
  if (sendingIds.includes(id)) return;
  changeConversation(personId, {
    sendingIds: [...sendingIds, id],
    failedIds: failedIds.filter((failed) => failed !== id),
  });

  const hasSignedOut = watchSession();
  const turn = (queues.get(personId) ?? Promise.resolve()).then(async () => {
    if (hasSignedOut()) return;
    let refusal = await deliver(sending, id, isRepeated, hasSignedOut);
    // Without a connection it waits, and those after it do too.
    while (refusal && !refusal.isBlocked && (await waitOutOutage()) && !hasSignedOut()) {
      refusal = await deliver(sending, id, true, hasSignedOut);
    }
    if (hasSignedOut()) return;

    const conversation = getConversation(personId);
    const hasFailed = !!refusal && !!findPending(personId, id);
    changeConversation(personId, {
      sendingIds: conversation.sendingIds.filter((sent) => sent !== id),
      ...(hasFailed && { failedIds: [...conversation.failedIds, id] }),
      ...(refusal?.isBlocked && { blockedMessage: refusal.reason }),
    });
    // The open conversation says so itself.
    const isTold = refusal?.isBlocked && (conversation.isOpen || conversation.blockedMessage);
    if (refusal && hasFailed && !isTold) tellFailure(sending, id, refusal);
  });
  queues.set(personId, turn);
  void turn.then(() => queues.get(personId) === turn && queues.delete(personId));
}

/** In the words that its writer reads. */
type Refusal = { isBlocked: boolean; reason?: string };

const SERVER_ERROR = 'The server responded with an error while sending your message.';
const NO_ANSWER = "Your message may not have arrived. If you try again, it won't be sent twice.";

async function deliver(
  { client, personId, onSent }: Sending,
  id: string,
  isRepeated: boolean,
  hasSignedOut: () => boolean,
): Promise<Refusal | undefined> {
  // The answer to the first try may have been lost on its way, and the message be there.
  const { writtenAfter } = findPending(personId, id) ?? {};
  if (isRepeated && !(await loadMissed(client, personId, writtenAfter)))
    return { isBlocked: false, reason: NO_ANSWER };
  const pending = findPending(personId, id);
  if (!pending || hasSignedOut()) return;

  const answer = await client
    .mutate({
      mutation: sendMessageMutation,
      variables: { input: { message: pending.message, participantUserId: personId } },
      context: { skipGenericErrorHandler: true, timeoutMs: TIMEOUT_MS },
    })
    .catch((error: unknown) => ({ data: undefined, error }));
  if (hasSignedOut()) return;

  const { done, message } = readMutationAnswer(answer);
  const sent = answer.data?.sendMessage;
  if (sent?.__typename === 'ConversationBlockedError') return { isBlocked: true, reason: message };
  // What the server gives back it has stored, whatever else it says.
  if (!sent?.message && !done)
    return { isBlocked: false, reason: mayStillHappen(answer.error) ? NO_ANSWER : SERVER_ERROR };
  if (!sent?.message) return void (await loadMissed(client, personId));

  const { next } = reconcileSentMessage(getConversation(personId).messages, id, sent.message);
  changeConversation(personId, { messages: inOrder(next) });
  onSent(sent.message);
}

/** Those whose failure is told by the coming alert. */
let untold: { sending: Sending; id: string; hasSignedOut(): boolean }[] = [];

function tellFailure(sending: Sending, id: string, { isBlocked, reason }: Refusal) {
  const title = 'Unable to send message';
  const hasSignedOut = watchSession();
  if (isBlocked) {
    setTimeout(() => !hasSignedOut() && systemAlert.show(title, reason), TIME_SHOW_ALERT);
    return;
  }

  untold.push({ sending, id, hasSignedOut });
  if (untold.length > 1) return;
  setTimeout(() => {
    const failed = untold.filter(
      (each) => !each.hasSignedOut() && findPending(each.sending.personId, each.id),
    );
    untold = [];
    if (failed.length === 0) return;
    systemAlert.show(title, reason, [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'Retry',
        onPress() {
          for (const each of failed) sendPendingMessage(each.sending, each.id, true);
        },
      },
    ]);
  }, TIME_SHOW_ALERT);
}
