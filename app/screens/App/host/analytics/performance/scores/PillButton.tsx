/*
 * Draws a rating as a coloured pill with a chevron, or as a grey "N/A" that can't be pressed. The
 * word from ratingWord decides everything at once: whether the pill is enabled, its colour, its
 * text, its chevron and what a screen reader hears.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { getPillColor, type Rating, ratingWord } from './ratings';

type Props = { rating?: Rating; onPress(): void; accessibilityLabel?: string };

/** A rating, to be pressed for its explanation. Without a rating there is none. */
export function PillButton({ rating, onPress, accessibilityLabel }: Props) {
  // Undefined also for a rating that has no word, so such a value looks and behaves like no rating
  // at all.
  const word = ratingWord(rating);

  return (
    <Touchable
      disabled={!word}
      aria-label={[accessibilityLabel, word ?? 'not rated'].filter(Boolean).join(', ')}
      drawnHeight={HEIGHT}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: word ? getPillColor(rating) : colors['background-tertiary'] }]}
    >
      <Text numberOfLines={1} style={[styles.word, !word && styles.unrated]} weight="bold">
        {word ?? 'N/A'}
      </Text>
      {word && <LagunexSvg icon="ChevronRight" height={12} width={8} color={colors.white} />}
    </Touchable>
  );
}

/**
 * Must stand above the styles, which read it as soon as the module loads; the component reads it
 * only when it renders.
 */
const HEIGHT = 26;

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: HEIGHT,
    gap: 2,
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
  },
  word: { flexShrink: 1, fontSize: moderateScale(11), lineHeight: 16, color: colors.white },
  unrated: { color: colors['text-secondary'] },
});
