import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onReconnect } from '@/core/graphql/connectionStore';
import type { HostBookingsInputSort, HostBookingsInputStatus } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { useUserStore } from '@/core/stores/userStore';
import { askForMore, countAnew } from '@/domain/reservations/askForMore';
import { whenListsMayChange } from './holdLists';
import { guestBookingsQuery, hostBookingsQuery, type ListedReservation } from './hostBookings';

type Options = { asHost?: boolean; status?: HostBookingsInputStatus; count?: number };

type Listed = {
  /** The tab and order that the rows were asked for. */
  list: string;
  hasFailed: boolean;
  data: ListedReservation[];
  total: number;
  nextPage: 'due' | 'loading' | 'failed';
};

const NOTHING: Omit<Listed, 'list'> = { hasFailed: false, data: [], total: 0, nextPage: 'due' };

/** The bookings of one tab, a page at a time: those of the host's listings, or with `asHost` false the user's own. */
export function useMyReservations({ asHost = false, status = 'Upcoming', count = 20 }: Options = {}) {
  const client = useApolloClient();
  const refreshUserStatus = useRefreshUserStatus();
  const userId = useUserStore((state) => state.user?.id);
  const [chosenSort, setChosenSort] = useState<HostBookingsInputSort>();
  const usualSort = status === 'Past' ? 'BookingStartDesc' : 'BookingStartAsc';
  const sortBy = chosenSort ?? usualSort;

  const list = [userId, asHost, status, sortBy, count].join(' ');
  const request = useLatestRequest(list);
  const isOutdated = useRef(false);
  const [latest, setListed] = useState<Listed>();
  // Rows of another tab or order are not shown.
  const listed = latest?.list === list ? latest : undefined;
  const { hasFailed, data, total, nextPage } = listed ?? NOTHING;

  /** Not cached, because these rows also change with time. */
  async function askForRows(rows: { count: number; skip: number }, skipGenericErrorHandler: boolean) {
    const input = { ...rows, sort: sortBy, status };
    const hosts = { input };
    // A guest's own list comes in two orders only.
    const own = {
      input: { ...input, sort: status === 'Past' ? 'CreatedAtDesc' : 'BookingStartAsc' },
    } as const;
    const options = { fetchPolicy: 'no-cache', context: { skipGenericErrorHandler } } as const;
    const page = asHost
      ? (await client.query({ query: hostBookingsQuery, variables: hosts, ...options })).data?.hostBookings
      : (await client.query({ query: guestBookingsQuery, variables: own, ...options })).data?.guestBookings;
    return { data: page?.data ?? [], total: page?.paginatorInfo?.total ?? 0 };
  }

  const ask = (...question: Parameters<typeof askForRows>) => askForRows(...question).catch(() => undefined);

  /** Loads the list anew, with so many rows. The former rows stay until then, and also if it fails. */
  async function load(rows = count) {
    const isLate = request.begin();
    isOutdated.current = true;
    const isFirst = !listed || hasFailed;
    if (hasFailed) setListed(undefined);
    const answer = await ask({ count: rows, skip: 0 }, isFirst);
    if (answer && asHost) void refreshUserStatus();
    if (!isFirst) await whenListsMayChange();
    if (isLate()) return;

    isOutdated.current = !answer;
    if (answer) setListed({ ...NOTHING, list, ...answer });
    else if (isFirst) setListed({ ...NOTHING, list, hasFailed: true });
    // A page that was on its way has been given up for this.
    else if (nextPage === 'loading') setListed({ ...listed, nextPage: 'failed' });
  }

  /** All that is shown, and a next page that was already asked for. */
  const loadAnew = useEffectEvent(() =>
    load(countAnew(data.length, count) + (nextPage === 'due' ? 0 : count)),
  );

  async function loadMore() {
    if (!listed || nextPage === 'loading' || data.length >= total) return;
    const isLate = request.begin();
    setListed({ ...listed, nextPage: 'loading' });
    const shown = { rows: data, pageSize: count, isOutdated: isOutdated.current };
    const answer = await askForMore((rows) => ask(rows, true), shown);
    await whenListsMayChange();
    if (isLate()) return;
    if (!answer) return setListed({ ...listed, nextPage: 'failed' });

    isOutdated.current = false;
    // A page without new rows ends the list, whatever was promised.
    const isEnd = answer.data.length === data.length;
    setListed({ ...NOTHING, list, ...answer, ...(isEnd && { total: data.length }) });
  }

  const start = useEffectEvent(() => void load());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list is asked for
  useEffect(() => start(), [list]);

  const onConnectionBack = useEffectEvent(() => {
    if (hasFailed) void load();
    else if (nextPage === 'failed') void loadMore();
  });
  useEffect(() => onReconnect(() => onConnectionBack()), []);

  return {
    data,
    /** A list of which nothing has come yet. */
    loading: !listed,
    loadingMore: nextPage === 'loading',
    total,
    sortBy,
    /** A chosen order holds for both tabs. Choosing the usual one of this tab resets it. */
    setSortBy: (sort: HostBookingsInputSort) => setChosenSort(sort === usualSort ? undefined : sort),
    /** The first page has not come. `fetch` tries again. */
    hasFailed,
    /** The next page has not come. `loadMore` tries again. */
    hasMoreFailed: nextPage === 'failed',
    /** Renews what is shown by now: the host may have scrolled on since a card was given this. */
    fetch: () => loadAnew(),
    /** Begins anew with the first page. */
    restart: () => load(),
    loadMore: () => void loadMore(),
  };
}
