/*
 * Holds the place of a card while its booking loads, with a picture, four lines of text and two
 * buttons as grey bars, hidden from screen readers.
 */
import { colors, presets, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';

/** In the shape of a `ReservationCard`, each bar in the middle of its line. */
export const ReservationCardLoading = () => (
  <View testID="reservation-card-loading" aria-hidden style={styles.card}>
    <SkeletonLoader style={styles.picture} />
    <View style={styles.words}>
      <SkeletonLoader width="70%" height={16} style={styles.line} />
      <SkeletonLoader width="50%" height={14} style={styles.line} />
      <SkeletonLoader width="60%" height={14} style={styles.line} />
      <SkeletonLoader width="30%" height={10} style={styles.line} />
    </View>
    <View style={styles.buttons}>
      <SkeletonLoader height={44} style={styles.button} />
      <SkeletonLoader height={44} style={styles.button} />
    </View>
  </View>
);

/**
 * The margins bring each bar to the height of its line: 16 + 2 × 4 = 24 for the title, 22 for the
 * next two and 18 for the last. Nothing hangs over the picture here, so the card itself can clip
 * the corners.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    paddingBottom: presets[3],
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  picture: { aspectRatio: 3 },
  words: { gap: 2, paddingTop: presets[4] + presets[1], paddingHorizontal: presets[3] },
  line: { marginVertical: 4, borderRadius: 6 },
  buttons: { flexDirection: 'row', gap: 5, paddingHorizontal: presets[3] },
  button: { flex: 1, borderRadius: 100 },
});
