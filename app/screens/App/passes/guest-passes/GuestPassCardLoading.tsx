/*
 * Draws grey blocks where a pass card will have its picture, titles, lines of text and button, so
 * that the list keeps about the same shape while it loads. It is hidden from screen readers, as
 * the blocks say nothing.
 */
import { colors, presets, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';

/** In the shape of a `GuestPassCard`. */
export const GuestPassCardLoading = () => (
  <View aria-hidden style={styles.card}>
    <View style={styles.row}>
      <SkeletonLoader width={moderateScale(110)} height={moderateScale(75)} style={styles.block} />
      <View style={styles.words}>
        <SkeletonLoader width="50%" height={14} style={styles.block} />
        <SkeletonLoader width="90%" height={18} style={styles.block} />
      </View>
    </View>
    <SkeletonLoader width="60%" height={18} style={styles.block} />
    <SkeletonLoader width="80%" height={14} style={styles.block} />
    <SkeletonLoader width="70%" height={14} style={styles.block} />
    <SkeletonLoader height={52} style={styles.button} />
  </View>
);

/**
 * The card's gap, padding, corners and shadow should follow those of `GuestPassCard`, or the
 * content would shift when it arrives. The button's radius of 26 is half its height of 52, which
 * rounds its ends fully.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(14),
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: presets[2] },
  block: { borderRadius: 8 },
  button: { borderRadius: 26 },
});
