/*
 * Hands the pending messages found in the conversations to their sending queues, and resolves once
 * they are queued.
 */
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { appStore } from '@/core/stores/appStore';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { allConversations } from './conversationStore';
import { isPending } from './reconcileMessages';
import { sendPendingMessage } from './sendMessage';
import { trackSent } from './trackSent';

/** Sends what waited for a connection when the app was closed. What had failed waits for its writer. */
export async function sendUnsentMessages(client: GraphQLClient) {
  const isHost = appStore.getState().appView === 'host';
  for (const [personId, { messages, failedIds }] of await allConversations()) {
    const onSent = (message: MessageEntity) => trackSent(message, personId, { isHost });
    const waiting = messages.filter((message) => isPending(message) && !failedIds.includes(message.id));
    // The list is newest first, so it is reversed to queue the oldest first. `true` marks a
    // repeat: the server is asked for missed messages before anything is sent again.
    for (const { id } of waiting.reverse()) sendPendingMessage({ client, personId, onSent }, id, true);
  }
}
