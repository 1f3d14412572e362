import { ApolloLink } from '@apollo/client';
import { tap, throwError, timeout } from 'rxjs';
import { connectionStore } from '@/core/graphql/connectionStore';
import { NETWORK_FAILURE } from '@/core/logging/getErrorMessage';
import { isMutation, isServerFault, statusOf } from './requestFailures';

declare module '@apollo/client' {
  interface DefaultContext {
    /** How long a query may take, where the usual limit does not fit. */
    timeoutMs?: number;
  }
}

const QUERY_TIMEOUT_MS = 10_000;

/** Gives up on a query that stays unanswered, and tells the connection store how requests fare. */
export const connectionLink = new ApolloLink((operation, forward) => {
  const limit = timeout<ApolloLink.Result, never[]>({
    first: operation.getContext().timeoutMs ?? QUERY_TIMEOUT_MS,
    with: () => throwError(() => new TypeError(`${NETWORK_FAILURE}: no answer in time`)) as never,
  });
  // A mutation is always waited for: it may have happened, and the user must learn whether it did.
  const answer = isMutation(operation) ? forward(operation) : forward(operation).pipe(limit);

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
