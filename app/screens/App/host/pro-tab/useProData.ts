import { useEffect, useEffectEvent } from 'react';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { fetchProTab } from './fetchProTab';
import { getProTab } from './getProTab';

/** What the tab shows of a listing. Fans come and tools unlock by themselves, so every return asks anew. */
export function useProData(listingId?: string) {
  const client = useApolloClient();
  const { data, loading, refetch } = useQuery(getProTab, {
    variables: { input: { listingId: listingId ?? '' } },
    skip: !listingId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const pro = data?.pro;
  const load = () => void refetch().catch(() => undefined);

  const isFocused = useIsScreenFocused();
  const renew = useEffectEvent(() => {
    if (!listingId || loading) return;
    // A renewal that fails takes nothing away.
    if (pro) fetchProTab(client, listingId).catch(() => undefined);
    else load();
  });
  useEffect(() => {
    if (isFocused) renew();
  }, [isFocused]);

  return { pro, isLoading: loading && !pro, load };
}
