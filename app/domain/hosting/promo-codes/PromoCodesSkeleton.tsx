/*
 * Draws three rows of two bars each, ruled by the same `presets` spacing as the real rows, and
 * presents them to a screen reader as one labelled progress indicator.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/**
 * The words are only React keys; their count sets the number of rows.
 */
const ROWS = ['first', 'second', 'third'];

/** Placeholder for `PromoCodeListItem`s. */
export const PromoCodesSkeleton = ({ isBoxed = false }: { isBoxed?: boolean }) => (
  <View role="progressbar" aria-label="Loading your promo codes">
    {ROWS.map((row) => (
      <View key={row} style={[styles.row, isBoxed && styles.box]}>
        <SkeletonLoader width="45%" height={22} style={styles.line} />
        <SkeletonLoader width="70%" height={18} style={styles.line} />
      </View>
    ))}
  </View>
);

/**
 * The boxes bring their own bottom margin, since the view around them sets no gap.
 */
const styles = StyleSheet.create({
  row: { gap: presets[2], paddingVertical: presets[3] },
  box: {
    marginBottom: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    borderWidth: 1,
    borderColor: colors['border-primary'],
  },
  line: { borderRadius: radius.sm },
});
