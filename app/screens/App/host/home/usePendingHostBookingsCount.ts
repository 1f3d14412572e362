import { useEffect, useEffectEvent, useState } from 'react';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { onReconnect } from '@/core/graphql/connectionStore';
import type { PendingHostBookingsQuery, PendingHostBookingsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';

const PAGE_SIZE = 100;
const MAX_PAGES = 10;

type PendingBooking = PendingHostBookingsQuery['hostBookings']['data'][number];

/** How many requests wait for the host's answer, among the next 1,000 bookings. A failure leaves the last count. */
export function usePendingHostBookingsCount() {
  const client = useApolloClient();
  const hasPendingBookings = useUserStore(({ user }) => user?.has_pending_bookings === true);
  const request = useLatestRequest();
  const [pendingCount, setPendingCount] = useState<number>();

  /** `force` asks even if the user's record knows of no request: it may be older than the newest one. */
  async function fetchPendingCount({ force = false } = {}) {
    const isLate = request.begin();
    if (!force && !hasPendingBookings) {
      setPendingCount(0);
      return;
    }
    const count = await countPending(client, isLate).catch(() => undefined);
    if (!isLate()) setPendingCount((last) => count ?? last ?? 0);
  }

  const start = useEffectEvent(() => void fetchPendingCount());
  // biome-ignore lint/correctness/useExhaustiveDependencies: either has another answer
  useEffect(() => start(), [client, hasPendingBookings]);
  useEffect(() => onReconnect(() => start()), []);

  return {
    pendingCount: pendingCount ?? 0,
    /** There are requests, but they are not counted yet. */
    isAwaited: hasPendingBookings && pendingCount === undefined,
    fetchPendingCount,
  };
}

/** Not if they have answered with a change of their own. */
function waitsForHost({ status, booking_update_request }: PendingBooking) {
  const isAnswered = booking_update_request?.requested_by.id === userStore.getState().user?.id;
  return status === BookingStatuses.Pending && !isAnswered;
}

async function countPending(client: GraphQLClient, isLate: () => boolean) {
  let count = 0;
  for (let page = 0; page < MAX_PAGES; page++) {
    const { data } = await client.query({
      query: pendingHostBookings,
      variables: {
        input: { count: PAGE_SIZE, skip: page * PAGE_SIZE, sort: 'BookingStartAsc', status: 'Upcoming' },
      },
      fetchPolicy: 'no-cache',
      // A count that begins after the host has answered a request must not share an older one's answer.
      context: { skipGenericErrorHandler: true, queryDeduplication: false },
    });
    const { data: bookings, paginatorInfo } = data?.hostBookings ?? {};
    count += bookings?.filter(waitsForHost).length ?? 0;
    if (!paginatorInfo?.hasMorePages || isLate()) break;
  }
  return count;
}

const pendingHostBookings: TypedDocumentNode<PendingHostBookingsQuery, PendingHostBookingsQueryVariables> =
  gql`
  query pendingHostBookings($input: HostBookingsInput!) {
    hostBookings(input: $input) {
      data { id status booking_update_request { id requested_by: requester { id } } }
      paginatorInfo { hasMorePages: hasMoreItems }
    }
  }
`;
