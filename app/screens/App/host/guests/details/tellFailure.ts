import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { tellUndone } from '@/core/toast/tellRefusal';

type Answer = Parameters<typeof readMutationAnswer>[0];

/** Whether the server has not done what was asked; the host then reads its words, or else `words`. */
export function tellFailure(answer: Answer, words: string) {
  const { done, message } = readMutationAnswer(answer);
  const isAnswered = !answer.error || isServerRefusal(answer.error);
  return tellUndone({ done, message: (isAnswered && message) || words });
}
