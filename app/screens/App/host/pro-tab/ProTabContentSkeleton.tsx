/*
 * Placeholder shapes that stand where a section's content will be. A screen reader meets them as a
 * single busy element called "Loading", not as separate bars.
 */
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, SkeletonLoader, verticalSpacing } from '@/components';

/** A section's picture, headline, words and main button. */
export const ProTabContentSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.content}>
    <SkeletonLoader width={moderateScale(180)} height={moderateScale(180)} style={styles.picture} />
    <View style={styles.headline}>
      {bar(240, 24)}
      {bar(200, 24)}
    </View>
    <View style={styles.words}>
      {bar(280, 14)}
      {bar(260, 14)}
    </View>
    <SkeletonLoader width="100%" height={moderateScale(50)} style={styles.pill} />
  </View>
);

/**
 * Scales both sizes itself, so callers pass plain numbers. It can stand below its use because it
 * is called only on rendering.
 */
const bar = (width: number, height: number) => (
  <SkeletonLoader width={moderateScale(width)} height={moderateScale(height)} style={styles.bar} />
);

/**
 * A radius of half the height gives round ends: 25 for the button's 50, and 7 for the bars of 14.
 * The headline bars of 24 share that 7 and just get soft corners.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    paddingTop: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  picture: { borderRadius: moderateScale(24) },
  headline: { alignItems: 'center', gap: moderateScale(6), marginTop: verticalSpacing.medium },
  words: { alignItems: 'center', gap: moderateScale(4), marginTop: verticalSpacing.small },
  bar: { borderRadius: moderateScale(7) },
  pill: { marginTop: verticalSpacing.medium, borderRadius: moderateScale(25) },
});
