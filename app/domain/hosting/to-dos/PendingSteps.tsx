/*
 * Draws placeholders for the cards of a host's steps, in the same row as the real ones. The row
 * takes its place and card width from the pager, so it has to be given one even while there is
 * nothing to turn.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, SkeletonLoader } from '@/components';
import { CARD_HEIGHT } from './StepCard';
import { StepRow } from './StepRow';
import type { StepPager } from './useStepPager';

type Props = { pager: StepPager; singleListingMode?: boolean };

/** Cards that are on their way, in the place where they will be. */
export function PendingSteps({ pager, singleListingMode }: Props) {
  // The background follows what the row stands on: opaque on a light page, translucent on the
  // water.
  const card = [styles.card, singleListingMode ? styles.onPage : styles.onWater];

  // The first card is a single element to a screen reader, which hears "Loading" once instead of
  // meeting four grey shapes. The second is left blank.
  return (
    <StepRow pager={pager}>
      <View accessible role="progressbar" aria-label="Loading" style={card}>
        <SkeletonLoader style={styles.disc} />
        <SkeletonLoader width="70%" height={18} style={styles.line} />
        <SkeletonLoader width="100%" height={14} style={styles.line} />
        <SkeletonLoader width="85%" height={14} style={styles.line} />
      </View>
      <View style={card} />
    </StepRow>
  );
}

const DISC = moderateScale(52);

const styles = StyleSheet.create({
  card: { minHeight: CARD_HEIGHT, gap: presets[2], padding: presets[4], borderRadius: radius.xl },
  onPage: { backgroundColor: colors['background-tertiary'] },
  onWater: { backgroundColor: colors['whiteAlpha-12'] },
  disc: { width: DISC, height: DISC, marginBottom: presets[2], borderRadius: radius.full },
  line: { borderRadius: radius.full },
});
