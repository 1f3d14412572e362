import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useUserStore } from '@/core/stores/userStore';
import { getFavoriteCollection } from '@/domain/favorites/favoriteDocuments';
import { type FindSpaceSelection, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { useEachDay } from '@/domain/search/useEachDay';
import type { FavoriteListRecord } from './FavoriteListRecord';

const PAGE_SIZE = 50;

/** A list with those of its listings that suit the applied filters, a page at a time. */
export function useGetCollectionPaginated({ collectionId }: { collectionId?: number }) {
  const searchFilters = useFindSpaceStore((state) => state.searchFilters);
  useEachDay(useFindSpaceStore.getState().dropPastDay);
  const variables = { id: collectionId ?? 0, first: PAGE_SIZE, page: 1, ...toVariables(searchFilters) };
  const {
    data,
    previousData,
    error,
    reload,
    fetchMore: fetchPage,
    ...query
  } = useQuery(getFavoriteCollection, {
    variables,
    fetchPolicy: 'network-only',
    skip: !collectionId,
    notifyOnNetworkStatusChange: true,
    // The screen tells of a failure itself.
    context: { skipGenericErrorHandler: true },
  });

  const results = JSON.stringify(variables);
  const request = useLatestRequest(results);
  const [page, setPage] = useState<{ of: string; status: 'loading' | 'failed' }>();
  const pageStatus = page?.of === results ? page.status : undefined;

  useOnUserChange(reload);

  async function loadMore() {
    const listed = data?.favCollection.listings.paginatorInfo;
    if (pageStatus === 'loading' || !listed?.hasMorePages) return;
    const next = listed.currentPage + 1;
    const isLate = request.begin();
    setPage({ of: results, status: 'loading' });
    const hasCome = await fetchPage({
      variables: { page: next },
      // By now other filters may be applied, or the first page may have come anew.
      updateQuery: (shown, { fetchMoreResult }) =>
        isLate() || shown?.favCollection?.listings?.paginatorInfo?.currentPage !== listed.currentPage
          ? shown
          : append(shown, fetchMoreResult),
    }).then(
      () => true,
      () => false,
    );
    const status = hasCome || isLate() ? undefined : ({ of: results, status: 'failed' } as const);
    // If the same filters are applied again by now, they must not wait for this page for ever.
    setPage((now) => (now?.of === results ? status : now));
  }

  return {
    /** Under new filters, the list's former record stays until theirs comes. */
    data: data ?? previousData,
    /** A further page on its way does not count. */
    loading: query.loading && pageStatus !== 'loading',
    error,
    refetch: reload,
    fetchMore: loadMore,
    hasPageFailed: pageStatus === 'failed',
  };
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

type Answer = { favCollection: FavoriteListRecord };

/** A listing that has moved down the list in the meantime comes a second time. */
function append({ favCollection: shown }: Answer, { favCollection: added }: Answer): Answer {
  const ids = new Set(shown.listings.data.map(({ id }) => id));
  const data = [...shown.listings.data, ...added.listings.data.filter(({ id }) => !ids.has(id))];
  return { favCollection: { ...added, listings: { ...added.listings, data } } };
}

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
