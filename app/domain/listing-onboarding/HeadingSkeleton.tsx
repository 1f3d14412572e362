/*
 * Shows two grey bars, a tall one above a shorter and narrower one, while a step's heading loads,
 * and hides them from screen readers.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** In the place of a step's words. */
export const HeadingSkeleton = () => (
  <View aria-hidden style={styles.heading}>
    <SkeletonLoader width="85%" height={28} style={styles.words} />
    <SkeletonLoader width="60%" height={16} style={styles.words} />
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: presets[2], paddingTop: presets[2], paddingBottom: presets[3] },
  words: { borderRadius: radius.sm },
});
