import { useRef, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useOnReturn } from '@/core/navigation/useOnReturn';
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
  const options = (type: TransactionType) =>
    ({
      variables: {
        data: { start_date: startDate, end_date: endDate, sort_field: 'CREATED_AT' },
        first: PAGE_SIZE,
        page: 1,
      },
      skip: transactionType !== type,
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
      context: ownErrors.context,
    }) as const;
  const completed = useQuery(getCompletedTransactions, options('completed'));
  const upcoming = useQuery(getUpcomingTransactions, options('upcoming'));
  const { loading, error, reload } = transactionType === 'completed' ? completed : upcoming;
  const list = completed.data?.completedTransactionsV2 ?? upcoming.data?.upcomingTransactions;
  const pages = list?.paginatorInfo;

  const listed = [transactionType, startDate, endDate].join(' ');
  const request = useLatestRequest(listed);
  const asked = useRef<{ count: number; isLate(): boolean }>(undefined);
  const [failed, setFailed] = useState<string>();

  const isAwaited = (count: number) => asked.current?.count === count && !asked.current.isLate();

  /**
   * So many pages, asked for at once, take the place of all that is held. The next page alone would begin too far down
   * where a row above it has gone.
   */
  async function load(count: number) {
    const isLate = request.begin();
    asked.current = { count, isLate };
    const question = {
      variables: { first: count * PAGE_SIZE },
      // A renewal must not wait for what was asked before it.
      context: { ...ownErrors.context, queryDeduplication: false },
    };
    const answer =
      transactionType === 'completed'
        ? completed.fetchMore({
            ...question,
            updateQuery: (held, { fetchMoreResult: { completedTransactionsV2: fresh } }) =>
              isLate() ? held : { completedTransactionsV2: countPages(fresh) },
          })
        : upcoming.fetchMore({
            ...question,
            updateQuery: (held, { fetchMoreResult: { upcomingTransactions: fresh } }) =>
              isLate() ? held : { upcomingTransactions: countPages(fresh) },
          });
    const hasCome = await answer.then(
      () => true,
      () => false,
    );
    if (isLate()) return;
    asked.current = undefined;
    // A renewal that fails leaves the rows as they are, and only a page that is missing is told of.
    setFailed(!hasCome && pages && count > pages.currentPage ? listed : undefined);
  }

  useOnReturn(() => {
    if (!pages) return reload();
    // With a next page that was already asked for.
    const next = pages.currentPage + 1;
    void load(isAwaited(next) || failed === listed ? next : pages.currentPage);
  });

  function loadMore() {
    // The end of a list is often reached twice before the next page is on its way.
    if (!pages?.hasMorePages || isAwaited(pages.currentPage + 1)) return;
    setFailed(undefined);
    void load(pages.currentPage + 1);
  }

  const transactions: Transaction[] = list?.data ?? [];
  return {
    transactions,
    hasMore: !!pages?.hasMorePages,
    isLoading: loading,
    fetchMore: loadMore,
    /** The first page did not load. `retry` asks for it again. */
    hasFailed: !!error && !loading && !list,
    retry: reload,
    /** The next page did not load. `fetchMore` asks for it again. */
    hasMoreFailed: failed === listed,
  };
}

type Pages = { data: unknown[]; paginatorInfo: { currentPage: number } | null };

/** What came as one page counts as those that it holds, so that the next one follows. */
const countPages = <List extends Pages>(list: List): List => ({
  ...list,
  paginatorInfo: list.paginatorInfo && {
    ...list.paginatorInfo,
    currentPage: Math.max(1, Math.ceil(list.data.length / PAGE_SIZE)),
  },
});
