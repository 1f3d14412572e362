/*
 * Checks the arithmetic of fitting, zooming and paging with plain numbers, without gestures or
 * rendering. Most cases share one upright room and a landscape picture fitted into it.
 */
import { fitInto, getNextPage, getReach, getTapScale, zoomAround } from './zoomRules';

const room = { width: 400, height: 800 };
/**
 * Comes to 400 by 300, which leaves 250 free above and below.
 */
const landscape = fitInto(room, 4 / 3);
const still = { scale: 1, x: 0, y: 0 };

test.each([
  [4 / 3, { width: 400, height: 300 }],
  [1 / 4, { width: 200, height: 800 }],
  [undefined, room],
])('a picture of the shape %s fits into the room', (aspectRatio, size) => {
  expect(fitInto(room, aspectRatio)).toEqual(size);
});

test.each([
  // Higher than the room only from a scale of 2.67 on.
  ['stays in the middle where it is lower than the room', still, 2, [2, -100, 0]],
  ['keeps the focus in its place', still, 4, [4, -300, -150]],
  ['grows no further than five times', { scale: 4, x: 0, y: 0 }, 9, [5, -25, -12.5]],
  ['never gets smaller than the room', { scale: 3, x: 250, y: 0 }, 0.1, [1, 0, 0]],
])('a picture that is zoomed %s', (_, zoom, factor, expected) => {
  // For factor 4 the focus gives 100 - 100 * 4 = -300 and 50 - 50 * 4 = -150, both within the
  // reach of 600 and 200.
  const { scale, x, y } = zoomAround({ x: 100, y: 50 }, zoom, factor, landscape, room);
  // A clamped zero may be negative.
  expect([scale, x + 0, y + 0]).toEqual(expected);
});

test('a double tap fills the room, within limits', () => {
  expect(getTapScale(landscape, room)).toBeCloseTo(800 / 300);
  // This picture already fills the room, so the lower limit applies; the next would need 8 and
  // gets the upper one.
  expect(getTapScale(fitInto(room, 0.5), room)).toBe(2);
  expect(getTapScale(fitInto(room, 4), room)).toBe(3.5);
  expect(getReach(landscape, room, 1)).toEqual({ x: 0, y: 0 });
});

test.each([
  ['far', 0.6, 0, 2],
  ['short', 0.4, 0, 1],
  ['short and fast', 0.1, 4, 2],
  ['far, and flicked back', 0.6, -4, 1],
  ['back', -0.6, 0, 0],
])('a swipe that comes %s ends on page %#', (_, moved, speed, page) => {
  // 0.1 + 4 * 0.35 = 1.5 rounds to 2 and is cut to one page.
  expect(getNextPage(1, moved, speed, 4)).toBe(page);
});

test('there is no page beyond the ends', () => {
  expect(getNextPage(0, -0.7, 0, 4)).toBe(0);
  expect(getNextPage(3, 0.7, 0, 4)).toBe(3);
});
