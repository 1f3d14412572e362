import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets, Text } from 'korvane';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color, horizontalSpacing, LagunexSvg, Screen } from '@/components';
import type { RootStackParamList } from '@/core/navigation/routes';
import type { Referral } from '@/domain/referrals/history/referralSteps';
import { ReferralRow } from './history/ReferralRow';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReferralHistoryScreen: { referrals?: Referral[] } | undefined;
  }
}

const Rule = () => <View style={styles.rule} />;

export function ReferralHistoryScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'ReferralHistoryScreen'>>();
  const insets = useSafeAreaInsets();

  return (
    <Screen
      testID="ReferralHistoryScreen"
      preset="fixed"
      fullWidth
      unsafe
      headerText="Your referrals"
      statusBar="dark-content"
    >
      {params?.referrals?.length ? (
        <FlatList
          role="list"
          data={params.referrals}
          renderItem={({ item }) => <ReferralRow {...item} />}
          ItemSeparatorComponent={Rule}
          contentContainerStyle={{ paddingBottom: insets.bottom }}
        />
      ) : (
        <View style={styles.empty}>
          <LagunexSvg icon="PiggyShare" width={160} />
          <Text role="heading" preset="title-2" weight="bold" style={styles.words}>
            No referrals yet
          </Text>
          <Text color="secondary" style={styles.words}>
            Friends who join with your invite will show up here.
          </Text>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, marginHorizontal: horizontalSpacing.midLarge, backgroundColor: color.line },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: 2 * presets[7],
  },
  words: { maxWidth: 280, textAlign: 'center' },
});
