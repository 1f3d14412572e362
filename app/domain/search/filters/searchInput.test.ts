/*
 * Follows filters from the guest's selection to the search and back, and checks what rests on that
 * path: the change of space type, the count of active filters, the search radius and the analytics
 * properties. Definitions for a pool and a tennis court go into the store once, before the tests.
 * The stores are shared by the whole file, so a test that reads the selection first sets its own.
 */
import type { SearchFilterType } from '@/core/graphql/generated';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { filterAndCategoryTrackingParameters } from '@/domain/search/filterAndCategoryTrackingParameters';
import { definitionsFor, useAllSearchFiltersStore } from './allSearchFiltersStore';
import { currentSearchDistance } from './currentSearchDistance';
import type {
  SearchFilter,
  SearchFilterDefinition,
  SelectedFilters,
  SelectedFilterValue,
} from './SearchFilter';
import { searchFilterStore } from './searchFilterStore';
import { searchFiltersAsSearchInput } from './searchFiltersAsSearchInput';
import { searchInputAsSelectedFilters } from './searchInputAsSelectedFilters';

type Definition = Omit<SearchFilterDefinition, 'choices'> & { offers?: string[] };

/**
 * Expands short definitions into full filters, with ids taken from positions. A filter without
 * `offers` gets empty `choices`, and the tests expect its values, such as `secluded`, to be kept
 * all the same.
 */
const define = (...definitions: Definition[]): SearchFilter[] =>
  definitions.map(({ offers = [], ...definition }, id) => ({
    ...definition,
    id,
    label: definition.filter_key,
    choices: offers.map((key, choice) => ({ id: choice, key, label: key })),
  }));

/**
 * The order carries meaning: `distance` stands above `space_type` and so outlasts a change of
 * space type, while what stands below does not. The default of `must_have` is in the opposite
 * order to its offers, which matters to the count.
 */
const pool = define(
  { filter_key: 'distance', type: 'SLIDER', default_value: '30', unit: 'mi' },
  { filter_key: 'space_type', type: 'RADIO_ICON' },
  { filter_key: 'price', type: 'RANGE_SLIDER', default_value: '0,500', max_value: 500, unit: 'USD' },
  {
    filter_key: 'must_have',
    type: 'MULTISELECT_PILLS',
    default_value: 'restroom,parking',
    offers: ['parking', 'restroom'],
  },
  { filter_key: 'depth', type: 'RANGE_SLIDER', max_value: 12, unit: 'ft' },
  { filter_key: 'instant_book', type: 'TOGGLE', default_value: null },
  { filter_key: 'privacy', type: 'RADIO_PILLS', default_value: 'no_preference' },
  { filter_key: 'phrases', type: 'KEYWORD_PILLS' },
  { filter_key: 'vibe_stickers', type: 'MULTISELECT_CARDS', offers: ['party', 'calm'] },
  { filter_key: 'extras', type: 'MULTISELECT_PILLS', offers: ['heated', '2', 'grill'] },
  { filter_key: 'top_rated', type: 'CHECKBOX' },
  { filter_key: 'water', type: 'CARD_SELECT_VERTICAL' },
  { filter_key: 'reach', type: 'MAP' },
  { filter_key: 'walk', type: 'SLIDER_OPTIONS', default_value: '5' },
);
/**
 * Shares `extras` with the pool, but of the pool's choices it offers just `grill`. Its distance is
 * in kilometres and has no default.
 */
const tennis = define(
  { filter_key: 'distance', type: 'SLIDER', unit: 'km' },
  { filter_key: 'space_type', type: 'RADIO_ICON' },
  {
    filter_key: 'extras',
    type: 'MULTISELECT_VERTICAL',
    default_value: 'lights',
    offers: ['grill', 'lights'],
  },
);

/**
 * Writes past `setSelectedFilters`, so nothing is pruned and a selection may hold filters that its
 * space type lacks.
 */
const select = (selectedFilters: SelectedFilters) => searchFilterStore.setState({ selectedFilters });

beforeAll(() =>
  useAllSearchFiltersStore.getState().setAllSearchFilters([
    { space_type_slug: 'pool', search_filters: pool },
    { space_type_slug: 'tennis', search_filters: tennis },
  ]),
);

describe('from the selection to the search', () => {
  test('sends the defaults in the server’s order, and no filter that the space type lacks', () => {
    // A null distance counts as unset and gives way to the default. The price default `0,500`
    // reaches its maximum, which leaves `['0']`; `depth` has no default and is absent.
    expect(searchFiltersAsSearchInput({ distance: null, surface: ['clay'] }, pool)).toEqual([
      { filter_key: 'distance', values: ['30', 'mi'] },
      { filter_key: 'price', values: ['0'] },
      { filter_key: 'must_have', values: ['restroom', 'parking'] },
      { filter_key: 'privacy', values: ['no_preference'] },
      { filter_key: 'walk', values: ['5'] },
    ]);
  });

  test('sends nothing for an empty default', () => {
    // The empty pieces must go before the unit is added, or the search would carry `['', 'mi']`.
    const empty = define({ filter_key: 'distance', type: 'MAP', default_value: '', unit: 'mi' });
    expect(searchFiltersAsSearchInput({}, empty)).toEqual([]);
  });

  // Zero is a choice and does not fall back to the default. The bound at the maximum is dropped
  // for `price` but kept for `depth`, since the rule belongs to the price key. An empty list or a
  // toggle that is off overrides the default and sends nothing.
  test.each([
    ['distance', 0, ['0', 'mi']],
    ['price', [20, 300], ['20', '300']],
    ['price', [20, 500], ['20']],
    ['depth', [4, 12], ['4', '12', 'ft']],
    ['depth', [], undefined],
    ['must_have', [], undefined],
    ['instant_book', true, ['true']],
    ['instant_book', false, undefined],
  ])('%s %j sends %j', (key, value, values) => {
    const filters = searchFiltersAsSearchInput({ [key]: value }, pool);
    expect(filters.find(({ filter_key }) => filter_key === key)?.values).toEqual(values);
  });
});

describe('from the search to the selection', () => {
  // On the way back a unit is removed even when it is not the definition's own, as `km` for
  // `depth`, but the keyword `miles` stays. An open price gets its maximum back, `[20, 500]`,
  // while an open `depth` remains `[4]`.
  test.each([
    ['distance', ['30', 'mi'], 30],
    ['price', ['20'], [20, 500]],
    ['price', ['20', '300'], [20, 300]],
    ['depth', ['4', 'ft'], [4]],
    ['depth', ['4', '8', 'km'], [4, 8]],
    ['phrases', ['miles'], ['miles']],
    ['instant_book', ['true'], true],
    ['instant_book', ['false'], false],
    ['privacy', ['secluded'], 'secluded'],
    ['must_have', [], undefined],
    ['surface', ['clay'], undefined],
  ])('%s %j selects %j, and nothing else', (filter_key, values, value) => {
    // `toEqual` ignores undefined properties, so the rows that expect undefined pass whether the
    // key is missing or present without a value.
    expect(searchInputAsSelectedFilters([{ filter_key, values }], pool)).toEqual({ [filter_key]: value });
  });
});

test.each<[SearchFilterType, string[], SelectedFilterValue]>([
  ['MAP', ['30', 'mi'], '30'],
  ['CARD_SELECT_VERTICAL', ['saltwater'], 'saltwater'],
  ['CHECKBOX', ['true'], true],
])('a %s gets %j back in the form that it shows', (type, values, value) => {
  const [widget] = define({ filter_key: 'own', type, unit: 'mi' });
  expect(searchInputAsSelectedFilters([{ filter_key: 'own', values }], widget && [widget])).toEqual({
    own: value,
  });
});

describe('a new selection', () => {
  const choices = { distance: 5, price: [20, 300], surface: ['clay'] };

  // Each row starts from `tennis`. The same space type keeps even `surface`, which tennis does not
  // define. For `pool`, the keys up to and including `space_type` remain. For `sauna` there are no
  // definitions, so `indexOf` gives -1, the slice is empty and even the space type goes.
  test.each([
    ['of the same space type is taken whole', 'tennis', { ...choices, space_type: 'tennis' }],
    ['of another keeps what stands above the space type', 'pool', { distance: 5, space_type: 'pool' }],
    ['of one without definitions is emptied', 'sauna', {}],
  ])('%s', (_, space_type, kept) => {
    select({ space_type: 'tennis' });
    searchFilterStore.getState().setSelectedFilters({ ...choices, space_type });
    // Strict equality also rejects a key left behind with an undefined value.
    expect(searchFilterStore.getState().selectedFilters).toStrictEqual(kept);
  });

  test('is not pruned by a single change, and clearing it keeps the space type', () => {
    select({ ...choices, space_type: 'tennis' });
    searchFilterStore.getState().updateSingleFilter('space_type', 'pool');
    expect(searchFilterStore.getState().selectedFilters).toEqual({ ...choices, space_type: 'pool' });

    searchFilterStore.getState().resetSelectedFilters();
    expect(searchFilterStore.getState().selectedFilters).toEqual({ space_type: 'pool' });
  });
});

// The 5 is one each for distance, instant booking and privacy, plus two phrases. Lists are
// compared in order, so the default `must_have` turned round counts 2. `[0]` and `[0, 500]` both
// equal the open default price. The 4 is two stickers, the checkbox and the water card; `reach` is
// a map and adds nothing. For `walk`, the text `'49'` counts and the number 49 does not.
test.each<[SelectedFilters, number]>([
  [{ distance: 30, instant_book: false, privacy: 'no_preference', must_have: ['restroom', 'parking'] }, 0],
  [{ distance: 5, instant_book: true, privacy: 'secluded', phrases: ['slide', 'shade'] }, 5],
  [{ must_have: ['parking', 'restroom'] }, 2],
  [{ must_have: ['parking'] }, 1],
  [{ price: [0] }, 0],
  [{ price: [0, 500] }, 0],
  [{ price: [0, 300] }, 1],
  [{ surface: ['clay'], distance: undefined }, 0],
  [{ vibe_stickers: ['party', 'calm'], top_rated: true, water: 'saltwater', reach: '5' }, 4],
  [{ vibe_stickers: [], top_rated: false, water: undefined, walk: '5' }, 0],
  [{ walk: '49' }, 1],
  [{ walk: 49 }, 0],
])('%j counts %i active filters', (selection, count) => {
  select({ ...selection, space_type: 'pool' });
  expect(searchFilterStore.getState().activeFilterCount()).toBe(count);
});

// Choices that the court does not offer are left out without bringing its default back: `heated`
// alone asks for nothing, not for `lights`. Only an unset filter gets the default, which counts 0.
test.each<[SelectedFilterValue, string[] | undefined, number]>([
  [['heated'], undefined, 0],
  [['heated', 'grill'], ['grill'], 1],
  [[2], undefined, 0],
  [undefined, ['lights'], 0],
])('of %j chosen for a pool, a court is asked for %j, and the pool for all again', (extras, asked, count) => {
  // Reads the store anew at each call, so it follows the changes of space type below.
  const sent = () => {
    const { selectedFilters } = searchFilterStore.getState();
    const filters = searchFiltersAsSearchInput(selectedFilters, definitionsFor(selectedFilters));
    return filters.find(({ filter_key }) => filter_key === 'extras')?.values;
  };
  select({ space_type: 'pool', extras });
  const before = sent();

  searchFilterStore.getState().updateSingleFilter('space_type', 'tennis');
  expect([sent(), searchFilterStore.getState().activeFilterCount()]).toEqual([asked, count]);

  searchFilterStore.getState().updateSingleFilter('space_type', 'pool');
  // Leaving choices out happens when the selection is read, so the pool's own are still in the
  // store on return.
  expect(sent()).toEqual(before);
});

// The pool falls back to its default of 30 miles, and 25 km come to about 15.5. Tennis without a
// choice sends no distance, and `toFixed` writes NaN as a text.
test.each<[SelectedFilters, string]>([
  [{ space_type: 'pool' }, '30.0'],
  [{ space_type: 'tennis', distance: 25 }, '15.5'],
  [{ space_type: 'tennis' }, 'NaN'],
])('%j searches within %s miles', (selection, miles) => {
  select(selection);
  expect(currentSearchDistance().toFixed(1)).toBe(miles);
});

test('analytics is told the defaults that were sent and the choices that the guest made', () => {
  // Supplies the pool's definitions, the tab and the use cases. The `deal` among them makes
  // `isDeal` true without any deal filter.
  useCategoryStore.setState({
    selectedSpaceType: { space_type: { id: 2, slug: 'pool', name: 'Pools' }, listing_count: 9 },
    selectedUseCases: ['party', 'deal'].map((slug, id) => ({
      use_case: { id, slug, name: slug },
      listing_count: 3,
    })),
  });
  // There is no `must_have` here, so the parking and restroom requirements come from its default.
  // A price up to 500 is open at the top and gives a null `highPrice`.
  select({
    price: [20, 500],
    phrases: ['slide', 'shade'],
    vibe_stickers: ['party'],
    space_amenities: ['grill'],
    pool_amenities: ['towels'],
    pool_type: 'heated',
    court_surface: ['clay'],
  });

  expect(filterAndCategoryTrackingParameters()).toMatchObject({
    categoryTab: 'pool',
    categoryUseCase: 'party',
    privacyPreference: 'no_preference',
    requirements: { parkingRequired: true, restroomRequired: true, petRequired: false },
    maxDistance: 30,
    price: { lowPrice: 20, highPrice: null },
    greatForUseCase: ['party'],
    amenities: ['grill'],
    listingAmenities: ['towels'],
    subSpaceType: 'heated,clay',
    keywords: 'slide,shade',
    isDeal: true,
    hasPass: false,
  });
});
