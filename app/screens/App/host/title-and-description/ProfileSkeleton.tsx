/*
 * Draws loading bars in the shape of a title and description form, and offers them to screen
 * readers as a single busy element.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** The two fields, each under its name. */
export const ProfileSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.page}>
    <SkeletonLoader width="20%" height={20} style={styles.label} />
    <SkeletonLoader height={48} style={styles.words} />
    <SkeletonLoader width="50%" height={20} style={styles.label} />
    <SkeletonLoader height={240} style={styles.words} />
  </View>
);

/**
 * The label's margin comes on top of the page's gap, so a field stands closer to its own label
 * than to the field before.
 */
const styles = StyleSheet.create({
  page: { gap: presets[2] },
  words: { borderRadius: radius.sm },
  label: { marginTop: presets[3], borderRadius: radius.sm },
});
