/*
 * Draws a text on one line, cut off with an ellipsis at its end, and colours what a search found
 * in it. `getFormattedMatches` decides the pieces: plain ones stay bare strings that inherit the
 * outer colour, matched letters become nested texts in the highlight colour.
 */
import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale, Text, type TextProps } from '@/components';
import { getFormattedMatches } from './getFormattedMatches';

type Props = Pick<TextProps, 'weight'> & {
  /**
   * When empty or not found, the text comes back as one plain piece.
   */
  search: string;
  text: string;
  highlightColor?: string;
  textColor?: string;
};

/** One line of text with the match of a search highlighted. */
export function HighlightedText({
  search,
  text,
  highlightColor = colors['accent-500'],
  textColor = colors['text-primary'],
  weight,
}: Props) {
  return (
    <Text
      preset="h5"
      weight={weight}
      color={textColor}
      numberOfLines={1}
      ellipsizeMode="tail"
      style={styles.line}
    >
      {getFormattedMatches(text, search).map((segment, place) =>
        segment.isMatch ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: segments have no identity but their place
          <Text key={place} preset="h5" weight={weight} color={highlightColor}>
            {segment.text}
          </Text>
        ) : (
          segment.text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { maxWidth: moderateScale(160) },
});
