import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { showError } from '@/core/toast/showError';

type Answer = Parameters<typeof readMutationAnswer>[0];

const UNANSWERED = 'That did not work. Please check your connection and try again.';

/**
 * Whether the server has not done what was asked; the person then reads why. For a mutation that is sent with
 * `ownErrors`.
 */
export function tellRefusal(answer: Answer, options?: Parameters<typeof readMutationAnswer>[1]) {
  const { done, message } = readMutationAnswer(answer, options);
  const isAnswered = !answer.error || isServerRefusal(answer.error);
  return tellUndone({ done, message: isAnswered ? message : undefined });
}

/** The same for an answer that is read already, whose message is the server's own. */
export function tellUndone({ done, message }: MutationAnswer) {
  if (!done) showError(message || UNANSWERED);
  return !done;
}
