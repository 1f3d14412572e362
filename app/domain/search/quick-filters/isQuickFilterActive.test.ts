/*
 * Asks about every quick filter in each case and compares the whole list of lit ones, so a case
 * also proves that the others stay dark. The expected keys must stand in the order of
 * `QUICK_FILTER_DEFINITIONS`. Each case overrides parts of a context that otherwise has nothing
 * selected.
 */
import type { SearchUseCase } from '@/domain/search/categories/categories';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { isQuickFilterActive, type QuickFilterContext } from './isQuickFilterActive';
import { QUICK_FILTER_DEFINITIONS, type QuickFilterKey } from './quickFilterDefinitions';

/**
 * "dogs" is known as a pets choice by its icon and "little_ones" as a children's choice by its
 * label. "red_carpet" is neither, though it contains the letters "pet".
 */
const filtersForSpaceType = [
  { filter_key: 'price', default_value: '20,200', max_value: 200 },
  { filter_key: 'distance', default_value: '10' },
  { filter_key: 'must_have', type: 'MULTISELECT_PILLS', default_value: '', choices: [{ key: 'wifi' }] },
  {
    filter_key: 'must_allow',
    default_value: 'music,smoking',
    choices: [
      { key: 'dogs', label: 'Dogs', icon: 'pet_park' },
      { key: 'little_ones', label: 'Infants' },
      { key: 'red_carpet', label: 'Red carpet' },
    ],
  },
] as SearchFilter[];
/**
 * With no maximum here, the histogram's `x_max` decides whether a price of 20 and up equals the
 * default 20 to 200.
 */
const priceWithoutEnd = [{ filter_key: 'price', default_value: '20,200' }] as SearchFilter[];

// Values equal to the defaults light nothing, whether they are numbers or texts. The order of
// must-allow values does not matter either, but an empty list does: it takes away the default
// music and smoking, which lights `mustHaves`.
test.each<[Partial<QuickFilterContext>, QuickFilterKey[]]>([
  [{ searchInput: { adults: 2, pets: 0 } }, []],
  [{ searchInput: { infants: 1 } }, ['guests']],
  [{ selectedFilters: { price: [20, 200], distance: 10, deal: 'false', instant_book: false } }, []],
  [{ selectedFilters: { price: [20, 150], distance: '5' } }, ['price', 'distance']],
  [{ selectedFilters: { price: [20] }, filtersForSpaceType: priceWithoutEnd }, ['price']],
  [
    { selectedFilters: { price: [20] }, filtersForSpaceType: priceWithoutEnd, histogramData: { x_max: 200 } },
    [],
  ],
  [
    { selectedFilters: { price: [35], distance: '10', must_allow: ['pets'] }, filtersForSpaceType: [] },
    ['distance', 'petFriendly'],
  ],
  [{ selectedFilters: { deal: true, instant_book: 'true' } }, ['instantBook', 'deals']],
  [{ selectedFilters: { must_have: [''] } }, []],
  [{ selectedFilters: { must_have: ['wifi'] } }, ['mustHaves']],
  [{ selectedFilters: { must_have: ['heated'] } }, []],
  [{ selectedFilters: { must_allow: ['smoking', 'dogs', 'little_ones', 'music'] } }, ['petFriendly']],
  [{ selectedFilters: { must_allow: ['music', 'smoking', 'red_carpet'] } }, ['mustHaves']],
  [{ selectedFilters: { must_allow: [] } }, ['mustHaves']],
  [{ selectedUseCases: [{} as SearchUseCase] }, ['vibes']],
])('%j lights %j', (changes, active) => {
  // The changes come last so that a case can replace the filter definitions too.
  const context = { selectedFilters: {}, selectedUseCases: [], filtersForSpaceType, ...changes };
  const keys = QUICK_FILTER_DEFINITIONS.map(({ key }) => key);
  expect(keys.filter((key) => isQuickFilterActive(key, context))).toEqual(active);
});
