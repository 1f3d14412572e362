import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** For the header of a frame, as its subtitle: as high as a title and a subtitle of one line each. */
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
