import { RetryLink } from '@apollo/client/link/retry';
import { pauseBeforeRetry } from './pauseBeforeRetry';
import { isMutation, isServerFault } from './requestFailures';

export const retryLink = new RetryLink({
  attempts: { max: 4, retryIf: (failure, operation) => !isMutation(operation) && isServerFault(failure) },
  delay: (retry) => pauseBeforeRetry(retry),
});
