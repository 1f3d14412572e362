import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout, SkeletonLoader } from '@/components';

/**
 * A card in the place of the passes. The entry and the selection both show it, so that one follows the other without a
 * jump.
 */
export const PoolPassesSkeleton = () => (
  <ScreenLayout preset="fixed" backgroundColor="background-secondary" addHorizontalSpacing>
    <View accessible role="progressbar" aria-label="Loading your passes" style={styles.page}>
      <SkeletonLoader height="80%" style={styles.card} />
    </View>
  </ScreenLayout>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingBottom: presets[4] },
  card: { borderRadius: 20 },
});
