import { useEffect, useEffectEvent, useState } from 'react';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { onReconnect } from '@/core/graphql/connectionStore';
import type { PendingHostBookingsQuery, PendingHostBookingsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { findRequestExpiry } from '@/domain/hosting/reservations/findRequestExpiry';

const PAGE_SIZE = 100;
const MAX_PAGES = 10;

type PendingBooking = PendingHostBookingsQuery['hostBookings']['data'][number];

type Requests = {
  /** Unknown where the host has some, but they could not be counted. */
  count?: number;
  firstId?: string;
};

const NONE: Requests = { count: 0 };

/**
 * How many requests wait for the host's answer, among the next 1,000 bookings, and which of them expires first. A
 * failure leaves the last count.
 */
export function usePendingHostBookingsCount() {
  const client = useApolloClient();
  const hasPendingBookings = useUserStore(({ user }) => user?.has_pending_bookings === true);
  const request = useLatestRequest();
  const [requests, setRequests] = useState<Requests>();

  /** `force` asks even if the user's record knows of no request: it may be older than the newest one. */
  async function fetchPendingCount({ force = false } = {}) {
    const isLate = request.begin();
    if (!force && !hasPendingBookings) {
      setRequests(NONE);
      return;
    }
    const found = await findRequests(client, isLate).catch(() => undefined);
    const unknown = hasPendingBookings ? {} : NONE;
    if (!isLate()) setRequests((last) => found ?? (last?.count ? last : unknown));
  }

  const start = useEffectEvent(() => void fetchPendingCount());
  // biome-ignore lint/correctness/useExhaustiveDependencies: either has another answer
  useEffect(() => start(), [client, hasPendingBookings]);
  useEffect(() => onReconnect(() => start()), []);

  const { count: pendingCount, firstId: firstRequestId } = requests ?? NONE;
  return {
    pendingCount,
    firstRequestId,
    /** There are requests, but they are not counted yet. */
    isAwaited: hasPendingBookings && !requests,
    fetchPendingCount,
  };
}

/** Not if they have answered with a change of their own. */
function waitsForHost({ status, booking_update_request }: PendingBooking) {
  const isAnswered = booking_update_request?.requested_by.id === userStore.getState().user?.id;
  return status === BookingStatuses.Pending && !isAnswered;
}

/** What is still open after its time is on a waiting list, which doesn't expire. */
function readTimeLeft(booking: PendingBooking) {
  const left = findRequestExpiry(booking) - Date.now();
  return left > 0 ? left : Number.MAX_VALUE;
}

async function findRequests(client: GraphQLClient, isLate: () => boolean): Promise<Requests> {
  const requests: PendingBooking[] = [];
  for (let page = 0; page < MAX_PAGES; page++) {
    const { data } = await client.query({
      query: pendingHostBookings,
      variables: {
        input: { count: PAGE_SIZE, skip: page * PAGE_SIZE, sort: 'BookingStartAsc', status: 'Upcoming' },
      },
      fetchPolicy: 'no-cache',
      context: { skipGenericErrorHandler: true },
    });
    const { data: bookings, paginatorInfo } = data?.hostBookings ?? {};
    requests.push(...(bookings?.filter(waitsForHost) ?? []));
    if (!paginatorInfo?.hasMorePages || isLate()) break;
  }
  const [first] = requests.sort((a, b) => readTimeLeft(a) - readTimeLeft(b));
  return { count: requests.length, firstId: first?.id };
}

const pendingHostBookings: TypedDocumentNode<PendingHostBookingsQuery, PendingHostBookingsQueryVariables> =
  gql`
  query pendingHostBookings($input: HostBookingsInput!) {
    hostBookings(input: $input) {
      data {
        id
        status
        created_at
        expiration_limit
        start_datetime_utc
        booking_update_request { id requested_by: requester { id } }
      }
      paginatorInfo { hasMorePages: hasMoreItems }
    }
  }
`;
