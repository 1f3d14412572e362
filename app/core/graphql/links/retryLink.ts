/*
 * Sends a failed request again: a query after a 5xx status, a mutation only when its answer got
 * lost and its context allows a repeat.
 */
import type { ApolloLink } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { pauseBeforeRetry } from './pauseBeforeRetry';
import { isMutation, isServerFault } from './requestFailures';

declare module '@apollo/client' {
  interface DefaultContext {
    /** Whether a mutation whose answer got lost may be sent again, see `useRepeatableMutation`. */
    mayRepeat?(): boolean;
  }
}

const isWorthARetry = (failure: unknown, operation: ApolloLink.Operation) =>
  isMutation(operation)
    ? mayStillHappen(failure) && !!operation.getContext().mayRepeat?.()
    : isServerFault(failure);

export const retryLink = new RetryLink({
  attempts: { max: 4, retryIf: isWorthARetry },
  // `retry` counts from 1, so the pauses stay below 500, 1000 and 1500 ms.
  delay: (retry) => pauseBeforeRetry(retry),
});
