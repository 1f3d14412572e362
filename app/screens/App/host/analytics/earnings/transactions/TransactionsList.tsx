/*
 * Shows the transactions of one type in a range of days, loading further pages as the host
 * scrolls. useTransactions supplies the rows and the flags, and this code picks one view from
 * them: a failure, placeholders, an empty notice or the list. A later page that fails is told of
 * in the footer, so the rows already loaded stay on screen.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LongList } from '@/components';
import { ListNotice } from '@/components/list/ListNotice';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { CentredText } from '@/components/text/CentredText';
import { TransactionCard } from './TransactionCard';
import type { TransactionType } from './transactionDocuments';
import { useTransactions } from './useTransactions';

type Props = {
  type: TransactionType;
  /** Both "yyyy-MM-dd". */
  startDate: string;
  endDate: string;
};

export function TransactionsList({ type, startDate, endDate }: Props) {
  const { transactions, isLoading, hasMore, hasFailed, hasMoreFailed, fetchMore, retry } = useTransactions({
    transactionType: type,
    startDate,
    endDate,
  });

  // True only when there is no list to show and nothing is loading, so a retry brings the
  // placeholders back in place of this message.
  if (hasFailed)
    return (
      <FailedPageContext value>
        <LoadFailure message="Your transactions did not load." onRetry={retry} />
      </FailedPageContext>
    );
  // Loading matters only while there are no rows. A renewal of a list that has some goes on behind
  // them.
  if (transactions.length === 0) return isLoading ? <Placeholders /> : <NoTransactions type={type} />;

  return (
    <LongList
      // Another list begins at its top.
      key={[type, startDate, endDate].join(' ')}
      data={transactions}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <TransactionCard trx={item} />}
      onEndReached={fetchMore}
      onEndReachedThreshold={0.6}
      showsVerticalScrollIndicator={false}
      ListFooterComponent={
        hasMoreFailed ? (
          <LoadFailure message="The next transactions did not load." onRetry={fetchMore} />
        ) : (
          <CentredText preset="caption" color="secondary" style={styles.footer}>
            {hasMore ? 'Loading More...' : 'End of list'}
          </CentredText>
        )
      }
    />
  );
}

const Placeholders = () => (
  <View role="progressbar" aria-label="Loading your transactions" style={styles.placeholders}>
    {Array.from({ length: 4 }, (_, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <TransactionCard key={row} loading />
    ))}
  </View>
);

/**
 * The type is written into the title as it is, for example "No upcoming transactions in this date
 * range."
 */
const NoTransactions = ({ type }: { type: TransactionType }) => (
  <ListNotice picture="EmptyList" title={`No ${type} transactions in this date range.`} />
);

/**
 * Placeholders that do not fit the height are cut off.
 */
const styles = StyleSheet.create({
  placeholders: { flex: 1, overflow: 'hidden' },
  footer: { marginVertical: presets[4] },
});
