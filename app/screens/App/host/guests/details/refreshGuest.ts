import type { useApolloClient } from '@/core/graphql/hooks';
import { getManageGuest } from '@/screens/App/host/guests/manageGuestsDocuments';

/**
 * Asks for a guest's details again, also when the host has closed them since: the cache would go on with the old
 * ones. Says whether they have come.
 */
export const refreshGuest = (client: ReturnType<typeof useApolloClient>, userId: string) =>
  client
    .query({
      query: getManageGuest,
      variables: { input: { userId } },
      fetchPolicy: 'network-only',
      context: { skipGenericErrorHandler: true },
    })
    .then(
      () => true,
      () => false,
    );
