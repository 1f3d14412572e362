/*
 * Builds one table of text looks per font family, so that `Text` can look up a family and then a
 * preset, and switching the font keeps the sizes.
 */
import { type Font, type FontWeight, getFace } from '../fonts/faces';

function createPresets(font: Font) {
  // The padding is added above and below the line: a single line of "title-1" stands 40 + 2 + 2 =
  // 44 high.
  const preset = (weight: FontWeight, fontSize: number, lineHeight: number, padding: number) => ({
    fontFamily: getFace(font, weight),
    fontSize,
    lineHeight,
    paddingTop: padding,
    paddingBottom: padding,
  });

  return {
    'title-1': preset('extrabold', 34, 40, 2),
    'title-2': preset('bold', 28, 34, 2),
    'title-3': preset('bold', 22, 28, 2),
    'title-4': preset('bold', 20, 26, 2),
    headline: preset('bold', 17, 22, 1),
    body: preset('regular', 16, 22, 1),
    subheadline: preset('regular', 15, 20, 1),
    'subheadline-small': preset('regular', 14, 18, 1),
    caption: preset('regular', 12, 16, 1),
  };
}

export const textPresets = { proxima: createPresets('proxima'), inter: createPresets('inter') } as const;

/**
 * Read from one family but valid for both, as the same function builds them.
 */
export type TextPreset = keyof typeof textPresets.proxima;
