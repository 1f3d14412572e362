/*
 * Checks the price, merge, location, date and map helpers, and the banner rule beside them. A fake
 * clock holds the day still for the cases that depend on it. The listing page tests first write a
 * search into the shared store, because `getPlpParams` reads it from there.
 */
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { shouldDisplayBanner } from '@/domain/search/shouldDisplayBanner';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import {
  categoriesUtils,
  composeSearchInputs,
  getAveragePrice,
  getPlpParams,
  isInHawaii,
  isSearchForTodayOrTomorrow,
} from './categoriesUtils';

// Months count from 0, so this is 31 May 2031 at 23:30 local time: tomorrow is half an hour away
// and in another month.
beforeEach(() => jest.useFakeTimers({ now: new Date(2031, 4, 31, 23, 30) }));
afterEach(() => jest.useRealTimers());

test('the average is that of the prices as they are shown', () => {
  // 15.5 is shown as 16, so the mean with 10 is 13; unrounded prices would give 12.75.
  const plain = searchListing({}, { price: 15.5, discounted_price: null });
  expect(getAveragePrice([searchListing({}, { price: 30, discounted_price: 10 }), plain])).toBe(13);
  expect(getAveragePrice([])).toBe(0);
});

test('composing keeps the larger numbers, and leaves the base alone', () => {
  const base = Object.freeze({ adults: 4, date: '2031-06-01', start_time: '1:00 PM' });
  // `toEqual` ignores undefined keys, so this also shows that an undefined overlay value clears
  // `start_time`.
  expect(
    composeSearchInputs(base, { adults: 2, date: '2031-06-02', pets: 1, start_time: undefined }),
  ).toEqual({
    adults: 4,
    date: '2031-06-02',
    pets: 1,
  });
});

test('the listing page gets the times of the search as decimal hours, and how far the start may shift', () => {
  const search = { adults: 3, pets: 1, flexibleStartRangeHours: 2 };
  useListingSearchStore
    .getState()
    .setSearchInput({ input: { ...search, date: '2031-06-02', start_time: '9:30 AM', end_time: '1:00 PM' } });

  expect(getPlpParams(searchListing())).toEqual({
    ...search,
    distance: 2.5,
    selectedDate: '2031-06-02',
    startTime: 9.5,
    endTime: 13,
    fromScreen: 'FindPool',
    isSearched: true,
  });
});

test('the listing page gets the days of a weekend, which stay the same while it is open', () => {
  useListingSearchStore.getState().setSearchInput({ input: { weekend: 'next_weekend' } });
  const params = getPlpParams(searchListing());
  expect(params).toMatchObject({ flexibleStartDate: '2031-06-07', flexibleEndDate: '2031-06-08' });
  expect(params).not.toHaveProperty('weekend');
});

test('only listings on one spot are moved apart', () => {
  const at = (id: string, latitude_rounded: number) => searchListing({ id, latitude_rounded });
  // At about 0.11 km, `c` joins `a` and moves from 34.001 to 34.004; `b` is kilometres off and
  // stays unmoved. A latitude of 0 drops `d`. Groups stay together, so `c` comes before `b`.
  const spread = categoriesUtils.getOffsetListings([
    at('a', 34),
    at('b', 34.05),
    at('c', 34.001),
    at('d', 0),
  ]);
  expect(spread.map(({ id, latitude_round }) => [id, latitude_round?.toFixed(3)])).toEqual([
    ['a', '34.000'],
    ['c', '34.004'],
    ['b', undefined],
  ]);
});

test('the bounds of Hawaii and of tomorrow are included', () => {
  expect([18.86557, 18.86556].map((latitude) => isInHawaii(latitude, -157))).toEqual([true, false]);
  const days = ['2031-05-30', '2031-05-31', '2031-06-01', '2031-06-02'];
  expect(days.map(isSearchForTodayOrTomorrow)).toEqual([false, true, true, false]);
});

test.each([
  [undefined, '2031-06-01', false],
  ['2031-06-21T14:00', undefined, true],
  ['2031-06-21T09:00', undefined, false],
  ['2031-06-02', '2031-06-01', true],
  ['2031-06-01T12:00', '2031-06-01', false],
  ['2031-05-31', '2031-06-01', false],
])('next free on %s, searched for %s: banner %s', (next, searched, expected) => {
  expect(shouldDisplayBanner(next, searched)).toBe(expected);
});
