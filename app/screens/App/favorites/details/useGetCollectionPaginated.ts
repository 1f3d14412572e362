import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { useUserStore } from '@/core/stores/userStore';
import { getFavoriteCollection } from '@/domain/favorites/favoriteDocuments';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { loadLists } from '@/domain/favorites/listChanges';
import { type FindSpaceSelection, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { useEachDay } from '@/domain/search/useEachDay';

const PAGE_SIZE = 50;

/** A list with those of its listings that suit the applied filters, a page at a time. */
export function useGetCollectionPaginated({ collectionId }: { collectionId?: number }) {
  const filters = toVariables(useFindSpaceStore((state) => state.searchFilters));
  useEachDay(useFindSpaceStore.getState().dropPastDay);
  const results = JSON.stringify({ collectionId, ...filters });
  const [asked, setAsked] = useState({ of: results, count: PAGE_SIZE });
  if (asked.of !== results) setAsked({ of: results, count: PAGE_SIZE });

  // Always from the first row on: where rows come and go, a page alone would begin in the wrong place.
  const { data, error, loading, reload } = useQuery(getFavoriteCollection, {
    variables: { id: collectionId ?? 0, first: asked.count, page: 1, ...filters },
    fetchPolicy: 'network-only',
    skip: !collectionId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const [shown, setShown] = useState({ of: results, data });
  if (data && data !== shown.data) setShown({ of: results, data });
  const isShown = !!shown.data && shown.of === results;
  const listings = shown.data?.favCollection.listings;

  function fetchMore() {
    // A renewal may go on. It is a page that is on its way only if there is no answer yet.
    if (!isShown || (loading && !data)) return;
    if (!data) reload();
    else if (listings?.paginatorInfo?.hasMorePages) setAsked({ of: results, count: asked.count + PAGE_SIZE });
  }

  useOnUserChange(reload);
  useRealtimeResync(() => {
    if (!collectionId) return;
    reload();
    // For the hearts of what friends have changed.
    void loadLists();
  });
  useOnAdded(collectionId, (id) => !listings?.data.some((row) => Number(row.id) === id) && reload());

  return {
    /** Under new filters, the list's former record stays until theirs comes. */
    data: shown.data,
    loading: loading && !isShown,
    error: isShown ? undefined : error,
    refetch: reload,
    fetchMore,
    hasPageFailed: isShown && !data && !loading && !!error,
  };
}

/** Tells of what is saved to the list while it is in sight. */
function useOnAdded(collectionId: number | undefined, onAdded: (listingId: number) => void) {
  const isFocused = useIsScreenFocused();
  const savedIds = useFavoritesStore(
    ({ collections }) => collections.find(({ id }) => id === collectionId)?.listing_ids,
  );
  const known = useRef(savedIds);
  const tell = useEffectEvent((ids?: number[]) => {
    const added = ids?.find((id) => known.current && !known.current.includes(id));
    known.current = ids;
    if (added && isFocused) onAdded(added);
  });
  useEffect(() => tell(savedIds), [savedIds]);
}

/** Until a party is chosen, a single adult is named, whom every listing takes. */
const toVariables = ({ selectedDate, selectedTimes, selectedGuests }: Partial<FindSpaceSelection> = {}) => ({
  adults: selectedGuests?.adults ?? 1,
  children: selectedGuests?.children ?? 0,
  infants: selectedGuests?.infants ?? 0,
  pets: selectedGuests?.pets ?? 0,
  ...(selectedDate && { date: selectedDate }),
  ...(selectedTimes?.startTime && { start: selectedTimes.startTime }),
  ...(selectedTimes?.endTime && { end: selectedTimes.endTime }),
});

/** The server tells a list's friends and its invite link only to those who share it. */
function useOnUserChange(reload: () => void) {
  const userId = useUserStore(({ user }) => user?.id);
  const lastUser = useRef(userId);
  const handleChange = useEffectEvent(reload);
  useEffect(() => {
    if (lastUser.current === userId) return;
    lastUser.current = userId;
    handleChange();
  }, [userId]);
}
