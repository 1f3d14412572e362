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
  const { loading, error, reload, fetchMore } = transactionType === 'completed' ? completed : upcoming;
  const list = completed.data?.completedTransactionsV2 ?? upcoming.data?.upcomingTransactions;
  const pages = list?.paginatorInfo;

  const listed = [transactionType, startDate, endDate].join(' ');
  const renewal = useLatestRequest(listed);
  const isOutdated = useRef(false);
  const asking = useRef<string>(undefined);
  const [failed, setFailed] = useState<string>();

  /** So many pages, asked for at once, take the place of all that is held. */
  async function loadAnew(count: number) {
    const isLate = renewal.begin();
    isOutdated.current = true;
    const variables = { first: count * PAGE_SIZE };
    await (transactionType === 'completed'
      ? completed.fetchMore({
          variables,
          updateQuery: (held, { fetchMoreResult: { completedTransactionsV2: fresh } }) =>
            isLate() ? held : { completedTransactionsV2: countPages(fresh) },
        })
      : upcoming.fetchMore({
          variables,
          updateQuery: (held, { fetchMoreResult: { upcomingTransactions: fresh } }) =>
            isLate() ? held : { upcomingTransactions: countPages(fresh) },
        }));
    if (isLate()) return;
    isOutdated.current = false;
    setFailed(undefined);
  }

  useOnReturn(() => {
    if (!pages) return reload();
    // With a next page that was already asked for. The rows stay if it fails.
    const isPageAwaited = asking.current?.startsWith(listed) || failed === listed;
    loadAnew(pages.currentPage + (isPageAwaited ? 1 : 0)).catch(() => {});
  });

  async function loadMore() {
    if (!pages?.hasMorePages) return;
    const page = pages.currentPage + 1;
    // The end of a list is often reached twice before the next page is on its way. But a list that has grown, or begun
    // anew, tells only once that its end is in sight, and that may be before the former answer is through.
    const asked = `${listed} ${page}`;
    if (asking.current === asked) return;
    asking.current = asked;
    setFailed(undefined);
    await (isOutdated.current ? loadAnew(page) : fetchMore({ variables: { page } })).catch(() =>
      setFailed(listed),
    );
    if (asking.current === asked) asking.current = undefined;
  }

  const transactions: Transaction[] = list?.data ?? [];
  return {
    transactions,
    hasMore: !!pages?.hasMorePages,
    isLoading: loading,
    fetchMore: () => void loadMore(),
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
