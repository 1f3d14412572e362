import { colors } from 'korvane';
import { fontWeights } from '@/components/theme/typography';

export const lineHeight = (fontSize: number, factor = 1.05) => fontSize * factor;

/** What our face needs: Android clips to the line, and a tighter one cuts the accents off capitals. */
export const TEXT_LEADING = 1.3;

const sized = (fontSize: number, factor?: number) => ({
  fontSize,
  lineHeight: lineHeight(fontSize, factor),
  minHeight: lineHeight(fontSize, factor),
});

const text = (fontSize: number) => ({
  color: colors['text-primary'],
  fontFamily: fontWeights.regular,
  ...sized(fontSize, TEXT_LEADING),
});

/** Plain points: unlike the theme's font sizes, these don't follow the window. */
export const presets = {
  p: text(16),
  bb: text(62),
  d1: text(48),
  d2: text(42),
  d3: text(36),
  h1: text(28),
  h2: text(24),
  h2_5: text(22),
  h3: text(20),
  h4: text(18),
  h5: text(14),
  h6: text(12),
  h7: text(10),
};

export type TextPreset = keyof typeof presets;

export const weights = {
  regular: { fontFamily: fontWeights.regular },
  medium: { fontFamily: fontWeights.medium },
  bold: { fontFamily: fontWeights.bold },
};

export type TextWeight = keyof typeof weights;

export const PLACEHOLDER_BASE = {};

const placeholder = (fontSize: number) => ({ ...PLACEHOLDER_BASE, ...sized(fontSize) });

export const placeholderPresets = {
  p: placeholder(18),
  d1: placeholder(48),
  d2: placeholder(42),
  d3: placeholder(36),
  h1: placeholder(28),
  h2: placeholder(24),
  h3: placeholder(20),
  h4: placeholder(16),
  h5: placeholder(14),
  h6: placeholder(12),
};
