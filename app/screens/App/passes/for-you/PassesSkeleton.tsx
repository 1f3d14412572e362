/*
 * Holds the place of the passes while they load, so that what is below doesn't jump when they
 * arrive. The known height goes to `PassesSection`, and the card grows to fill what the heading
 * leaves of it. A height of 0 counts like none: the heading becomes a skeleton too. For a screen
 * reader the whole card is one progress bar.
 */
import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, SkeletonLoader } from '@/components';
import { PassesSection } from './PassesSection';

type Props = {
  /** The height that the passes are known to take. Without it, the guest may have none. */
  height?: number;
};

/** In the place of the passes, with a card in the shape of a `MembershipSingleCard`. */
export const PassesSkeleton = ({ height }: Props) => (
  <PassesSection height={height} isNamed={!!height}>
    <View accessible role="progressbar" aria-label="Loading your passes" style={styles.card}>
      <View style={styles.listing}>
        <SkeletonLoader width={moderateScale(100)} height={moderateScale(75)} style={styles.picture} />
        <View style={styles.words}>
          <SkeletonLoader width="50%" height={14} style={styles.line} />
          <SkeletonLoader width="80%" height={18} style={styles.line} />
        </View>
      </View>
      <View style={styles.terms}>
        <SkeletonLoader width="40%" height={16} style={styles.line} />
        <SkeletonLoader width="75%" height={14} style={styles.line} />
      </View>
      <SkeletonLoader height={BUTTON} style={styles.button} />
    </View>
  </PassesSection>
);

const BUTTON = 52;

/**
 * The card's margins repeat the padding around the cards in `MembershipForYou`, so both start in
 * the same place. `marginTop: 'auto'` keeps the button at the foot however tall the card grows.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: presets[3],
    marginTop: presets[1],
    marginBottom: presets[4],
    marginHorizontal: horizontalSpacing.midLarge,
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  listing: { flexDirection: 'row', gap: presets[3] },
  picture: { borderRadius: radius.md },
  words: { flex: 1, gap: presets[2] },
  terms: { gap: presets[2] },
  line: { borderRadius: radius.full },
  button: { marginTop: 'auto', borderRadius: radius.full },
});
