/*
 * Draws grey shapes where the basic facts of a listing will stand, so the page keeps roughly its
 * layout while loading. Screen readers get a single busy "Loading" label for the group.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader, verticalSpacing } from '@/components';

/** Each shape in the middle of the line that comes in its place. Most titles take two. */
export const LoadingState = () => (
  <View aria-busy aria-label="Loading">
    <SkeletonLoader width="25%" height={16} style={styles.place} />
    <SkeletonLoader width="80%" height={26} style={styles.bar} />
    <SkeletonLoader width="50%" height={26} style={styles.bar} />
    <View style={styles.pills}>
      <SkeletonLoader height={20} style={styles.third} />
      <SkeletonLoader height={20} style={styles.third} />
      <SkeletonLoader height={20} style={styles.third} />
    </View>
    <View style={styles.line} />
    <SkeletonLoader width="65%" height={22} style={styles.bar} />
  </View>
);

/**
 * Margins make up the difference between a shape and its line of text: a title bar takes 26 + 2 ×
 * 4 = 34, the place 16 + 2 × 3 = 22. The divider has the measures of the banner's plain line.
 */
const styles = StyleSheet.create({
  place: { marginVertical: 3, borderRadius: radius.full },
  bar: { marginVertical: 4, borderRadius: radius.sm },
  pills: { flexDirection: 'row', gap: presets[2], width: '50%', marginTop: presets[2] + 4 },
  third: { flex: 1, borderRadius: radius.full },
  line: { height: 1, marginVertical: verticalSpacing.large, backgroundColor: colors['border-secondary'] },
});
