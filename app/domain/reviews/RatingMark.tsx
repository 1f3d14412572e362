/*
 * Draws a star with the rating and review count beside it, grouped so that a screen reader hears
 * one label.
 */
import { colors, presets, Text, type TextProps } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = Pick<TextProps, 'preset' | 'color'> & { rating?: number | null; reviewsCount?: number | null };

/** What others think, in one mark. Nothing where nobody has said anything yet. */
export function RatingMark({ rating, reviewsCount, preset = 'subheadline-small', color }: Props) {
  // Catches 0 as well as a missing rating.
  if (!rating) return null;
  // Two significant digits keep one decimal: 4.86 becomes "4.9" and 5 becomes "5.0".
  const stars = rating.toPrecision(2);
  const count = reviewsCount ?? 0;
  return (
    <View accessible role="img" aria-label={`Rated ${stars} out of 5 (${count})`} style={styles.row}>
      <LagunexSvg icon="Rating" width={14} height={14} color={colors['accent-500']} />
      <Text preset={preset} color={color}>{`${stars} (${count})`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
