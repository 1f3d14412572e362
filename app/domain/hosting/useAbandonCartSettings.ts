import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { renewCache, useRenewal } from '@/core/graphql/renewForms';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { listingAbandonCartSettings, updateAbandonCartSettings } from './abandonCartDocuments';

type Options = {
  listingId?: string;
  skip?: boolean;
  /**
   * The second gives what is known while it asks anew, and keeps it if there is no answer. A form takes the third, as
   * it saves the whole offer.
   */
  fetchPolicy?: 'cache-first' | 'cache-and-network' | 'network-only';
};

/**
 * What a listing's host offers to guests who leave the checkout. Every screen that asks for it sees each change, and
 * tells a failure itself.
 */
export function useAbandonCartSettings({
  listingId = '',
  skip = false,
  fetchPolicy = 'cache-first',
}: Options) {
  const query = { query: listingAbandonCartSettings, variables: { listingId } };
  const client = useApolloClient();
  const isAsked = !skip && !!listingId;
  const { data, loading, refetch, reload } = useQuery(listingAbandonCartSettings, {
    variables: { listingId },
    skip: !isAsked,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  // What is known stays until the answer comes, and also if none does.
  const renew = useRenewal(() => renewCache(client, listingAbandonCartSettings, { listingId }));
  useOnReturn(() => {
    if (isAsked) (data ? renew : reload)();
  });
  const [updateSettings, { loading: updateSettingsLoading }] = useRepeatableMutation(
    updateAbandonCartSettings,
    {
      update(cache, { data: answer }, { variables }) {
        if (!answer || !variables) return;
        const { input } = variables;
        // The server need not repeat what it has saved.
        const settings = answer.updateListingAbandonedCartSettings.settings ?? {
          __typename: 'ListingAbandonedCartSettings',
          ...input,
          listingId: String(input.listingId),
        };
        if (String(settings.listingId) === listingId)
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
    },
  );

  return {
    /** Null where the host has never set it up, undefined where that is not known. */
    currentSettings: data?.listingAbandonedCartSettings.settings,
    settingsLoading: loading,
    updateSettings,
    updateSettingsLoading,
    /** Loads the settings into `currentSettings`, and gives them. Never rejects. */
    fetchSettings: () =>
      refetch({ listingId }).then(
        (answer) => answer.data?.listingAbandonedCartSettings.settings,
        () => undefined,
      ),
  };
}
