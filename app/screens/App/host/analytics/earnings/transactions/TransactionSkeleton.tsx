import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

export const TransactionSkeleton = () => (
  <View aria-hidden style={styles.row}>
    <View style={styles.guest}>
      <SkeletonLoader width={35} height={35} style={styles.round} />
      <SkeletonLoader width="70%" height={12} style={styles.round} />
    </View>
    <View style={styles.details}>
      <SkeletonLoader width="40%" height={18} style={styles.round} />
      <SkeletonLoader width="30%" height={12} style={styles.round} />
      <SkeletonLoader width="35%" height={12} style={styles.round} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  guest: {
    alignItems: 'center',
    gap: presets[2],
    width: '30%',
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  details: { flex: 1, alignItems: 'flex-end', gap: presets[2] },
  round: { borderRadius: radius.full },
});
