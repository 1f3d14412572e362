/*
 * Checks which distance remains once a moved map is taken back to its start. The real stores are
 * used: each case moves, zooms or chooses through them, then calls resetMapPosition and compares
 * the distance selected with the distance searched. The two can differ, because a choice by the
 * guest reaches the filter store alone while the map writes to both.
 */
import { searchStore } from '@/core/stores/searchStore';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { endMapMove, resetMapPosition, widenSearchDistance } from './mapStart';

const definitions = [
  { filter_key: 'distance', type: 'MAP', default_value: '30', unit: 'mi' },
  { filter_key: 'deal', type: 'TOGGLE' },
] as SearchFilter[];

const search = useListingSearchStore.getState;
/**
 * The selected distance first, then the searched one.
 */
const distance = () => [
  searchFilterStore.getState().selectedFilters.distance,
  search().searchInput?.input.filters?.find(({ filter_key }) => filter_key === 'distance')?.values[0],
];

/**
 * The original place is stored before the cached location moves, since that is the place to go
 * back to.
 */
function move(miles?: number) {
  search().storeOriginalLocation();
  searchStore.getState().moveCachedLocation({ currentLatitude: 31, currentLongitude: -98 });
  if (miles) widenSearchDistance(miles);
}
const choose = (miles?: string) => searchFilterStore.getState().updateSingleFilter('distance', miles);

beforeEach(() => {
  useAllSearchFiltersStore.getState().setAllSearchFilters([{ search_filters: definitions }]);
  searchFilterStore.setState({ selectedFilters: { deal: true } });
  search().resetOriginalLocation();
  // There are no filters in this input, so the first widening starts from the defaults of the
  // definitions, which is where the searched '30' comes from.
  search().setSearchInput({ input: { latitude: 30, longitude: -97 } });
});

// In the row with a choice between two moves, the first move records 40, the guest's '5' no longer
// matches it, and the second move therefore records '5' as the distance to return to. In the row
// with the same distance chosen again, the text '50' differs from the map's number 50, so it
// counts as the guest's own and stays.
test.each<[string, () => void, unknown[]]>([
  ['a wider move', () => move(50), [undefined, '30']],
  ['a wider move from a chosen distance', () => [choose('10'), move(33)], ['10', '10']],
  [
    'several moves, the first of them no wider',
    () => [move(), move(40), widenSearchDistance(50)],
    [undefined, '30'],
  ],
  ['a distance chosen after the move', () => [move(50), choose('5')], ['5', '50']],
  ['the same distance chosen again', () => [move(50), choose('5'), choose('50')], ['50', '50']],
  ['one chosen between two moves', () => [move(40), choose('5'), move(50)], ['5', '5']],
  ['a zoom before the move', () => [widenSearchDistance(50), move()], [undefined, '30']],
  ['a new place after the move', () => [move(50), endMapMove()], [undefined, '30']],
  ['a zoom without a move', () => widenSearchDistance(50), [undefined, '30']],
])('after %s, the way back leaves the distance %j', (_, act, left) => {
  act();
  resetMapPosition();
  expect(distance()).toEqual(left);
});
