import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { askServer } from '@/core/graphql/askServer';
import { onReconnect } from '@/core/graphql/connectionStore';
import type { GuestBookingsInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import { tellFailedRefresh } from '@/core/toast/tellFailedRefresh';
import { isPaying } from '@/domain/payments/paymentLock';
import type { ReservationsTab } from '@/domain/reservation-card/ReservationStatusPills';
import { askForMore, countAnew } from '@/domain/reservations/askForMore';
import { guestBookingsListByState, type ReservationForCard } from '@/domain/reservations/reservationForCard';
import { useBookingNews } from '@/domain/reservations/useBookingNews';

const PAGE = 15;
const LISTS = {
  today: { status: 'Today', sort: 'BookingStartAsc' },
  upcoming: { status: 'UpcomingFuture', sort: 'BookingStartAsc' },
  past: { status: 'Past', sort: 'CreatedAtDesc' },
} as const;

export type NextPage = 'none' | 'due' | 'loading' | 'failed';
type Listed = { bookings: ReservationForCard[]; nextPage: NextPage };

/** The guest's bookings of one tab, a page at a time. What a tab has shown stays there while it loads anew. */
export function useGuestBookings(tab: ReservationsTab) {
  const client = useApolloClient();
  const userId = useUserStore((state) => state.user?.id);
  const isFocused = useIsScreenFocused();
  const list = `${userId} ${tab}`;
  const request = useLatestRequest(list);
  const isOutdated = useRef(false);
  const [lists, setLists] = useState<Record<string, Listed | 'failed' | undefined>>({});
  const [refreshed, setRefreshed] = useState<string>();
  const hasFailed = lists[list] === 'failed';
  const listed = lists[list] === 'failed' ? undefined : lists[list];

  const show = (found: Listed | 'failed' | undefined) => setLists((former) => ({ ...former, [list]: found }));

  // Past the cache: nothing else reads these pages, and a booking's own page keeps what it knows of it.
  async function ask(rows: Pick<GuestBookingsInput, 'count' | 'skip'>) {
    const input = { ...LISTS[tab], ...rows };
    return (await askServer(client, guestBookingsListByState, { input }, 'no-cache'))?.guestBookings;
  }

  /** Takes the place of all that is listed. False when it has failed. */
  async function load(count = PAGE) {
    if (!userId) return true;
    const isLate = request.begin();
    isOutdated.current = true;
    if (hasFailed) show(undefined);
    const answer = await ask({ count, skip: 0 });
    if (isLate()) return true;
    isOutdated.current = !answer;
    if (answer) {
      show({ bookings: answer.data, nextPage: nextPageAfter(answer) });
    } else {
      setLists((former) => ({ ...former, [list]: withoutAnswer(former[list]) }));
    }
    return !!answer;
  }

  async function loadNextPage() {
    if (!listed) return;
    const { bookings } = listed;
    const isLate = request.begin();
    show({ bookings, nextPage: 'loading' });
    const shown = { rows: bookings, pageSize: PAGE, isOutdated: isOutdated.current };
    const answer = await askForMore(ask, shown);
    if (isLate()) return;
    if (!answer) return show({ bookings, nextPage: 'failed' });
    isOutdated.current = false;
    show({ bookings: answer.data, nextPage: nextPageAfter(answer) });
  }

  /** All that is shown, and a next page that was already asked for. */
  function loadAnew() {
    const isPageAwaited = listed?.nextPage === 'loading' || listed?.nextPage === 'failed';
    return load(countAnew(listed?.bookings.length ?? 0, PAGE) + (isPageAwaited ? PAGE : 0));
  }
  useBookingNews(loadAnew);

  const reload = useEffectEvent(loadAnew);
  // Also on the way back from a booking, which may have been changed or called off there, and from another app.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list is shown
  useEffect(() => {
    if (!isFocused) return;
    void reload();
    const returning = AppState.addEventListener('change', (state) => {
      // A wallet is another app, too. Its unpaid change would take the sheet that pays for it off its card.
      if (state === 'active' && !isPaying()) void reload();
    });
    return () => returning.remove();
  }, [list, isFocused]);

  const retry = () => (listed ? loadNextPage() : load());
  const onConnectionBack = useEffectEvent(() => {
    if (hasFailed || listed?.nextPage === 'failed') void retry();
  });
  useEffect(() => onReconnect(() => onConnectionBack()), []);

  return {
    /** Absent until the first page has come. */
    bookings: userId ? listed?.bookings : NOBODYS,
    nextPage: listed?.nextPage ?? 'none',
    hasFailed,
    refreshing: refreshed === list,
    async refresh() {
      setRefreshed(list);
      const isDone = await load();
      setRefreshed((latest) => (latest === list ? undefined : latest));
      if (!isDone && listed) void tellFailedRefresh("We couldn't refresh your bookings. Please try again.");
    },
    retry: () => void retry(),
    loadMore() {
      if (listed?.nextPage === 'due') void loadNextPage();
    },
  };
}

const NOBODYS: ReservationForCard[] = [];

const nextPageAfter = ({ paginatorInfo }: { paginatorInfo: { hasMoreItems: boolean } | null }): NextPage =>
  paginatorInfo?.hasMoreItems ? 'due' : 'none';

/** The list stays. A further page that was given up when the tab was left can be asked for again. */
function withoutAnswer(former: Listed | 'failed' | undefined): Listed | 'failed' {
  if (!former || former === 'failed') return 'failed';
  return former.nextPage === 'loading' ? { ...former, nextPage: 'failed' } : former;
}
