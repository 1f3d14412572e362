import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** Placeholder for a frame's title and subtitle of one line each. To be given as the subtitle. */
export const HeadingSkeleton = () => (
  <View aria-hidden style={styles.heading}>
    <SkeletonLoader width="85%" height={28} style={[styles.words, styles.title]} />
    <SkeletonLoader width="60%" height={16} style={[styles.words, styles.subtitle]} />
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: presets[1] },
  words: { borderRadius: radius.sm },
  title: { marginVertical: 2 },
  subtitle: { marginVertical: 4 },
});
