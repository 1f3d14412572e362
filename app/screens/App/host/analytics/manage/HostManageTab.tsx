/*
 * Lays out the host's to-dos and scores in one scroll view. It reads the selected listing's id
 * from the shared analytics store and hands it to the to-dos, while the scores get no id from
 * here.
 */
import { colors, presets } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { PassIntroduction } from '@/screens/App/host/analytics/dashboard/PassIntroduction';
import { Scores } from '@/screens/App/host/analytics/performance/scores/Scores';
import { HostManageToDo } from './HostManageToDo';

export function HostManageTab() {
  // The selector narrows the subscription to the id, so other changes of the store do not render
  // this tab again.
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <PassIntroduction />
      <HostManageToDo listingId={listingId} />
      <View style={styles.scores}>
        <Scores />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['background-primary'] },
  content: { paddingBottom: presets[5] },
  scores: { paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
});
