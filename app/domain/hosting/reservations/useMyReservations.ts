import { useEffect, useEffectEvent, useState } from 'react';
import { onReconnect } from '@/core/graphql/connectionStore';
import type { HostBookingsInputSort, HostBookingsInputStatus } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { useUserStore } from '@/core/stores/userStore';
import { whenListsMayChange } from './holdLists';
import { guestBookingsQuery, hostBookingsQuery, type ListedReservation } from './hostBookings';

type Options = { asHost?: boolean; status?: HostBookingsInputStatus; count?: number };

type Listed = {
  /** The tab and order that the rows were asked for. */
  list: string;
  hasFailed: boolean;
  data: ListedReservation[];
  /** How many rows the server has sent, which is where the next page begins. */
  received: number;
  total: number;
  nextPage: 'due' | 'loading' | 'failed';
};

const NOTHING: Omit<Listed, 'list'> = { hasFailed: false, data: [], received: 0, total: 0, nextPage: 'due' };

/** The bookings of one tab, a page at a time: those of the host's listings, or with `asHost` false the user's own. */
export function useMyReservations({ asHost = false, status = 'Upcoming', count = 20 }: Options = {}) {
  const client = useApolloClient();
  const refreshUserStatus = useRefreshUserStatus();
  const userId = useUserStore((state) => state.user?.id);
  const [chosenSort, setChosenSort] = useState<HostBookingsInputSort>();
  const usualSort = status === 'Past' ? 'BookingStartDesc' : 'BookingStartAsc';
  const sortBy = chosenSort ?? usualSort;

  const list = [userId, asHost, status, sortBy, count].join(' ');
  const firstPage = useLatestRequest(list);
  const furtherPage = useLatestRequest(list);
  const [latest, setListed] = useState<Listed>();
  // Rows of another tab or order are not shown.
  const listed = latest?.list === list ? latest : undefined;
  const { hasFailed, data, received, total, nextPage } = listed ?? NOTHING;

  /** Not cached, because these rows also change with time. */
  async function askForRows(skip: number, skipGenericErrorHandler: boolean) {
    const input = { count, skip, sort: sortBy, status };
    const hosts = { input };
    // A guest's own list comes in two orders only.
    const own = {
      input: { ...input, sort: status === 'Past' ? 'CreatedAtDesc' : 'BookingStartAsc' },
    } as const;
    // A reload after an answer to a request must not share what was asked for before it.
    const context = { skipGenericErrorHandler, queryDeduplication: false };
    const options = { fetchPolicy: 'no-cache', context } as const;
    const page = asHost
      ? (await client.query({ query: hostBookingsQuery, variables: hosts, ...options })).data?.hostBookings
      : (await client.query({ query: guestBookingsQuery, variables: own, ...options })).data?.guestBookings;
    return { rows: page?.data ?? [], total: page?.paginatorInfo?.total ?? 0 };
  }

  const ask = (...page: Parameters<typeof askForRows>) =>
    askForRows(...page).then(
      (answer) => ({ answer }),
      (error: unknown) => ({ error }),
    );

  /** Loads the list anew. The former rows stay until then, and also if it fails. */
  async function load() {
    const isLate = firstPage.begin();
    const isFirst = !listed || hasFailed;
    if (hasFailed) setListed(undefined);
    const outcome = await ask(0, isFirst);
    if ('answer' in outcome && asHost) void refreshUserStatus();
    if (!isFirst) await whenListsMayChange();
    if (isLate()) return;

    if ('answer' in outcome) {
      const { rows, total: counted } = outcome.answer;
      // A further page that was asked for before doesn't fit the new rows.
      furtherPage.drop();
      setListed({ ...NOTHING, list, data: rows, received: rows.length, total: counted });
    } else if (isFirst) setListed({ ...NOTHING, list, hasFailed: true });
  }

  async function loadMore() {
    if (!listed || nextPage === 'loading' || received >= total) return;
    const isLate = furtherPage.begin();
    setListed({ ...listed, nextPage: 'loading' });
    const outcome = await ask(received, true);
    if (isLate()) return;
    if ('error' in outcome) {
      setListed({ ...listed, nextPage: 'failed' });
      return;
    }

    const { rows, total: counted } = outcome.answer;
    // What has moved down the list in the meantime comes a second time.
    const ids = new Set(data.map(({ id }) => id));
    setListed({
      ...listed,
      data: [...data, ...rows.filter(({ id }) => !ids.has(id))],
      received: received + rows.length,
      // An empty page ends the list, whatever was promised.
      total: rows.length > 0 ? counted : received,
      nextPage: 'due',
    });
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
    fetch: load,
    loadMore: () => void loadMore(),
  };
}
