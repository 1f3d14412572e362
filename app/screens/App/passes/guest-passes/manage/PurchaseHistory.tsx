/*
 * Loads the purchases of one pass and lists them, with a view of its own for an empty list, a
 * failure and the first load. What is shown follows from `purchases` first and `error` second, so
 * a failed refresh does not take away a list that is already there.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, SkeletonLoader } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { guestPassPurchaseHistory } from '@/screens/App/passes/held-pass/managePassDocuments';
import { Purchase } from './Purchase';

export function PurchaseHistory({ guestPassId }: { guestPassId: string }) {
  // Cached purchases appear at once, and the request still goes out to bring them up to date.
  const { data, error, reload } = useQuery(guestPassPurchaseHistory, {
    variables: { input: { guestPassId } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  const purchases = data?.guestPassPurchaseHistory;

  // `isLast` compares the index with the length: of three purchases, the one at place 2 is the
  // last.
  return (
    <View>
      <Text role="heading" preset="title-3" weight="bold">
        Purchase history
      </Text>
      {purchases?.map((purchase, place) => (
        <Purchase key={purchase.id} guestPass={purchase} isLast={place === purchases.length - 1} />
      ))}
      {purchases?.length === 0 && (
        <Text color="secondary" style={styles.notice}>
          You haven’t paid for this Pass yet
        </Text>
      )}
      {!purchases && error && <LoadFailure message="We couldn’t load your purchases." onRetry={reload} />}
      {!purchases && !error && (
        <View role="progressbar" aria-label="Loading your purchases" style={styles.notice}>
          <SkeletonLoader height={64} style={styles.block} />
          <SkeletonLoader height={64} style={styles.block} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: presets[3], paddingVertical: presets[4] },
  block: { borderRadius: presets[3] },
});
