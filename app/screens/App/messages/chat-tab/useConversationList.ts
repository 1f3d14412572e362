import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useApolloClient } from '@/core/graphql/hooks';
import type { LatestRequest } from '@/core/lateAnswers/createLatestRequest';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { pusher } from '@/core/realtime/pusher';
import type { RealtimeMessage } from '@/core/realtime/RealtimeEvents';
import { useUserStore } from '@/core/stores/userStore';
import { tellFailedRefresh } from '@/core/toast/tellFailedRefresh';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { type ConversationListItem, conversationListQuery } from './conversationListQuery';
import {
  appendPage,
  isUnread,
  mergeFreshPage,
  replaceByPage,
  roomIdOf,
  takeBookings,
  takeMessage,
} from './listedConversations';

const PAGE_SIZE = 20;

/** Messages can come by the hundred, as a host's to all their fans do. One request is enough for them. */
const NEWS_PAUSE_MS = 50;

type Listed = {
  data: ConversationListItem[];
  /** The last one that has come. */
  page: number;
  hasMorePages: boolean;
  /** What the list was searched for; absent until the first page has come. */
  search?: string;
  /** The moment of which the first page tells. */
  asOf: number;
};

export type ConversationList = ReturnType<typeof useConversationList>;

const NOTHING: Listed = { data: [], page: 0, hasMorePages: false, asOf: 0 };

const hasMore = (page: ConversationListItem[]) => page.length >= PAGE_SIZE;

/** The signed-in person's conversations, in the server's order, kept current while the list is there. */
export function useConversationList({ skip, search = '' }: { skip: boolean; search?: string }) {
  const client = useApolloClient();
  const userId = useUserStore((state) => state.user?.id);
  const wholeList = useLatestRequest(userId);
  const firstPage = useLatestRequest(userId);
  const bookings = useLatestRequest(userId);
  const [listed, setListed] = useState(NOTHING);
  const [loading, setLoading] = useState(true);
  const [nextPage, setNextPage] = useState<'loading' | 'failed'>();
  const [hasFailed, setHasFailed] = useState(false);
  const trackedSearch = useRef('');

  const ask = (page: number): Promise<{ items?: ConversationListItem[]; error?: unknown }> =>
    client
      .query({
        query: conversationListQuery,
        variables: { input: { page, pageSize: PAGE_SIZE, search } },
        fetchPolicy: 'network-only',
        // An equal request may have been answered before the message came that this one is after.
        context: { skipGenericErrorHandler: true, queryDeduplication: false },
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

  function trackSearch(found: number) {
    if (search && search !== trackedSearch.current)
      SegmentService.client?.userSearchedMessages({
        numberOfMessageThreadsReturned: found,
        usersNumberOfMessageThreads: found,
        searchString: search,
      });
    trackedSearch.current = search;
  }

  /** Starts the list anew, for whoever asks for it. */
  async function refetch() {
    const isLate = wholeList.begin();
    setLoading(true);
    setNextPage(undefined);
    const asOf = nextMoment();
    const { items, error } = skip ? { items: [] } : await ask(1);
    if (isLate()) return;

    setLoading(false);
    setHasFailed(!items);
    if (!items) {
      // Rows that were not searched for would pass for its results. Without any, the screen says what is wrong.
      if (listed.search !== search) setListed(NOTHING);
      else if (listed.data.length)
        void tellFailedRefresh(error ? getErrorMessage(error) : 'Error loading conversations');
      return;
    }
    setListed((former) =>
      former.asOf > asOf
        ? former
        : {
            data: replaceByPage(former.data, items, userId),
            page: 1,
            hasMorePages: hasMore(items),
            search,
            asOf,
          },
    );
    trackSearch(items.length);
  }

  async function loadMore() {
    if (skip || loading || nextPage === 'loading' || !listed.hasMorePages) return;
    const isLate = wholeList.join();
    setNextPage('loading');
    let page = listed.page;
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
    const added = items;
    setListed((former) => ({
      ...former,
      data: appendPage(former.data, added),
      page,
      hasMorePages: hasMore(added),
    }));
  }

  /** Loads the first page without showing that, and lets `take` put it into the list. */
  async function askQuietly(
    request: LatestRequest,
    take: (former: Listed, fresh: ConversationListItem[], asOf: number) => Listed,
  ) {
    if (skip) return;
    const isOutdated = wholeList.join();
    const isLate = request.begin();
    const asOf = nextMoment();
    const { items } = await ask(1);
    if (!items || isOutdated() || isLate()) return;
    setHasFailed(false);
    setListed((former) => take(former, items, asOf));
  }

  /** Fetches what was missed. The pages below the first stay. */
  const resync = () =>
    askQuietly(firstPage, (former, fresh, asOf) =>
      former.search === search && former.data.length > fresh.length
        ? { ...former, data: mergeFreshPage(former.data, fresh, userId), asOf }
        : {
            data: replaceByPage(former.data, fresh, userId),
            page: 1,
            hasMorePages: hasMore(fresh),
            search,
            asOf,
          },
    );

  const resyncSoon = useDebouncedCall(() => void resync(), NEWS_PAUSE_MS);
  const refreshBookingsSoon = useDebouncedCall(
    () =>
      void askQuietly(bookings, (former, fresh) => ({ ...former, data: takeBookings(former.data, fresh) })),
    NEWS_PAUSE_MS,
  );

  const appendMessage = useEffectEvent((message: RealtimeMessage) => {
    const isRequest = message.status === BookingStatuses.Pending && !!message.booking_id;
    const row = listed.data.find((item) => roomIdOf(item) === String(message.room_id));
    const isOwn = String(message.sender_id) === userId;
    // It is for the server to say whether a request is shown yet, and whether what waits was read on another phone.
    if (isRequest || !row || (isOwn && isUnread(row, userId))) return resyncSoon();
    setListed((former) => ({ ...former, data: takeMessage(former.data, message, userId) }));
    // It tells of a step of their booking, which the row names as well.
    if (message.automated) refreshBookingsSoon();
  });

  const catchUp = useEffectEvent(() => void resync());

  /** For what was done about one conversation: it may lie below the first page, all that a resync asks for. */
  const change = (take: (data: ConversationListItem[]) => ConversationListItem[]) =>
    setListed((former) => ({ ...former, data: take(former.data) }));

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
    resync,
    change,
    retry,
  };
}
