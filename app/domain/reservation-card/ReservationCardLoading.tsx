import { presets, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { lagunexPalette } from '@/components/theme/lagunexPalette';

/** In the shape of a `ReservationCard`. */
export const ReservationCardLoading = () => (
  <View testID="reservation-card-loading" aria-hidden style={styles.card}>
    <SkeletonLoader style={styles.picture} />
    <View style={styles.words}>
      <SkeletonLoader width="70%" height={18} style={styles.line} />
      <SkeletonLoader width="50%" height={14} style={styles.line} />
      <SkeletonLoader width="60%" height={14} style={styles.line} />
      <SkeletonLoader width="30%" height={12} style={styles.line} />
      <View style={styles.buttons}>
        <SkeletonLoader height={44} style={styles.button} />
        <SkeletonLoader height={44} style={styles.button} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: lagunexPalette.white,
    boxShadow: shadows.card,
  },
  picture: { aspectRatio: 3 },
  words: { gap: presets[2], padding: presets[3], paddingTop: presets[5] },
  line: { borderRadius: 6 },
  buttons: { flexDirection: 'row', gap: 5, marginTop: presets[2] },
  button: { flex: 1, borderRadius: 100 },
});
