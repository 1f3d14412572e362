import { useSubmit } from '@/components/form/useSubmit';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { Logger } from '@/core/logging/Logger';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { markUnreadMutation } from './data/conversationDocuments';
import { getConversation } from './data/conversationStore';

/** Leaves the conversation for later: it closes, as looking at it longer would count as reading. */
export function useMarkUnread(participantUserId: string, onUnread?: () => void) {
  const [markUnread] = useMutation(markUnreadMutation, ownErrors);

  const [markConversationUnread] = useSubmit(async (isInFront) => {
    const answer = await markUnread({ variables: { input: { participantUserId } } });
    if (readMutationAnswer(answer).done) {
      if (isInFront()) goBackIfAble();
      onUnread?.();
      return;
    }
    Logger.ddReport({
      name: 'Mark unread',
      message: 'Error marking message as unread',
      stacktrace: answer.error ?? answer.data?.markUnread,
    });
    const [latest] = getConversation(participantUserId).messages;
    const isOwn = String(latest?.senderId) === userStore.getState().user?.id;
    if (isInFront()) showError(isOwn ? "There's nothing new to mark as unread" : 'Something went wrong');
  });
  return markConversationUnread;
}
