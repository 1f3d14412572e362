/*
 * A placeholder row for a transaction that is loading: a circle and two bars on the left, two bars
 * on the right. It is hidden from screen readers, so whatever shows it has to announce the
 * loading.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

export const TransactionSkeleton = () => (
  <View aria-hidden style={styles.row}>
    <SkeletonLoader width={40} height={40} style={styles.round} />
    <View style={styles.guest}>
      <SkeletonLoader width="60%" height={16} style={styles.round} />
      <SkeletonLoader width="35%" height={12} style={styles.round} />
    </View>
    <View style={styles.payout}>
      <SkeletonLoader width={64} height={16} style={styles.round} />
      <SkeletonLoader width={72} height={12} style={styles.round} />
    </View>
  </View>
);

/**
 * The left column takes the width that is left over, and its bars' percentages are measured
 * against that.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  guest: { flex: 1, gap: presets[2] },
  payout: { alignItems: 'flex-end', gap: presets[2] },
  round: { borderRadius: radius.full },
});
