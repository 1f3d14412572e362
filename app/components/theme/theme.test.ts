import { color } from './color';

const { palette, lagunexPalette } = color;

function luminance(hex: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
    .map((value) => (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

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
    expect(texts.filter((text) => contrast(text, surface) < 4.5)).toEqual([]);
  }
});

test('on the window they were drawn for, the scales come to whole sizes', () => {
  jest.isolateModules(() => {
    jest.spyOn(require('react-native').Dimensions, 'get').mockReturnValue({ width: 375, height: 812 });
    const { horizontalSpacing, verticalSpacing } = require('./spacing');
    const whole = (steps: Record<string, number>) => Object.values(steps).map(Math.round);

    expect(whole(horizontalSpacing)).toEqual([0, 4, 8, 15, 19, 24, 36, 48, 56]);
    expect(whole(verticalSpacing)).toEqual([0, 4, 8, 15, 18, 24, 36, 48, 56]);
    expect(whole(require('./typography').fontSizes)).toEqual([0, 10, 12, 14, 16, 20, 26]);
  });
});
