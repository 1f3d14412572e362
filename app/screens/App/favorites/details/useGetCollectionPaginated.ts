import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { useUserStore } from '@/core/stores/userStore';
import { getFavoriteCollection } from '@/domain/favorites/favoriteDocuments';
import { type FavCollection, useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { watchLists } from '@/domain/favorites/listChanges';
import { countAnew } from '@/domain/reservations/askForMore';
import { type FindSpaceSelection, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { useEachDay } from '@/domain/search/useEachDay';
import type { FavoriteListRecord } from './FavoriteListRecord';

const PAGE_SIZE = 50;

type Answer = { favCollection: FavoriteListRecord };
type Rows = FavoriteListRecord['listings']['data'];

/** A list with those of its listings that suit the applied filters, a page at a time. */
export function useGetCollectionPaginated({ collectionId }: { collectionId?: number }) {
  const searchFilters = useFindSpaceStore((state) => state.searchFilters);
  useEachDay(useFindSpaceStore.getState().dropPastDay);
  const variables = { id: collectionId ?? 0, first: PAGE_SIZE, page: 1, ...toVariables(searchFilters) };
  const { data, previousData, error, loading, reload, client } = useQuery(getFavoriteCollection, {
    variables,
    fetchPolicy: 'network-only',
    skip: !collectionId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });

  const results = JSON.stringify(variables);
  const request = useLatestRequest(results);
  const [page, setPage] = useState<{ of: string; status: 'loading' | 'failed' }>();
  const pageStatus = page?.of === results ? page.status : undefined;

  const listings = data?.favCollection.listings;
  const rows = listings?.data ?? [];
  const savedIds = useFavoritesStore((state) => findSavedIds(state, collectionId));
  /** What the list held when all its rows were last asked for. */
  const [asked, setAsked] = useState({ of: results, savedIds });
  if (asked.of !== results || (savedIds && !asked.savedIds)) setAsked({ of: results, savedIds });
  const added = listings ? findAdded(savedIds, asked.savedIds, rows) : '';

  function restart() {
    request.drop();
    setAsked({ of: results, savedIds });
    reload();
  }
  useOnUserChange(restart);

  const shownQuery = { query: getFavoriteCollection, variables };

  /**
   * `merge` makes of what is shown and the answer what is shown next. The client's own `fetchMore` may draw neither of
   * two answers that were on their way at once.
   */
  async function fetchRows(
    which: { first: number } | { page: number },
    isLate: () => boolean,
    merge: (shown: Answer | null, answer: Answer) => Answer | null,
  ) {
    const { data: answer } = await client.query({
      query: getFavoriteCollection,
      variables: { ...variables, ...which },
      fetchPolicy: 'no-cache',
      context: ownErrors.context,
    });
    // By now other filters may be applied, or the list may have come anew.
    if (answer && !isLate()) client.cache.updateQuery(shownQuery, (shown) => merge(shown, answer));
    return answer?.favCollection.listings;
  }

  /** The rows were asked for anew, and have not come. */
  const isOutdated = useRef(false);

  /** The shown rows stay until the new ones come. */
  async function renew(count: number) {
    const isLate = request.begin();
    isOutdated.current = true;
    const isCurrent = watchLists();
    await fetchRows({ first: count }, isLate, (_shown, answer) => {
      // Before the rows show, or the hearts of those that friends have added would be empty at first.
      if (isCurrent()) storeAsSaved(answer.favCollection);
      return answer;
    });
    if (isLate()) return;
    isOutdated.current = false;
    setAsked({ of: results, savedIds });
  }

  async function loadNextPage() {
    const isLate = request.begin();
    const shownIds = new Set(rows.map(({ id }) => id));
    const first = findNextPage(rows, collectionId);
    for (let next = first; ; next++) {
      const answer = await fetchRows({ page: next }, isLate, (shown, page) => shown && append(shown, page));
      if (isLate()) return;
      const { data: found = [], paginatorInfo } = answer ?? {};
      const isEnd = next * PAGE_SIZE >= (paginatorInfo?.total ?? 0);
      // Where others have added many, a page can hold nothing but shown rows.
      if (isEnd || found.some(({ id }) => !shownIds.has(id))) break;
    }
    // What was taken out meanwhile may have moved a row up, past the page that was asked for.
    if (findNextPage(rows, collectionId) < first) await loadNextPage();
  }

  async function loadMore() {
    if (pageStatus === 'loading' || !listings?.paginatorInfo?.hasMorePages) return;
    const own = { of: results, status: 'loading' } as const;
    setPage(own);
    const hasCome = await (added || isOutdated.current
      ? renew(countAnew(rows.length, PAGE_SIZE) + PAGE_SIZE)
      : loadNextPage()
    ).then(
      () => true,
      () => false,
    );
    // If the same filters are applied again by now, they must not wait for this page for ever.
    setPage((now) => (now !== own ? now : hasCome ? undefined : { of: results, status: 'failed' }));
  }

  /** From the cache, since rows that have just come are drawn a moment later. */
  const readRows = () => client.readQuery(shownQuery)?.favCollection.listings.data ?? rows;

  const isFocused = useIsScreenFocused();
  const [isBackDuringPage, setIsBackDuringPage] = useState(false);
  const due = loading || pageStatus === 'loading' ? '' : added || (isBackDuringPage && 'all');

  function catchUp() {
    // The page that is on its way would be lost.
    setIsBackDuringPage(pageStatus === 'loading');
    if (!collectionId || loading || pageStatus === 'loading') return;
    // Nothing is shown that could stay, and it is known that there is something.
    if (added && rows.length === 0) restart();
    // If it fails, the next return tries again.
    else renew(countAnew(readRows().length, PAGE_SIZE)).catch(() => {});
  }
  useRealtimeResync(catchUp);

  const catchUpInSight = useEffectEvent(() => {
    // What is saved elsewhere waits for the guest's return.
    if (!isFocused) return;
    if (isBackDuringPage || findAdded(savedIds, asked.savedIds, readRows())) catchUp();
  });
  useEffect(() => {
    if (due) catchUpInSight();
  }, [due]);

  return {
    /** Under new filters, the list's former record stays until theirs comes. */
    data: data ?? previousData,
    loading,
    error,
    refetch: restart,
    fetchMore: loadMore,
    hasPageFailed: pageStatus === 'failed',
  };
}

/** Unknown for a list that is neither the user's own nor shared with them. */
const findSavedIds = ({ collections }: { collections: FavCollection[] }, collectionId?: number) =>
  collections.find(({ id }) => id === collectionId)?.listing_ids;

function storeAsSaved({ id, listings }: FavoriteListRecord) {
  const store = useFavoritesStore.getState();
  const savedIds = findSavedIds(store, id);
  const found = listings.data
    .map((row) => Number(row.id))
    .filter((listingId) => !savedIds?.includes(listingId));
  if (savedIds && found.length > 0)
    store.updateMultipleCollections([{ id, listing_ids: [...found, ...savedIds] }]);
}

/**
 * What has come, or come back, and has no row. As a text, which is the same as long as the listings are.
 * The latest stand on top, and below them everything has kept its order.
 */
function findAdded(savedIds: number[] = [], askedIds: number[] = [], rows: Rows) {
  let place = askedIds.length;
  const lastAdded = savedIds.findLastIndex((id) => {
    place = askedIds.slice(0, place).lastIndexOf(id);
    return place < 0;
  });
  return savedIds
    .slice(0, lastAdded + 1)
    .filter((id) => !rows.some((row) => Number(row.id) === id))
    .join();
}

/** What was taken out still has its row, but the server no longer counts it. */
function findNextPage(rows: Rows, collectionId?: number) {
  const savedIds = findSavedIds(useFavoritesStore.getState(), collectionId);
  const counted = savedIds ? rows.filter(({ id }) => savedIds.includes(Number(id))) : rows;
  return Math.floor(counted.length / PAGE_SIZE) + 1;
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
