import { type RouteProp, useRoute } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color, horizontalSpacing, ListNotice, Screen } from '@/components';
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
        <ListNotice
          picture="PiggyShare"
          title="No referrals yet"
          message="Friends who join with your invite will show up here."
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, marginHorizontal: horizontalSpacing.midLarge, backgroundColor: color.line },
});
