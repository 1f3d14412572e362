/*
 * Checks that the plus appears at the maximum when asked for, and that a repeated placeholder is
 * filled in throughout.
 */
import { formatRangeSliderLabel } from './rangeSlider';

test.each<[Parameters<typeof formatRangeSliderLabel>, string]>([
  [[500, 500, '{{price}} an hour', 'price', true], '500+ an hour'],
  [[499, 500, '{{price}} ({{price}})', 'price', true], '499 (499)'],
  [[500, 500], '500'],
  [[500, null, null, null, true], '500'],
])('%j reads "%s"', (input, label) => {
  expect(formatRangeSliderLabel(...input)).toBe(label);
});
