/*
 * Sets the look of the hero's heading and of the line under it. Callers can override the defaults,
 * as the locked hero does with its weight, but not the style, which comes after the spread props.
 */
import { evenLines, Typography, type TypographyProps } from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';

// In much larger letters than these, a phone would show one word a line.
const MAX_GROWTH = 1.3;

/**
 * At the largest growth the 32-point letters reach 41.6.
 */
export const Headline = (props: TypographyProps) => (
  <Typography
    role="heading"
    variant="title"
    weight="extrabold"
    color="white"
    fontSize={32}
    lineHeight={38}
    letterSpacing={-0.4}
    maxFontSizeMultiplier={MAX_GROWTH}
    textBreakStrategy="balanced"
    {...props}
    style={[styles.headline, evenLines]}
  />
);

export const SubHeadline = (props: TypographyProps) => (
  <Typography color="white" textBreakStrategy="balanced" {...props} style={[styles.subHeadline, evenLines]} />
);

const styles = StyleSheet.create({
  headline: { marginTop: verticalSpacing.small, textAlign: 'center' },
  subHeadline: {
    marginTop: verticalSpacing.small,
    paddingHorizontal: horizontalSpacing.small,
    textAlign: 'center',
    opacity: 0.9,
  },
});
