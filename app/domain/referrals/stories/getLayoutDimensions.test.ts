/*
 * Checks the measures of the story in both layouts, and the size of the gift card, against windows
 * of given sizes. Without an explicit size, a preview is derived from the mocked window.
 */
import { Dimensions } from 'react-native';
import { getCardDimensions } from '@/domain/referrals/promo-card/getCardDimensions';
import { getLayoutDimensions } from './getLayoutDimensions';

// Lengths stay unscaled, so the expected numbers follow directly from the nominal ones.
jest.mock('@/components', () => ({ moderateScale: (size: number) => size }));

type Window = [width: number, height: number];

const openWindow = ([width, height]: Window) =>
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });

// For 360 × 640 the height left is 640 - 128 - 40 = 472, which gives a width of 265.5 and a ratio
// of 472 / 577.78 = 0.817. The top space shrinks by both factors: 44 × 0.817 × 0.817 = 29.36.
test.each([
  [[390, 844], { width: 325, height: 577.78, promoCardWidth: 325, headerPaddingTop: 44, duckSize: 42 }],
  [
    [360, 640],
    { width: 265.5, height: 472, promoCardWidth: 244.26, headerPaddingTop: 29.36, duckSize: 34.31 },
  ],
  [[320, 568], { width: 225, height: 400, promoCardWidth: 207, headerPaddingTop: 22.85, duckSize: 29.08 }],
] as [Window, Record<string, number>][])('a preview fits a window of %j', (window, expected) => {
  openWindow(window);
  const layout: Record<string, number> = getLayoutDimensions('preview');
  // The name is compared along with the length, so a failure tells which measure is off.
  for (const [name, length] of Object.entries(expected))
    expect([name, layout[name]]).toEqual([name, expect.closeTo(length, 1)]);
});

test('a preview closes up only below its limit, and never by more than a quarter', () => {
  // At the full width of 325 the width factor is 1, and only the height changes the space.
  const nominal = 325 / 0.5625;
  const spaceAbove = (ratio: number) =>
    getLayoutDimensions('preview', { width: 325, height: nominal * ratio }).headerPaddingTop;

  expect(spaceAbove(0.92)).toBe(44);
  expect(spaceAbove(0.9199)).toBeCloseTo(44 * 0.9199);
  expect(spaceAbove(0.5)).toBe(33);
});

test('what is posted has the measures of the preview, blown up to 1080 × 1920', () => {
  const layout = getLayoutDimensions('export');
  expect(layout).toMatchObject({ width: 1080, height: 1920, borderRadius: 0, promoCardWidth: 1080 });
  expect(layout.headlineFontSize / layout.width).toBeCloseTo(24 / 325);
});

// The heights keep the picture's ratio: 343.2 × 256 / 359 = 244.7. The windows of 400 × 700 and
// 400 × 699 mark the point where the default card becomes narrower.
test.each([
  [[390, 844], 'default', undefined, 343.2, 244.7],
  [[844, 390], 'default', undefined, 280.8, 200.2],
  [[800, 1280], 'default', undefined, 378.4, 269.8],
  [[400, 700], 'default', undefined, 352, 251],
  [[400, 699], 'default', undefined, 288, 205.4],
  [[390, 844], 'compact', undefined, 104, 74.2],
  [[390, 844], 'compact', 200, 200, 142.6],
] as const)(
  'in a window of %j a %s gift card in a container of %s is %d × %d',
  (window, size, container, width, height) => {
    const picture = { width: 359, height: 256 };
    const card = getCardDimensions(size, picture, { width: window[0], height: window[1] }, container);
    expect(card).toEqual({ cardWidth: expect.closeTo(width, 1), cardHeight: expect.closeTo(height, 1) });
  },
);
