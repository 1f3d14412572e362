/*
 * Shows whom the user has invited and how far each has come. The screen draws the frame, while the
 * inner component reads the referrals and picks one of four views: failure, loading, nobody, or
 * the list. For the list, `toHistory` turns each referral into the props of a row.
 */
import { colors } from 'korvane';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ListNotice, LoadFailure, Screen } from '@/components';
import { toHistory } from '@/domain/referrals/toHistory';
import { useReferrals } from '@/domain/referrals/useReferrals';
import { ReferralRow, ReferralRowLoading } from './ReferralRow';

/**
 * Merges this route into the app's shared route types; `undefined` means that it takes no
 * parameters.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReferralHistoryScreen: undefined;
  }
}

const Rule = () => <View style={styles.rule} />;

export const ReferralHistoryScreen = () => (
  <Screen
    testID="ReferralHistoryScreen"
    preset="fixed"
    fullWidth
    unsafe
    headerText="Your referrals"
    statusBar="dark-content"
  >
    <History />
  </Screen>
);

function History() {
  const { referrals, hasFailed, refresh } = useReferrals();
  const insets = useSafeAreaInsets();

  // Failure is tested before missing referrals, or a first load that failed would go on looking
  // like one still under way.
  if (hasFailed) return <LoadFailure message="Your referrals did not load." onRetry={refresh} />;
  if (!referrals) {
    return (
      <View accessible role="progressbar" aria-label="Loading">
        <ReferralRowLoading />
        <Rule />
        <ReferralRowLoading />
        <Rule />
        <ReferralRowLoading />
      </View>
    );
  }
  // Only a list that has arrived gets here, so an empty one does mean nobody.
  if (referrals.length === 0) {
    return (
      <ListNotice
        picture="PiggyShare"
        title="No referrals yet"
        message="Friends who join with your invite will show up here."
      />
    );
  }
  // The bottom inset is padding inside the list, so rows may pass under the phone's edge while the
  // last one can still be scrolled clear of it.
  return (
    <FlatList
      role="list"
      data={referrals.map(toHistory)}
      renderItem={({ item }) => <ReferralRow {...item} />}
      ItemSeparatorComponent={Rule}
      contentContainerStyle={{ paddingBottom: insets.bottom }}
    />
  );
}

const styles = StyleSheet.create({
  rule: {
    height: 1,
    marginHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['border-secondary'],
  },
});
