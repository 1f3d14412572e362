/*
 * Pins down where the price widget starts and how strictly default texts are read.
 */
import {
  getDefaultDealValue,
  getDefaultMustAllowsValues,
  getPriceFilterDisplayValues,
} from './filterDefaults';
import type { SearchFilter } from './SearchFilter';

/**
 * The cast hides the missing `id`, `type` and `choices`, so this helper suits functions that do
 * not read them.
 */
const only = (filter_key: string, default_value: string, max_value?: number) => [
  { filter_key, default_value, max_value } as SearchFilter,
];
const suggested = { initial_x_min_selection: 0, initial_x_max_selection: 300, x_max: 300 };

// Half a suggestion is ignored in favour of the default. The filter's maximum goes before the
// histogram's: 300 stays a bound under 500, but is dropped when the histogram's own 300 is the
// end.
test.each([
  ['an open default', only('price', '10,500', 500), undefined, [10]],
  ['a bounded default', only('price', '10,500', 1000), undefined, [10, 500]],
  ['an empty default', only('price', ''), undefined, []],
  ['half a suggestion', only('price', '10,500'), { initial_x_min_selection: 20 }, [10, 500]],
  ["a suggestion below the filter's end", only('price', '10,500', 500), suggested, [0, 300]],
  ["a suggestion at the histogram's end", [], suggested, [0]],
])('the price starts from %s', (_, filters, histogram, values) => {
  expect(getPriceFilterDisplayValues(filters, histogram)).toEqual(values);
});

test('loosely written defaults switch nothing on', () => {
  // The text splits into three pieces, and the two empty ones are dropped.
  expect(getDefaultMustAllowsValues(only('must_allow', ',music,'))).toEqual(['music']);
  expect(['true', 'TRUE', '1'].map((text) => getDefaultDealValue(only('deal', text)))).toEqual([
    true,
    false,
    false,
  ]);
});
