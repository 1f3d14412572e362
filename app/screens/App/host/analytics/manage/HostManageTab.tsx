import { colors, presets } from 'korvane';
import { ScrollView, StyleSheet } from 'react-native';
import { useHostAnalyticsStore } from '@/domain/hosting/my-listings/hostAnalyticsStore';
import { HostManageToDo } from './HostManageToDo';

export function HostManageTab() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <HostManageToDo listingId={listingId} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['background-primary'] },
  content: { paddingBottom: presets[5] },
});
