/*
 * Queries the lists of the signed-in user and puts the answer into the favourites store, from
 * which the components read them. Each load is paired with a watch from `watchLists`, and an
 * answer whose watch no longer holds is not stored.
 */
import { useEffect, useRef } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useUserStore } from '@/core/stores/userStore';
import { getFavoriteCollections } from './favoriteDocuments';
import { useFavoritesStore } from './favoritesStore';
import { loadLists, watchLists } from './listChanges';

type FetchPolicy = 'cache-first' | 'cache-and-network' | 'network-only';
type Options = { fetchPolicy?: FetchPolicy; nextFetchPolicy?: FetchPolicy };

/** Loads the signed-in user's lists into the favourites store. */
export function useGetCollections({ fetchPolicy = 'network-only', nextFetchPolicy }: Options = {}) {
  const userId = useUserStore((state) => state.user?.id);
  const { loading, error, refetch, reload } = useQuery(getFavoriteCollections, {
    fetchPolicy,
    nextFetchPolicy,
    skip: !userId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    onCompleted({ favCollections }) {
      // An outdated answer could overwrite newer lists, so they are loaded afresh. Without a
      // watch, the answer is stored as it is.
      if (isCurrent.current?.() === false) void loadLists();
      else useFavoritesStore.getState().setCollections(favCollections);
    },
  });

  const isCurrent = useRef<ReturnType<typeof watchLists>>(undefined);
  // `notifyOnNetworkStatusChange` makes `loading` turn true for a refetch too, so that gets a new
  // watch as well.
  useEffect(() => {
    if (loading) isCurrent.current = watchLists();
  }, [loading]);

  // A failed `refetch` does not reject; callers have to look at `error`.
  return { loading, error, reload, refetch: () => refetch().catch(() => {}) };
}
