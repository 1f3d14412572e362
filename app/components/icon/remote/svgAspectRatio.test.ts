/*
 * Runs `extractAspectRatio` on small `<svg>` tags, where a view box without width leaves the
 * answer to 20 / 10 = 2.
 */
import { extractAspectRatio } from './svgAspectRatio';

test.each([
  [`viewBox='0 0 200 50' width="10" height="10"`, 0.25],
  ['viewBox="0 0 0 50" width="10px" height="20px"', 2],
  ['viewBox="0,0,200,50" width="10" height="5"', 0.5],
  ['viewBox="0,0,200,50"', undefined],
])('<svg %s> has the ratio %s', (attributes, ratio) => {
  expect(extractAspectRatio(`<svg ${attributes}/>`)).toBe(ratio);
});
