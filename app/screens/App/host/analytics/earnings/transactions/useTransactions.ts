import { useRef, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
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

/** The host's transactions in a range of days, a page at a time, and from the first one whenever they come back. */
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

  useOnReturn(reload);

  const listed = [transactionType, startDate, endDate].join(' ');
  const asking = useRef<string>(undefined);
  const [failed, setFailed] = useState<string>();

  async function loadMore() {
    if (!pages?.hasMorePages) return;
    const page = pages.currentPage + 1;
    // The end of a list is often reached twice before the next page is on its way. But a list that has grown, or begun
    // anew, tells only once that its end is in sight, and that may be before the former answer is through.
    const asked = `${listed} ${page}`;
    if (asking.current === asked) return;
    asking.current = asked;
    setFailed(undefined);
    await fetchMore({ variables: { page } }).catch(() => setFailed(listed));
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
