import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

type Answer = Parameters<typeof readMutationAnswer>[0];

/** Whether the server has not done what was asked; the host then reads its words, or else `words`. */
export function tellFailure(answer: Answer, words: string) {
  const { done, message } = readMutationAnswer(answer);
  const isAnswered = !answer.error || isServerRefusal(answer.error);
  if (!done) showToast({ type: ToastTypes.ERROR, text1: (isAnswered && message) || words });
  return !done;
}
