import { type ColorToken, colors } from './colors';

function luminance(hex: string) {
  return [0.2126, 0.7152, 0.0722].reduce((sum, share, index) => {
    const channel = Number.parseInt(hex.slice(1 + index * 2, 3 + index * 2), 16) / 255;
    return sum + share * (channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4);
  }, 0);
}

function contrast(a: ColorToken, b: ColorToken) {
  const ratio = (luminance(colors[a]) + 0.05) / (luminance(colors[b]) + 0.05);
  return Math.max(ratio, 1 / ratio);
}

test.each<[string, ColorToken[], ColorToken[]]>([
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
  [
    'white on the fills',
    ['white'],
    ['blue', 'red', 'green', 'fans-shop', 'lagunex-brand-pink', 'dinker', 'player-pass', 'hooper-pass'],
  ],
  [
    'the inverse roles',
    ['text-on-inverse-secondary', 'pass-sale-green'],
    ['dark-blue', 'pass-scroll-gradient-end'],
  ],
  ['success', ['text-success-on-success'], ['background-success-subtle']],
  ['danger', ['text-danger-on-danger'], ['red-100']],
])('%s can be read', (_, texts, surfaces) => {
  const tooFaint = texts.flatMap((text) =>
    surfaces.filter((surface) => contrast(text, surface) < 4.5).map((surface) => `${text} on ${surface}`),
  );
  expect(tooFaint).toEqual([]);
});
