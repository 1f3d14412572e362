/*
 * Renders a sentence in which some words are bold and may have another colour. The text is first
 * cut into segments, which are then nested in one Typography, so that they wrap as a single
 * sentence.
 */
import { Typography, type TypographyProps } from 'korvane';
import type { StyleProp, TextStyle } from 'react-native';
import { type DescriptionSegment, parseDescriptionBoldSegments } from './parseDescriptionBoldSegments';

type Props = {
  /** May hold **bold** words. */
  text: string;
  /** Words to stress in a text without bold ones. */
  highlightText?: string;
  size?: TypographyProps['size'];
  baseColor?: TypographyProps['color'];
  highlightColor?: TypographyProps['color'];
  textStyle?: StyleProp<TextStyle>;
};

function segmentsOf(text: string, highlightText?: string): DescriptionSegment[] {
  // Asterisks win over highlightText, even when they are never closed; such a text is shown as it
  // stands, with nothing stressed.
  if (text.includes('**')) return parseDescriptionBoldSegments(text);
  // The match is case-sensitive and only the first one counts: for 15% in "Save 15%, yes 15%" the
  // start is 5, and the second stays plain.
  const start = highlightText ? text.indexOf(highlightText) : -1;
  if (!highlightText || start < 0) return [{ text, bold: false }];
  return [
    { text: text.slice(0, start), bold: false },
    { text: highlightText, bold: true },
    { text: text.slice(start + highlightText.length), bold: false },
  ];
}

export function SmartPricingDescriptionText({
  text,
  highlightText,
  size = 'sm',
  baseColor = 'secondary',
  highlightColor = 'primary',
  textStyle,
}: Props) {
  return (
    <Typography size={size} color={baseColor} style={textStyle}>
      {segmentsOf(text, highlightText).map((segment, index) =>
        segment.bold ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: words may repeat, and a run is its place
          <Typography key={index} size={size} weight="bold" color={highlightColor}>
            {segment.text}
          </Typography>
        ) : (
          segment.text
        ),
      )}
    </Typography>
  );
}
