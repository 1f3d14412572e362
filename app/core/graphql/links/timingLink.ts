/*
 * Logs each answer with the time it took, or its first error if that is worth a log entry; a
 * request that fails without an answer passes through unlogged.
 */
import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { hasIgnorableErrorMessage } from '@/core/logging/hasIgnorableErrorMessage';
import { monitoring } from '@/platform/monitoring';
import { logFailure } from './errorLink';
import { variablesForLog } from './variablesForLog';

export const timingLink = new ApolloLink((operation, forward) => {
  // Taken before the request is handed on, so `msSpent` includes the work of the links behind this
  // one.
  const leftAt = Date.now();
  return forward(operation).pipe(
    tap(({ errors }) => {
      const firstError = errors?.[0];
      if (firstError && !hasIgnorableErrorMessage(firstError.message)) {
        logFailure(operation, { errors: firstError.message });
        return;
      }
      const { operationName, variables } = operation;
      monitoring.log('info', `Successful request ${operationName}`, {
        infoMeta: { operationName, variables: variablesForLog(variables), msSpent: Date.now() - leftAt },
      });
    }),
  );
});
