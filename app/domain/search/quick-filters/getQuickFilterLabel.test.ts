/*
 * Checks the wording of active pills against small handmade filter definitions. The `label` helper
 * fills in an empty context and passes `isActive` as true, so "Anything" comes back just where a
 * labeller has no text to give.
 */
import type { SearchUseCase } from '@/domain/search/categories/categories';
import type { SearchFilter, SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { getQuickFilterLabel } from './getQuickFilterLabel';
import type { QuickFilterKey } from './quickFilterDefinitions';

const choice = (key: string, label: string) => ({ id: 1, key, label });
const price = { filter_key: 'price', default_value: '20,200', max_value: 200 };
const inMiles = { filter_key: 'distance', unit: 'mi', choices: [choice('12', '< 12 miles')] };
const inKilometers = { ...inMiles, unit: 'km', choices: [choice('10', '< 10 km')] };
const mustHave = { filter_key: 'must_have', choices: [choice('wifi', 'Wifi'), choice('grill', 'Grill')] };
const mustAllow = { filter_key: 'must_allow', choices: [choice('pets', 'Pets')] };
/**
 * The cast is enough because the label reads nothing but the name of a use case.
 */
const vibes = (...names: string[]) => names.map((name) => ({ use_case: { name } }) as SearchUseCase);

function label(key: QuickFilterKey, selectedFilters: SelectedFilters, definitions: object[], more = {}) {
  const context = {
    selectedFilters,
    selectedUseCases: [],
    filtersForSpaceType: definitions as SearchFilter[],
    ...more,
  };
  return getQuickFilterLabel(key, 'Anything', context, true);
}

// An upper price of 200 is the filter's maximum, so it reads as open-ended, just like a missing
// one.
test.each([
  [[20, 150], '$20-$150/hr'],
  [[35], '$35+/hr'],
  [[35, 200], '$35+/hr'],
])('a price of %j reads %s', (selected, text) => {
  expect(label('price', { price: selected }, [price])).toBe(text);
});

// The 5 is not among this filter's own choices; its label comes from the built-in distances, which
// a filter in kilometers does not get. A distance without a label, such as 7 or 80, is written out
// with its unit.
test.each([
  [5, inMiles, '< 5 miles away'],
  ['12', inMiles, '< 12 miles away'],
  [7, inMiles, '7 miles away'],
  ['10', inKilometers, '< 10 km away'],
  [80, inKilometers, '80 km away'],
])('a distance of %j reads as its filter puts it', (distance, filter, text) => {
  expect(label('distance', { distance }, [filter])).toBe(text);
});

// "gone" has no choice and so no label: it is neither named nor counted. That leaves Grill, Wifi
// and Pets, hence "+2".
test('lists name their first choice and count the others', () => {
  const chosen = { must_have: ['gone', 'grill', 'wifi'], must_allow: ['pets'] };
  expect(label('mustHaves', chosen, [mustHave, mustAllow])).toBe('Grill +2');
  expect(label('mustHaves', { must_have: ['gone'] }, [mustHave])).toBe('Anything');
  expect(label('vibes', {}, [], { selectedUseCases: vibes('Swim') })).toBe('Swim');
  expect(label('vibes', {}, [], { selectedUseCases: vibes('Swim', 'Yoga', 'Date') })).toBe('Swim +2');
});

// One child and no word of adults makes 3, since two adults are assumed. A named count of 1
// replaces them.
test('a party is counted whole, with the usual adults where none are named', () => {
  expect(label('guests', {}, [], { searchInput: { children: 1 } })).toBe('3 Guests');
  expect(label('guests', {}, [], { searchInput: { adults: 1 } })).toBe('1 Guest');
});
