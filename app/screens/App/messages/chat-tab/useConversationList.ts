import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { onReconnect, waitOutOutage } from '@/core/graphql/connectionStore';
import { useApolloClient } from '@/core/graphql/hooks';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { pusher } from '@/core/realtime/pusher';
import type { RealtimeMessage } from '@/core/realtime/RealtimeEvents';
import { useUserStore } from '@/core/stores/userStore';
import { tellFailedRefresh } from '@/core/toast/tellFailedRefresh';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { countAnew } from '@/domain/reservations/askForMore';
import { type ConversationListItem, conversationListQuery } from './conversationListQuery';
import {
  appendPage,
  isUnread,
  mergeFreshPage,
  roomIdOf,
  takeBookings,
  takeMessage,
} from './listedConversations';

const PAGE_SIZE = 20;

/** The server gives no more at once. */
const LARGEST_PAGE = 100;

/** Messages can come by the hundred, as a host's to all their fans do. One request is enough for them. */
const NEWS_PAUSE_MS = 50;

type Answer = { items?: ConversationListItem[]; error?: unknown };

type Listed = {
  data: ConversationListItem[];
  hasMorePages: boolean;
  /** What the list was searched for; absent until the first page has come. */
  search?: string;
  /** The moment of which the rows tell. */
  asOf: number;
};

export type ConversationList = ReturnType<typeof useConversationList>;

const NOTHING: Listed = { data: [], hasMorePages: false, asOf: 0 };

/** A server may give fewer rows than asked for, so any full page may have another one below it. */
const hasMore = (rows: ConversationListItem[]) => rows.length >= PAGE_SIZE;

/** The signed-in person's conversations, in the server's order, kept current while the list is there. */
export function useConversationList({ skip, search = '' }: { skip: boolean; search?: string }) {
  const client = useApolloClient();
  const userId = useUserStore((state) => state.user?.id);
  const wholeList = useLatestRequest(userId);
  const bookings = useLatestRequest(userId);
  const [listed, setListed] = useState(NOTHING);
  /** What stands in the list now, for answers that come later. */
  const latest = useRef(NOTHING);
  function show(next: Listed) {
    latest.current = next;
    setListed(next);
  }
  /** The moment of the last message. Rows from before it may lack the one that it belongs to. */
  const heardAt = useRef(0);
  const [loading, setLoading] = useState(true);
  const [nextPage, setNextPage] = useState<'loading' | 'failed'>();
  const [hasFailed, setHasFailed] = useState(false);
  const trackedSearch = useRef('');

  const ask = (page: number, pageSize = PAGE_SIZE): Promise<Answer> =>
    client
      .query({
        query: conversationListQuery,
        variables: { input: { page, pageSize, search } },
        fetchPolicy: 'network-only',
        context: { skipGenericErrorHandler: true },
      })
      .then(
        ({ data }) => {
          const answer = data?.conversationList;
          return answer?.__typename === 'ConversationListResponse'
            ? { items: answer.conversationListItems }
            : {};
        },
        (error: unknown) => ({ error }),
      );

  /** The list's first rows. Only a very long list takes more than one request. */
  async function askForRows(count: number): Promise<Answer> {
    const pageSize = Math.min(count, LARGEST_PAGE);
    let rows: ConversationListItem[] = [];
    for (let page = 1; ; page++) {
      const { items, error } = await ask(page, pageSize);
      if (!items) return { error };
      rows = appendPage(rows, items);
      if (items.length < pageSize || page * pageSize >= count) return { items: rows };
    }
  }

  function trackSearch(found: number) {
    if (search && search !== trackedSearch.current)
      SegmentService.client?.userSearchedMessages({
        numberOfMessageThreadsReturned: found,
        usersNumberOfMessageThreads: found,
        searchString: search,
      });
    trackedSearch.current = search;
  }

  /** Starts the list anew, for whoever asks for it, with so many rows at least. */
  async function refetch(shown = 0) {
    const isLate = wholeList.begin();
    setLoading(true);
    setNextPage(undefined);
    const asOf = nextMoment();
    const { items, error } = skip ? { items: [] } : await askForRows(countAnew(shown, PAGE_SIZE));
    if (isLate()) return;

    setLoading(false);
    const former = latest.current;
    if (former.asOf > asOf) return;
    setHasFailed(!items);
    if (items) {
      const data = mergeFreshPage(former.data, items, userId);
      show({ data, hasMorePages: hasMore(items), search, asOf });
      if (heardAt.current > asOf) resyncSoon();
      trackSearch(items.length);
      // Rows that were not searched for would pass for its results. Without any, the screen says what is wrong.
    } else if (former.search !== search) show(NOTHING);
    else if (former.data.length) {
      void tellFailedRefresh(error ? getErrorMessage(error) : 'Error loading conversations');
      // A renewal that was on its way has given way to this request.
      void resync(true);
    }
  }

  async function loadMore() {
    if (skip || loading || nextPage === 'loading' || !listed.hasMorePages) return;
    const isLate = wholeList.join();
    setNextPage('loading');
    const asOf = nextMoment();
    let page = Math.floor(listed.data.length / PAGE_SIZE);
    let data = listed.data;
    let items: ConversationListItem[] | undefined;
    // New conversations may have moved a whole page down. Such a page brings nothing new, and with it no end of the
    // list that could be reached again, so the next one is loaded at once.
    do {
      page += 1;
      items = (await ask(page)).items;
      if (isLate()) return;
      data = appendPage(data, items ?? []);
    } while (items && hasMore(items) && data.length === listed.data.length);

    setNextPage(items ? undefined : 'failed');
    if (!items) return;
    const former = latest.current;
    show({ ...former, data: appendPage(former.data, items), hasMorePages: hasMore(items) });
    // The rows above are newer than the page, and may have pushed some out between the two.
    if (former.asOf > asOf) void resync();
  }

  /** Loads all shown rows without showing that. Of two answers, that to the later question stays. */
  async function resync(isRepeated = false): Promise<void> {
    if (skip) return;
    const isOutdated = wholeList.join();
    const asOf = nextMoment();
    const count = countAnew(latest.current.data.length, PAGE_SIZE);
    const { items } = await askForRows(count);
    const former = latest.current;
    if (isOutdated() || former.asOf > asOf) return;
    if (!items) {
      if (isRepeated) return;
      await waitOutOutage();
      return isOutdated() ? undefined : resync(true);
    }
    // A further page has come since, and what stood at its edge may have moved.
    if (countAnew(former.data.length, PAGE_SIZE) > count) return resync();
    setHasFailed(false);
    const data = mergeFreshPage(former.data, items, userId);
    show({ data, hasMorePages: hasMore(items), search, asOf });
    if (heardAt.current > asOf) resyncSoon();
  }

  const resyncSoon = useDebouncedCall(() => void resync(), NEWS_PAUSE_MS);

  const refreshBookingsSoon = useDebouncedCall(async () => {
    const isOutdated = wholeList.join();
    const isLate = bookings.begin();
    const { items } = await askForRows(countAnew(latest.current.data.length, PAGE_SIZE));
    if (items && !isOutdated() && !isLate()) change((data) => takeBookings(data, items));
  }, NEWS_PAUSE_MS);

  const appendMessage = useEffectEvent((message: RealtimeMessage) => {
    const isRequest = message.status === BookingStatuses.Pending && !!message.booking_id;
    const row = latest.current.data.find((item) => roomIdOf(item) === String(message.room_id));
    const isOwn = String(message.sender_id) === userId;
    // It is for the server to say whether a request is shown yet, and whether what waits was read on another phone.
    if (isRequest || !row || (isOwn && isUnread(row, userId))) return resyncSoon();
    heardAt.current = nextMoment();
    change((data) => takeMessage(data, message, userId));
    // It tells of a step of their booking, which the row names as well.
    if (message.automated) refreshBookingsSoon();
  });

  const catchUp = useEffectEvent(() => void resync());

  /** What was done about one conversation shows at once. */
  const change = (take: (data: ConversationListItem[]) => ConversationListItem[]) =>
    show({ ...latest.current, data: take(latest.current.data) });

  const load = useEffectEvent(() => refetch());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list is asked for
  useEffect(() => {
    if (!skip) void load();
  }, [skip, search, userId]);

  useEffect(() => {
    if (!userId) return;
    // The channel stays open until the sign-out, so only the listener comes and goes.
    const channel = pusher.channel(`private-chat.${userId}`);
    const listener = ({ message }: { message: RealtimeMessage }) => appendMessage(message);
    const onSubscribed = () => catchUp();
    channel.listen('.message.created', listener).listen('subscribed', onSubscribed);
    return () =>
      void channel.stopListening('.message.created', listener).stopListening('subscribed', onSubscribed);
  }, [userId]);

  const retry = () => (hasFailed ? refetch() : loadMore());
  const onConnectionBack = useEffectEvent(() => {
    if (hasFailed || nextPage === 'failed') void retry();
  });
  useEffect(() => onReconnect(() => onConnectionBack()), []);

  return {
    data: listed.data,
    /** What `data` was searched for, which may be the former text while another one loads. */
    foundFor: listed.search,
    asOf: listed.asOf,
    loading,
    hasFailed,
    loadingMore: nextPage === 'loading',
    hasMoreFailed: nextPage === 'failed',
    hasMorePages: listed.hasMorePages,
    loadMore,
    refetch,
    resync: () => void resync(),
    change,
    retry,
  };
}
