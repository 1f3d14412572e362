/*
 * Draws a short text in one flat highlight colour through `Typography`, with small default
 * measures that a caller may replace.
 */
import { Typography, type TypographyProps } from './Typography';

/**
 * Not a token name, so `resolveColor` finds no entry and passes it on as the colour itself.
 */
const HIGHLIGHT = 'rgb(57, 186, 255)';

type GradientTextProps = Pick<
  TypographyProps,
  'children' | 'fontSize' | 'lineHeight' | 'letterSpacing' | 'style'
>;

/** A word or two of highlight, such as "Recommended". */
export function GradientText({
  fontSize = 12,
  lineHeight = 16,
  letterSpacing = 0.15,
  ...rest
}: GradientTextProps) {
  return (
    <Typography
      {...rest}
      size="xs"
      weight="semibold"
      color={HIGHLIGHT}
      fontSize={fontSize}
      lineHeight={lineHeight}
      letterSpacing={letterSpacing}
    />
  );
}
