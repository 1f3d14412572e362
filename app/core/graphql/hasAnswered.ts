import { NetworkStatus } from '@apollo/client';

/** Whether the server has answered a query since it began. What is shown before that comes from the cache. */
export const hasAnswered = ({ networkStatus }: { networkStatus: NetworkStatus }) =>
  networkStatus === NetworkStatus.ready || networkStatus === NetworkStatus.fetchMore;
