import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/** The shape of a reservation's first screenful. */
export const ReservationSkeleton = () => (
  <View accessible role="progressbar" aria-label="Loading" style={styles.page}>
    <SkeletonLoader width="55%" height={16} style={styles.line} />
    <SkeletonLoader width="80%" height={24} style={styles.line} />
    <SkeletonLoader width="100%" height={215} style={styles.photo} />
    <SkeletonLoader width="65%" height={24} style={styles.line} />
    <SkeletonLoader width="30%" height={16} style={styles.line} />
    <SkeletonLoader width="100%" height={80} style={styles.photo} />
    <SkeletonLoader width="40%" height={20} style={styles.line} />
    <SkeletonLoader width="70%" height={16} style={styles.line} />
    <SkeletonLoader width="50%" height={16} style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: presets[3] },
  line: { borderRadius: radius.sm },
  photo: { borderRadius: radius.lg },
});
