import { RetryLink } from '@apollo/client/link/retry';
import { isMutation, isServerFault } from './requestFailures';

export const retryLink = new RetryLink({
  attempts: { max: 4, retryIf: (failure, operation) => !isMutation(operation) && isServerFault(failure) },
  delay: (retry) => Math.random() * Math.min(1500, 250 * 2 ** retry),
});
