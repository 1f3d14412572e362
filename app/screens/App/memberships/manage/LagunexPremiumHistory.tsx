/*
 * Shows what a membership has been charged, in a sheet that its owner opens through sheetRef. The
 * sheet itself is plain; History inside it asks the server and shows one of four things:
 * placeholders, a failure with a retry, a note that nothing was charged, or the rows.
 */
import { presets, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, LoadFailure, type SheetHandle } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { billingHistory } from './manageDocuments';
import { PremiumRow, PremiumRowLoading } from './PremiumRow';

/**
 * The id may come as a string, but the query declares Int!, so it is turned into a number on the
 * way to History.
 */
type Props = { sheetRef: RefObject<SheetHandle | null>; premiumId: number | string };

const TITLE = 'Billing history';

export const LagunexPremiumHistory = ({ sheetRef, premiumId }: Props) => (
  <CustomSheet
    sheetRef={sheetRef}
    isModal
    canClose
    useScrollView
    enableDynamicResize
    addHorizontalSpacing
    handleComponent={null}
    accessibilityLabel={TITLE}
  >
    <Text role="heading" preset="title-3" weight="bold">
      {TITLE}
    </Text>
    <History premiumId={Number(premiumId)} />
  </CustomSheet>
);

/** Mounted, and thus asked for, each time the sheet opens. */
function History({ premiumId }: { premiumId: number }) {
  // The cache is passed over, as a charge may have been added since the last look.
  // notifyOnNetworkStatusChange turns loading on again during a retry, so the placeholders come
  // back. The failure is told in the sheet, hence the request to skip the generic handler.
  const { data, loading, error, reload } = useQuery(billingHistory, {
    variables: { premiumId },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  const answer = data?.billingHistory;
  // A BillingHistoryError arrives as data and not as an error. It leaves entries undefined, which
  // leads to the failure below and not to the empty list.
  const entries = answer?.__typename === 'BillingHistoryResult' ? answer.entries : undefined;

  if (loading)
    return (
      <View accessible role="progressbar" aria-label="Loading" style={styles.rows}>
        <PremiumRowLoading showDivider />
        <PremiumRowLoading showDivider />
        <PremiumRowLoading showDivider={false} />
      </View>
    );
  if (error || !entries)
    return <LoadFailure message="We couldn't load your billing history." onRetry={reload} />;
  // An empty list is a proper answer, so it gets a sentence of its own and no retry.
  if (entries.length === 0)
    return (
      <Text color="secondary" style={styles.empty}>
        Nothing has been charged yet.
      </Text>
    );
  return (
    <View style={styles.rows}>
      {entries.map((entry, index) => (
        <PremiumRow key={entry.invoiceId} data={entry} showDivider={index < entries.length - 1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { paddingVertical: presets[4] },
  rows: { paddingTop: presets[2], paddingBottom: presets[4] },
});
