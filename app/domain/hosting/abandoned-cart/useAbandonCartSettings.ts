import { useApolloClient, useMutation, useQuery } from '@/core/graphql/hooks';
import { listingAbandonCartSettings, updateAbandonCartSettings } from './abandonCartDocuments';

type Options = { listingId?: string; skip?: boolean };

/** What a listing's host offers to guests who leave the checkout. Every screen that asks for it sees each change. */
export function useAbandonCartSettings({ listingId = '', skip = false }: Options) {
  const client = useApolloClient();
  const query = { query: listingAbandonCartSettings, variables: { listingId } };
  const { data, loading, refetch } = useQuery(listingAbandonCartSettings, {
    variables: { listingId },
    skip: skip || !listingId,
    fetchPolicy: 'cache-first',
  });
  const [updateSettings, { loading: updateSettingsLoading }] = useMutation(updateAbandonCartSettings, {
    update(cache, answer) {
      const settings = answer.data?.updateListingAbandonedCartSettings.settings;
      const isAnswered = settings && String(settings.listingId) === listingId;
      if (isAnswered)
        cache.writeQuery({
          ...query,
          data: {
            listingAbandonedCartSettings: {
              __typename: 'GetListingAbandonedCartSettingsResponse',
              settings,
            },
          },
        });
    },
  });

  return {
    currentSettings: data?.listingAbandonedCartSettings.settings,
    settingsLoading: loading,
    updateSettings,
    updateSettingsLoading,
    /** From the server, also where the hook itself asks for nothing. Rejects on a failure. */
    async fetchSettings() {
      const answer = await refetch({ listingId });
      if (answer.data && !answer.error) client.writeQuery({ ...query, data: answer.data });
      return answer;
    },
  };
}
