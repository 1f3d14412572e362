import type { useApolloClient } from '@/core/graphql/hooks';
import { getManageGuest } from '@/screens/App/host/guests/manageGuestsDocuments';
import { askAnew } from './askAnew';

/**
 * Asks for a guest's details again, also when the host has closed them since: the cache would go on with the old
 * ones. Says whether they have come.
 */
export const refreshGuest = (client: ReturnType<typeof useApolloClient>, userId: string) =>
  askAnew(client, { query: getManageGuest, variables: { input: { userId } } });
