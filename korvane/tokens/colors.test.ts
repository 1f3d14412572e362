/*
 * Measures the contrast between colour tokens by the WCAG formula and holds it to 3 for a
 * switched-off control and 4.5 for text. Translucent tokens are first blended over what lies
 * beneath them, so a surface can be a stack of tokens. Each test gathers its failing pairs and
 * compares them with an empty list, so a failure names all of the faint ones in that test.
 */
import { type ColorToken, colors } from './colors';

/** A token, or tokens laid over each other from the bottom up. */
type Surface = ColorToken | ColorToken[];

/**
 * Expects "#RRGGBB" or "#RRGGBBAA" and gives a share from 0 to 1; index 3 is the alpha. Six digits
 * leave nothing there, and the fallback "FF" makes the colour opaque.
 */
const byte = (hex: string, index: number) =>
  Number.parseInt(hex.slice(1 + index * 2, 3 + index * 2) || 'FF', 16) / 255;

function luminance(layers: ColorToken[]) {
  return [0.2126, 0.7152, 0.0722].reduce((sum, share, index) => {
    // Blends from the bottom up: a channel of 1 at half alpha over 0.2 gives 0.2 + 0.8 × 0.5 =
    // 0.6. The start is black, so the lowest layer should be opaque or black will show through.
    const channel = layers
      .map((token) => colors[token])
      .reduce((below, hex) => below + (byte(hex, index) - below) * byte(hex, 3), 0);
    // Undoes the sRGB curve before weighting, because luminance adds up only in linear light.
    return sum + share * (channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4);
  }, 0);
}

function contrast(text: ColorToken, surface: Surface) {
  const layers = [surface].flat();
  // The text is laid on as one more layer, so a translucent text is measured as it is seen.
  const ratio = (luminance([...layers, text]) + 0.05) / (luminance(layers) + 0.05);
  // Dark on light gives a ratio below 1, and turning it over makes the order irrelevant: 0.25
  // becomes 4.
  return Math.max(ratio, 1 / ratio);
}

const PASS_SURFACES: ColorToken[] = ['accent-600', 'dinker', 'player-pass', 'hooper-pass'];

test('a control that is off can be seen', () => {
  const surfaces = ['white', 'background-secondary', 'background-tertiary', 'accent-100', 'gray-2'] as const;
  expect(surfaces.filter((surface) => contrast('control-off', surface) < 3)).toEqual([]);
});

// Each text of a row is tried on each of its surfaces. In the last column a bare token is a
// surface by itself, and a nested list is one stack.
test.each<[string, ColorToken[], Surface[]]>([
  [
    'the text roles on the light surfaces',
    [
      'text-primary',
      'text-secondary',
      'text-tertiary',
      'text-accent',
      'text-danger',
      'text-success',
      'text-warning',
    ],
    ['background-primary', 'background-secondary', 'background-tertiary', 'accent-100', 'neutralDark-900'],
  ],
  ['white on the fills', ['white'], ['blue', 'red', 'green', 'fans-shop', 'lagunex-brand-pink']],
  [
    'white on the kinds of listings',
    ['white'],
    ['listing-creative', 'listing-homes', 'listing-hoops', 'listing-nivlo', 'dark-green', 'accent-700'],
  ],
  [
    'the inverse roles',
    ['text-on-inverse-secondary', 'pass-sale-green'],
    ['dark-blue', 'pass-scroll-gradient-start', ['pass-scroll-gradient-end', 'whiteAlpha-16']],
  ],
  ['the struck price on the offer button', ['pass-sale-green'], ['accent-500']],
  ['the early-bird box', ['whiteAlpha-80'], [['pass-scroll-gradient-start', 'whiteAlpha-12']]],
  [
    'the inner banner of a launched pass',
    ['accent-50'],
    PASS_SURFACES.map((surface) => [surface, 'whiteAlpha-16']),
  ],
  ['success', ['text-success-on-success'], ['background-success-subtle']],
  ['danger', ['text-danger-on-danger'], ['red-100']],
])('%s can be read', (_, texts, surfaces) => {
  const tooFaint = texts.flatMap((text) =>
    surfaces.filter((surface) => contrast(text, surface) < 4.5).map((surface) => `${text} on ${surface}`),
  );
  expect(tooFaint).toEqual([]);
});
