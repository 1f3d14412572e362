/*
 * Draws grey shapes in the layout of a review card: a round photo with two lines beside it, then a
 * short line and two long ones. It needs no data.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/**
 * Used for both sides and halved for the corner radius: 40 gives a radius of 20, which makes a
 * circle.
 */
const PHOTO = 40;

/** A review that is on its way. */
export function ReviewSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.author}>
        <SkeletonLoader width={PHOTO} height={PHOTO} style={styles.photo} />
        <View style={styles.name}>
          <SkeletonLoader width="60%" height={16} style={styles.line} />
          <SkeletonLoader width="40%" height={12} style={styles.line} />
        </View>
      </View>
      <SkeletonLoader width="25%" height={14} style={styles.line} />
      <SkeletonLoader width="100%" height={14} style={styles.line} />
      <SkeletonLoader width="90%" height={14} style={styles.line} />
    </View>
  );
}

/**
 * The gaps of card and author equal those of the real card, so that little moves when the review
 * arrives.
 */
const styles = StyleSheet.create({
  card: { gap: presets[2] + presets[1] },
  author: { flexDirection: 'row', alignItems: 'center', gap: presets[2] + presets[1] },
  photo: { borderRadius: PHOTO / 2 },
  name: { flex: 1, gap: presets[1] },
  line: { borderRadius: radius.sm },
});
