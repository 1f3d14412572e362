import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout, SkeletonLoader } from '@/components';

/** A pass to choose. The way in and the selection both begin with it, so that one goes over into the other. */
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
