/*
 * Guards the theme's numbers in two ways: colours by their contrast ratio, and scales by the sizes
 * they give in windows of several shapes. The scales read the window once, while their module
 * loads, so a test has to set the window first and only then require them, which is what `startIn`
 * is for.
 */
import { color } from './color';

const { palette, lagunexPalette } = color;

/**
 * Relative luminance as WCAG defines it, from 0 for black to 1 for white. Needs `#rrggbb`, since
 * the pairs of digits are read at 1, 3 and 5.
 */
function luminance(hex: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
    .map((value) => (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/**
 * The lighter colour goes second, or the ratio falls below 1. Black on white gives 1.05 / 0.05 =
 * 21.
 */
const contrast = (dark: string, light: string) => (luminance(light) + 0.05) / (luminance(dark) + 0.05);

test('the colours that screens write in can be read on their light surfaces, and under white text', () => {
  const texts = [
    color.text,
    color.textLight,
    color.primary,
    color.error,
    palette.ctaBlue,
    palette.blueText,
    palette.caribbeanGreen,
    palette.goldenGrass,
    palette.grass,
    palette.grayBlue,
    lagunexPalette.textTertiary,
    lagunexPalette.warning,
  ];
  for (const surface of [color.background, palette.grayBackground, palette.breakdownBackground]) {
    // 4.5 is the WCAG AA minimum for normal text. Comparing the failures with an empty list makes
    // a broken run print the colours at fault.
    expect(texts.filter((text) => contrast(text, surface) < 4.5)).toEqual([]);
  }
});

/** Loads the scales as in an app that starts in a window of this size. */
function startIn(width: number, height: number, use: () => void) {
  // The spy and the `require` calls in `use` must share this fresh registry. A module loaded
  // outside it would keep the sizes of an earlier window.
  jest.isolateModules(() => {
    jest.spyOn(require('react-native').Dimensions, 'get').mockReturnValue({ width, height });
    use();
  });
}

test('on the window they were drawn for, the scales come to whole sizes', () => {
  startIn(375, 812, () => {
    const { horizontalSpacing, verticalSpacing } = require('./spacing');
    const whole = (steps: Record<string, number>) => Object.values(steps).map(Math.round);

    expect(whole(horizontalSpacing)).toEqual([0, 4, 8, 15, 19, 24, 36, 48, 56]);
    expect(whole(verticalSpacing)).toEqual([0, 4, 8, 15, 18, 24, 36, 48, 56]);
    expect(whole(require('./typography').fontSizes)).toEqual([0, 10, 12, 14, 16, 20, 26]);
  });
});

test.each([
  ['sideways', 844, 390],
  ['in half a screen', 390, 420],
  ['unfolded', 673, 841],
  ['as a tablet', 1280, 800],
])('a phone that starts %s draws nearly the usual sizes', (_, width, height) => {
  const sizesIn = (...window: [number, number]) => {
    let sizes: number[] = [];
    startIn(...window, () => {
      const { moderateScale, scale, verticalScale } = require('./scaling');
      sizes = [moderateScale(20), scale(20), verticalScale(20)];
    });
    return sizes;
  };

  // A precision of -1 allows a difference below 5. Half a screen comes nearest to that:
  // `verticalScale(20)` is about 20.4 there against 24.8.
  const usual = sizesIn(390, 844).map((size) => expect.closeTo(size, -1));
  expect(sizesIn(width, height)).toEqual(usual);
});
