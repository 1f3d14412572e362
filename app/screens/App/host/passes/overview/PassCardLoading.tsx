import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/** In the shape of a `PassManageCard`. */
export const PassCardLoading = () => (
  <View aria-hidden style={styles.card}>
    <View style={styles.row}>
      <SkeletonLoader width="55%" height={24} style={styles.block} />
      <SkeletonLoader width={48} height={48} style={styles.block} />
    </View>
    <SkeletonLoader width="90%" height={24} style={styles.block} />
    <SkeletonLoader width="70%" height={24} style={styles.block} />
    <SkeletonLoader width="30%" height={28} style={styles.block} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    paddingBottom: presets[5],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  block: { borderRadius: radius.md },
});
