/*
 * Checks how chosen values are fitted into the slider's bounds, when they count as out of bounds,
 * and where those bounds come from.
 */
import { getHistogramBounds, histogramRangeIsOutOfBounds, resolveHistogramRange } from './histogramRange';

// The bounds are 20 and 300 throughout. A reversed pair such as [120, 60] is drawn in order yet
// still counts as out of bounds, while no values at all are drawn as the full range and do not.
test.each<[values: number[], isPrice: boolean, range: number[], isOutOfBounds: boolean]>([
  [[], true, [20, 300], false],
  [[60], true, [60, 300], false],
  [[60], false, [60, 300], false],
  [[60, 120], true, [60, 120], false],
  [[120, 60], true, [60, 120], true],
  [[5, 400], true, [20, 300], true],
  [[400], true, [300, 300], true],
])('%j (a price: %s) is drawn as %j', (values, isPrice, range, isOutOfBounds) => {
  expect(resolveHistogramRange(values, 20, 300, isPrice)).toEqual(range);
  expect(histogramRangeIsOutOfBounds(values, 20, 300, isPrice)).toBe(isOutOfBounds);
});

test.each([
  ['the prices found', { x_min: 12, x_max: 240 }, [12, 240]],
  ['whole numbers around them', { x_min: 12.5, x_max: 239.2 }, [12, 240]],
  ["the filter's, when all cost the same", { x_min: 45, x_max: 45 }, [10, 500]],
  ["the filter's, without a histogram", undefined, [10, 500]],
])('the slider spans %s', (_, found, bounds) => {
  const data = found && { ...found, data_points: [], y_max: 3 };
  expect(getHistogramBounds({ min_value: 10, max_value: 500 }, data)).toEqual(bounds);
});
