import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { horizontalSpacing } from '@/components/theme/spacing';

/** The hub's tabs over its to-dos, before the server has told them. */
export const HubContentSkeleton = () => (
  <View role="progressbar" aria-label="Loading your settings" style={styles.content}>
    <View style={styles.row}>
      {[60, 100, 90].map((width) => (
        <SkeletonLoader key={width} width={width} height={36} style={styles.pill} />
      ))}
    </View>
    <SkeletonLoader height={100} style={styles.card} />
    <View style={[styles.row, styles.apart]}>
      <SkeletonLoader width="48%" height={140} style={styles.card} />
      <SkeletonLoader width="48%" height={140} style={styles.card} />
    </View>
    <SkeletonLoader width={200} height={24} style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  row: { flexDirection: 'row', gap: presets[2] },
  apart: { justifyContent: 'space-between' },
  pill: { borderRadius: 20 },
  card: { borderRadius: radius.lg },
  line: { marginTop: presets[2], borderRadius: 4 },
});
