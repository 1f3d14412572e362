/*
 * Draws a still-loading booking as a white card of grey blocks, so the page keeps roughly its
 * shape until the real card replaces it. It takes no props and holds no state. `aria-hidden` keeps
 * the blocks from screen readers, for which they would say nothing.
 */
import { colors, Spacer, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';

/** In the shape of a booking's card. */
export const BookingCardSkeleton = () => (
  <View aria-hidden style={styles.card}>
    <SkeletonLoader width="100%" height={moderateScale(110)} />
    <View style={styles.lines}>
      <SkeletonLoader width={moderateScale(220)} height={moderateScale(18)} style={styles.line} />
      <SkeletonLoader width={moderateScale(160)} height={moderateScale(14)} style={styles.line} />
      <SkeletonLoader width={moderateScale(100)} height={moderateScale(12)} style={styles.line} />
    </View>
    <View style={styles.buttons}>
      <SkeletonLoader width={moderateScale(90)} height={moderateScale(32)} style={styles.button} />
      <SkeletonLoader width={moderateScale(90)} height={moderateScale(32)} style={styles.button} />
    </View>
    <Spacer height={4} />
  </View>
);

/**
 * `overflow: 'hidden'` cuts the full-width top block to the card's rounded corners. A button's
 * radius of 16 is half its height of 32, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  lines: { gap: moderateScale(8), padding: moderateScale(16) },
  line: { borderRadius: moderateScale(4) },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: moderateScale(8) },
  button: { borderRadius: moderateScale(16) },
});
