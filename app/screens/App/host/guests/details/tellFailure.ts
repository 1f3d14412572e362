import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { UNCERTAIN } from '@/core/toast/tellRefusal';

type Answer = Parameters<typeof readMutationAnswer>[0];

/** Whether the server has not done what was asked; the host then reads its words, or else `words`. */
export function tellFailure(answer: Answer, words: string) {
  const { done, message } = readMutationAnswer(answer);
  const isAnswered = !answer.error || isServerRefusal(answer.error);
  const unanswered = mayStillHappen(answer.error) ? UNCERTAIN : words;
  if (!done) showToast({ type: ToastTypes.ERROR, text1: isAnswered ? message || words : unanswered });
  return !done;
}
