import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { UNAUTHENTICATED, UNEXPECTED_ANSWER } from '@/core/logging/getErrorMessage';
import { showToast } from './showToast';
import { ToastTypes } from './ToastTypes';

type Answer = Parameters<typeof readMutationAnswer>[0];
type Options = Parameters<typeof readMutationAnswer>[1] & {
  /** The screen's own, which stand above the server's. */
  words?: string;
};

export const UNANSWERED = 'That did not work. Please check your connection and try again.';
/** Nobody has answered, so it may have been done. */
export const UNCERTAIN =
  'We lost the connection and cannot tell whether that worked. Please check, and try again if it did not.';

/**
 * Whether the server has not done what was asked, as far as anybody knows; the person then reads why. For a mutation
 * that is sent with `ownErrors`.
 */
export function tellRefusal(answer: Answer, { words, ...options }: Options = {}) {
  const { done, message } = readMutationAnswer(answer, options);
  const isAnswered = !answer.error || isServerRefusal(answer.error);
  if (isAnswered) return tellUndone({ done, message: message ?? UNEXPECTED_ANSWER }, words);
  // The screen's words would say that it was not done.
  return mayStillHappen(answer.error)
    ? tellUndone({ done, message: UNCERTAIN })
    : tellUndone({ done }, words);
}

/** The same for an answer that is read already, whose message is the server's own. */
export function tellUndone({ done, message }: MutationAnswer, words?: string) {
  const reason = message || UNANSWERED;
  // The end of a session is told by what ends it.
  const isTold = message === UNAUTHENTICATED;
  if (!done && !isTold)
    showToast({ type: ToastTypes.API_ERROR, text1: words ?? reason, text2: words && reason });
  return !done;
}
