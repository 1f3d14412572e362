/*
 * Shows the hub's frame with two placeholder sections, of three and five rows, while there is no
 * listing to show; the row counts are also the keys, so they must differ.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { MenuSkeleton } from '@/domain/hosting/menu/MenuSkeleton';
import { HubFrame } from './HubFrame';

export const HubSkeleton = () => (
  <HubFrame>
    {[3, 5].map((rows) => (
      <View key={rows} style={styles.section}>
        <SkeletonLoader width="38%" height={24} style={styles.title} />
        <MenuSkeleton rows={rows} />
      </View>
    ))}
  </HubFrame>
);

const styles = StyleSheet.create({
  section: { gap: presets[2], paddingTop: presets[3] },
  title: { borderRadius: radius.sm },
});
