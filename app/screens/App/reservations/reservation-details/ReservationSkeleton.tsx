import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/** A reservation's first screenful, each shape in the middle of the line that comes in its place. */
export const ReservationSkeleton = () => (
  <View accessible role="progressbar" aria-label="Loading" style={styles.page}>
    <View style={styles.words}>
      <SkeletonLoader width="65%" height={14} style={styles.line} />
      <SkeletonLoader width="75%" height={24} style={styles.line} />
    </View>
    <SkeletonLoader width="100%" height={215} style={styles.panel} />
    <View style={styles.words}>
      <SkeletonLoader width="80%" height={24} style={styles.line} />
      <SkeletonLoader width="30%" height={16} style={styles.line} />
    </View>
    <SkeletonLoader width="100%" height={82} style={styles.panel} />
    <View style={[styles.words, styles.facts]}>
      <SkeletonLoader width="40%" height={16} style={styles.line} />
      <SkeletonLoader width="50%" height={14} style={styles.line} />
      <SkeletonLoader width="45%" height={14} style={styles.line} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: presets[3] },
  words: { gap: presets[1] },
  line: { marginVertical: 4, borderRadius: radius.sm },
  panel: { borderRadius: radius.lg },
  facts: { marginTop: presets[5] },
});
