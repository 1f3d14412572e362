import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { countAnew } from '@/domain/reservations/askForMore';
import {
  getCompletedTransactions,
  getUpcomingTransactions,
  type Transaction,
  type TransactionType,
} from './transactionDocuments';

const PAGE_SIZE = 5;

type Options = {
  /** Both days are "yyyy-MM-dd", and included. */
  startDate: string;
  endDate: string;
  transactionType: TransactionType;
};

/** The host's transactions in a range of days, a page at a time. What is shown is renewed whenever they come back. */
export function useTransactions({ startDate, endDate, transactionType }: Options) {
  const client = useApolloClient();
  const data = { start_date: startDate, end_date: endDate, sort_field: 'CREATED_AT' } as const;
  const options = (type: TransactionType) =>
    ({
      variables: { data, first: PAGE_SIZE, page: 1 },
      skip: transactionType !== type,
      // A list that is held already is renewed below, with all of its rows.
      fetchPolicy: 'cache-first',
      notifyOnNetworkStatusChange: true,
      context: ownErrors.context,
    }) as const;
  const completed = useQuery(getCompletedTransactions, options('completed'));
  const upcoming = useQuery(getUpcomingTransactions, options('upcoming'));
  const { loading, error, reload } = transactionType === 'completed' ? completed : upcoming;
  const list = completed.data?.completedTransactionsV2 ?? upcoming.data?.upcomingTransactions;
  const transactions: Transaction[] = list?.data ?? [];
  const hasMore = !!list?.paginatorInfo?.hasMorePages;
  const shown = countAnew(transactions.length, PAGE_SIZE);
  const withNextPage = shown + PAGE_SIZE;

  const listed = [transactionType, startDate, endDate].join(' ');
  const request = useLatestRequest(listed);
  const asked = useRef<{ count: number; isLate(): boolean }>(undefined);
  const [failed, setFailed] = useState<string>();

  const isNextAwaited = () => asked.current?.count === withNextPage && !asked.current.isLate();

  const question = (page: Page) =>
    ({
      variables: { data, ...page },
      fetchPolicy: 'no-cache',
      context: ownErrors.context,
    }) as const;

  async function replaceCompleted(count: number, isLate: () => boolean) {
    const fresh = await askForRows(count, async (page) => {
      const answer = await client.query({ query: getCompletedTransactions, ...question(page) });
      return answer.data?.completedTransactionsV2;
    });
    if (fresh && !isLate()) completed.updateQuery(() => ({ completedTransactionsV2: fresh }));
    return !!fresh;
  }

  async function replaceUpcoming(count: number, isLate: () => boolean) {
    const fresh = await askForRows(count, async (page) => {
      const answer = await client.query({ query: getUpcomingTransactions, ...question(page) });
      return answer.data?.upcomingTransactions;
    });
    if (fresh && !isLate()) upcoming.updateQuery(() => ({ upcomingTransactions: fresh }));
    return !!fresh;
  }

  /**
   * So many rows take the place of all that are held. The next page alone would begin too far down where a row above it
   * has gone.
   */
  async function load(count: number) {
    const isLate = request.begin();
    asked.current = { count, isLate };
    const replace = transactionType === 'completed' ? replaceCompleted : replaceUpcoming;
    const hasCome = await replace(count, isLate).catch(() => false);
    if (isLate()) return;
    asked.current = undefined;
    // A renewal that fails leaves the rows as they are, and only a page that is missing is told of.
    setFailed(!hasCome && count > shown ? listed : undefined);
  }

  function renew() {
    // Nothing is called empty while it loads.
    if (transactions.length === 0) return reload();
    // With a next page that was already asked for.
    void load(isNextAwaited() || failed === listed ? withNextPage : shown);
  }
  useOnReturn(renew);

  const renewHeld = useEffectEvent(() => {
    if (list) renew();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list is shown
  useEffect(() => renewHeld(), [listed]);

  function loadMore() {
    // The end of a list is often reached twice before the next page is on its way.
    if (!hasMore || isNextAwaited()) return;
    setFailed(undefined);
    void load(withNextPage);
  }

  return {
    transactions,
    hasMore,
    isLoading: loading,
    fetchMore: loadMore,
    /** The first page did not load. `retry` asks for it again. */
    hasFailed: !!error && !loading && !list,
    retry: reload,
    /** The next page did not load. `fetchMore` asks for it again. */
    hasMoreFailed: failed === listed,
  };
}

type Page = { first: number; page: number };
type Rows = { data: { id: string }[]; paginatorInfo: { hasMorePages: boolean } | null };

/** The first rows of a list, at least so many. A server that gives fewer at once, or refuses, is asked page by page. */
async function askForRows<Answer extends Rows>(
  count: number,
  ask: (page: Page) => Promise<Answer | undefined>,
): Promise<Answer | undefined> {
  let answer = await ask({ first: count, page: 1 }).catch((error) => {
    if (count > PAGE_SIZE && isServerRefusal(error)) return ask({ first: PAGE_SIZE, page: 1 });
    throw error;
  });
  const first = answer?.data.length ?? 0;
  const rows = new Map(answer?.data.map((row) => [row.id, row]));
  for (let page = 2; answer?.paginatorInfo?.hasMorePages && rows.size < count; page += 1) {
    const held = rows.size;
    answer = await ask({ first, page });
    for (const row of answer?.data ?? []) rows.set(row.id, row);
    if (rows.size === held) break;
  }
  return answer && { ...answer, data: [...rows.values()] };
}
