import { useApolloClient } from '@/core/graphql/hooks';
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { useConversation } from './conversationStore';
import { addPending, sendPendingMessage } from './sendMessage';
import { type SendingContext, trackSent } from './trackSent';

type Options = SendingContext & { otherParticipantId: string };

/** Writes to one other person. A message that was not sent is kept, even when its writer leaves the screen. */
export function useSendMessage({ otherParticipantId, ...about }: Options) {
  const client = useApolloClient();
  const isSending = useConversation(otherParticipantId, ({ sendingIds }) => sendingIds.length > 0);
  const failedIds = useConversation(otherParticipantId, (conversation) => conversation.failedIds);
  const blockedMessage = useConversation(otherParticipantId, (conversation) => conversation.blockedMessage);

  const sending = {
    client,
    personId: otherParticipantId,
    onSent: (message: MessageEntity) => trackSent(message, otherParticipantId, about),
  };

  return {
    /** Shows the text in the conversation at once, and sends it. */
    send(text: string) {
      const message = text.trim();
      if (message) sendPendingMessage(sending, addPending(otherParticipantId, message));
    },
    /** Sends one of `failedIds` again. */
    retry: (id: string) => sendPendingMessage(sending, id, true),
    failedIds,
    /** `loadingSendMessage` of the list. */
    isSending,
    /** The server's words, once it has refused a message because one has blocked the other: nothing can be sent. */
    blockedMessage,
  };
}
