/*
 * Draws grey placeholders in the shape of a listing's page while the host's selection is being
 * worked out. It takes no props and holds no state, so it can be shown before anything has loaded.
 */
import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/** A listing's card over two rows of tiles, before it is known which listing. */
export function ListingSkeleton() {
  // The role and label sit on the outer view, as the grey blocks have no text of their own that
  // would tell a screen reader what is going on.
  return (
    <View role="progressbar" aria-label="Loading your listing" style={styles.page}>
      <View style={styles.card}>
        <SkeletonLoader width={72} height={72} style={styles.picture} />
        <View style={styles.words}>
          <SkeletonLoader width="80%" height={18} style={styles.line} />
          <SkeletonLoader width="55%" height={14} style={styles.line} />
        </View>
      </View>
      <SkeletonLoader height={104} style={styles.tile} />
      <View style={styles.row}>
        <SkeletonLoader height={136} style={[styles.tile, styles.half]} />
        <SkeletonLoader height={136} style={[styles.tile, styles.half]} />
      </View>
    </View>
  );
}

/**
 * The line widths of 80% and 55% are shares of `words`, the space left beside the picture, not of
 * the card. `half` splits the lower row evenly.
 */
const styles = StyleSheet.create({
  page: { gap: presets[4], paddingTop: presets[3] },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  picture: { borderRadius: radius.md },
  words: { flex: 1, gap: presets[2] },
  line: { borderRadius: radius.sm },
  row: { flexDirection: 'row', gap: presets[3] },
  tile: { borderRadius: radius.lg },
  half: { flex: 1 },
});
