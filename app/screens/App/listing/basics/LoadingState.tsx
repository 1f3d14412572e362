import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { color, SkeletonLoader } from '@/components';

export function LoadingState() {
  return (
    <View aria-busy aria-label="Loading" style={styles.block}>
      <SkeletonLoader width="25%" height={16} style={styles.pill} />
      <SkeletonLoader width="80%" height={30} style={styles.bar} />
      <View style={styles.pills}>
        <SkeletonLoader height={20} style={styles.third} />
        <SkeletonLoader height={20} style={styles.third} />
        <SkeletonLoader height={20} style={styles.third} />
      </View>
      <View style={styles.line} />
      <SkeletonLoader width="65%" height={26} style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: presets[3] },
  pill: { borderRadius: radius.full },
  bar: { borderRadius: radius.sm },
  pills: { flexDirection: 'row', gap: presets[2], width: '50%' },
  third: { flex: 1, borderRadius: radius.full },
  line: { height: 1, backgroundColor: color.separator },
});
