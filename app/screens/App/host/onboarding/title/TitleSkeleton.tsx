/*
 * Draws the placeholder for a title that is still loading, a tall block above a half-width line.
 * The outer view is one accessible element, so a screen reader announces its label and not the
 * blocks.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';

/** The field, and the number of characters left. */
export const TitleSkeleton = () => (
  <View accessible aria-busy aria-label="Loading your title" style={styles.title}>
    <SkeletonLoader height={56} style={styles.field} />
    <SkeletonLoader width="50%" height={16} style={styles.counter} />
  </View>
);

const styles = StyleSheet.create({
  title: { gap: presets[3] },
  field: { borderRadius: moderateScale(14) },
  counter: { borderRadius: radius.sm },
});
