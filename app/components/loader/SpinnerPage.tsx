/*
 * Centres a white box with a spinner and an optional caption on a page that is white or, when
 * `transparent`, a dim veil. The box is one progress bar to a screen reader, named by the caption,
 * and the spinner itself is hidden from it. Nothing here decides when to show or hide: that is up
 * to the caller.
 */
import { colors, shadows } from 'korvane';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { fontSizes, fontWeights } from '@/components/theme/typography';

/**
 * The last two digits are the alpha: hex 40 is 64 of 255, so black at about a quarter.
 */
const VEIL = '#00000040';
const CAPTION_INK = '#1C2022';

type Props = {
  /**
   * When false, a plain ring in the same colour stands in for the spinner.
   */
  spinning: boolean;
  transparent: boolean;
  /**
   * An empty caption counts as none: the label falls back to "Loading" and the box stays a square
   * of 100 by 100.
   */
  caption?: string;
  color?: string;
  /**
   * Merged last, so it wins over the page's own styles. It must also bring the size or position,
   * as `page` sets neither.
   */
  style: StyleProp<ViewStyle>;
};

/** What both loaders draw: a spinner in a white box, on a white page or a dim veil. */
export function SpinnerPage({ spinning, transparent, caption, color = colors['accent-500'], style }: Props) {
  return (
    <View style={[styles.page, transparent && styles.veil, style]}>
      <View
        accessible
        role="progressbar"
        aria-label={caption || 'Loading'}
        style={[styles.box, caption ? styles.captioned : styles.square, transparent && styles.lifted]}
      >
        {spinning ? (
          <ActivityIndicator aria-hidden size="large" color={color} />
        ) : (
          // Android draws nothing for a spinner that has stopped.
          <View style={[styles.stillSpinner, { borderColor: color }]} />
        )}
        {!!caption && <Text style={styles.caption}>{caption}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: horizontalSpacing.large,
    backgroundColor: colors.white,
  },
  veil: { backgroundColor: VEIL },
  box: {
    alignItems: 'center',
    justifyContent: 'space-around',
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  square: { width: 100, height: 100 },
  captioned: { paddingHorizontal: horizontalSpacing.large, paddingVertical: verticalSpacing.large },
  lifted: { boxShadow: shadows.floating },
  stillSpinner: { width: 36, height: 36, borderRadius: 18, borderWidth: 4, opacity: 0.4 },
  caption: {
    paddingTop: verticalSpacing.medium,
    textAlign: 'center',
    color: CAPTION_INK,
    fontFamily: fontWeights.regular,
    fontSize: fontSizes.medium,
  },
});
