/*
 * Checks what the search store keeps when a search is written, changed in parts or overtaken by
 * the clock, and how it tracks the selected listing and the original location. The store is not
 * reset between tests, so those about the search input first write a whole one, which replaces
 * what was there.
 */
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { useListingSearchStore } from './listingSearchStore';

const search = useListingSearchStore.getState;

test('the same search seen through another viewport is no new search', () => {
  search().setSearchInput({ input: { adults: 2, use_case_slugs: ['party'] } });
  const before = search();

  const viewport = { center: { latitude: 30, longitude: -97 }, distance: 5 };
  search().setSearchInput({ input: { use_case_slugs: ['party'], adults: 2, date: undefined, ...viewport } });
  // Identity shows that nothing was set: the viewport is stripped before comparing, and neither
  // the order of members nor an undefined date makes a difference.
  expect(search()).toBe(before);
});

test('changes apply in order, and no value removes a member', () => {
  search().setSearchInput({ input: { adults: 2, pets: 1, date: '2027-06-05' } });
  // Only null and undefined remove, so 0 pets stays. Adults is removed and then set again, which
  // leaves 4.
  search().setMultipleSearchInput([
    { key: 'date' },
    { key: 'pets', value: 0 },
    { key: 'adults', value: null },
    { key: 'adults', value: 4 },
  ]);
  expect(search().searchInput).toStrictEqual({ input: { adults: 4, pets: 0 } });
});

test.each([
  ['next_weekend', ['next_weekend', 'this_weekend', undefined]],
  ['this_weekend', ['this_weekend', undefined, undefined]],
] as const)('%s stays the same two days, and is over once they are', (weekend, expected) => {
  const hours = { start_time: '9:00 AM', end_time: '11:00 AM' };
  jest.useFakeTimers({ now: new Date('2027-07-04T09:30:00') });
  // 4 July 2027 is a Sunday. Next weekend, the 10th and 11th, is therefore this weekend from
  // Monday the 5th and over on the 12th, when its hours go with it.
  const later = ['2027-07-04', '2027-07-05', '2027-07-12'].map((day) => {
    jest.setSystemTime(new Date('2027-07-04T08:30:00'));
    search().setSearchInput({ input: { weekend, ...hours } });
    jest.setSystemTime(new Date(`${day}T08:30:00`));
    // A change of something else is a look at the clock, too.
    search().setSingleSearchInput('adults', 3);
    return search().searchInput?.input;
  });
  jest.useRealTimers();
  expect(later).toEqual(expected.map((left) => ({ adults: 3, ...(left && { weekend: left, ...hours }) })));
});

test('the card on the map stays only while the same listing is selected', () => {
  const cards = ['a', 'b', 'b', 'a', undefined, 'a'].map((id) => {
    search().setSelectedListing(id ? { listing: { id } as SearchPool, position: 0 } : undefined);
    return search().selectedListing?.selectionSessionId;
  });
  const [first = NaN] = cards;
  // The ids come from a counter that is never set back, so only their distance from the first
  // counts. Deselecting forgets the listing, which is why the last 'a' gets a new id.
  expect(cards.map((card) => card && card - first)).toEqual([0, 1, 1, 2, undefined, 3]);
});

test('remembers where the search stood before the first move of the map', () => {
  for (const latitude of [30, 31]) {
    search().setSearchInput({ input: { latitude, longitude: -97 } });
    search().storeOriginalLocation();
  }
  // The second call finds both coordinates filled in and returns early, so 30 stands.
  expect(search().originalLocation).toEqual({ originalLatitude: 30, originalLongitude: -97 });
});
