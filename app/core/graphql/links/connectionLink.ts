import { ApolloLink } from '@apollo/client';
import { tap, throwError, timeout } from 'rxjs';
import { connectionStore } from '@/core/graphql/connectionStore';
import { NETWORK_FAILURE } from '@/core/logging/getErrorMessage';
import { isMutation, isServerFault, statusOf } from './requestFailures';

declare module '@apollo/client' {
  interface DefaultContext {
    /**
     * How long a request may take, where the usual limit does not fit. A mutation has none by itself: give it one
     * only where a lost answer is looked after.
     */
    timeoutMs?: number;
  }
}

const QUERY_TIMEOUT_MS = 10_000;

/** Gives up on a query that stays unanswered, and tells the connection store how requests fare. */
export const connectionLink = new ApolloLink((operation, forward) => {
  // A mutation is waited for: it may have happened, and the user must learn whether it did.
  const usualLimit = isMutation(operation) ? undefined : QUERY_TIMEOUT_MS;
  const first = operation.getContext().timeoutMs ?? usualLimit;
  const giveUp = () => throwError(() => new TypeError(`${NETWORK_FAILURE}: no answer in time`)) as never;
  const answer = first
    ? forward(operation).pipe(timeout<ApolloLink.Result, never[]>({ first, with: giveUp }))
    : forward(operation);

  return answer.pipe(
    tap({
      next: () => connectionStore.getState().markConnected(),
      error(failure) {
        if (statusOf(failure) === undefined || isServerFault(failure))
          connectionStore.getState().suspectOutage();
      },
    }),
  );
});
