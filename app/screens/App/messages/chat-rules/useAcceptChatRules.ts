/*
 * Sends the acceptance of the chat rules and sorts the answer into three outcomes: recorded,
 * session refused, or failed with a message to show.
 */
import { useRef } from 'react';
import { useSubmit } from '@/components';
import { TIME_SHOW_ALERT } from '@/core/constants';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { endRefusedSession } from '@/core/session/endRefusedSession';
import { userStore } from '@/core/stores/userStore';
import { systemAlert } from '@/platform/systemAlert';
import { acceptChatRules } from './acceptChatRules';

/** Only what the server has recorded counts as accepted. */
export function useAcceptChatRules(onAccepted: () => void) {
  const [send] = useMutation(acceptChatRules, {
    ...ownErrors,
    context: { ...ownErrors.context, skipSessionExpiry: true },
  });
  const comingAlert = useRef<ReturnType<typeof setTimeout>>(undefined);

  return useSubmit(async (isInFront) => {
    // An alert still waiting from the last attempt would otherwise appear during this one.
    clearTimeout(comingAlert.current);
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { accept_chat_rules: true } });
    // An answer for a session that has ended must not change the stored user, who may be somebody
    // else by now.
    if (hasSignedOut()) return;

    if (answer.error) Logger.error(answer.error);
    const { done, message = 'Something went wrong.' } = readMutationAnswer(answer);
    if (done) {
      userStore.getState().updateUser({ accept_chat_rules: true });
      if (isInFront()) onAccepted();
    } else if (answer.error && message === UNAUTHENTICATED) {
      await endRefusedSession();
    } else {
      // The screen is checked when the timer fires and not when it is set, as the person may leave
      // during the wait.
      comingAlert.current = setTimeout(() => {
        if (isInFront()) systemAlert.show(message);
      }, TIME_SHOW_ALERT);
    }
  });
}
