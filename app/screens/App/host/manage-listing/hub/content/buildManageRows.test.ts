/*
 * Checks which rows are listed for a tab or a search, and what a press hands over. "Parking"
 * stands in both lists under one id, so the category in each expected row tells the to-do from the
 * setting.
 */
import { ManageCategory } from '@/core/enums/manage';
import type { GetManageListingQuery } from '@/core/graphql/generated';
import type { ManageItem } from '@/domain/hosting/manage/manageListingDocuments';
import { buildManageRows } from './buildManageRows';

const item = (id: string, category: ManageItem['category'], more: Partial<ManageItem> = {}) =>
  ({
    id,
    category,
    title: id,
    description: null,
    searchTerms: null,
    icon: 'CarTwoTone',
    ...more,
  }) as ManageItem;

const parking = item('Parking', 'Guests', { searchTerms: 'cars Driveway' });
const listing = {
  todos: [item('Parking', 'Todos', { description: 'Street or yard' }), item('Videos', 'Todos')],
  manageList: [item('Price', 'Pricing', { description: 'Per HOUR' }), parking],
} as GetManageListingQuery['manageListing'];

// In "videos or price" the word "or" is under three letters and is skipped; otherwise it would
// also find the Parking to-do through "Street or yard". Three spaces are long enough to count as a
// search, but hold no word that could match.
test.each([
  ['', ManageCategory.Todos, ['Todos Parking', 'Todos Videos']],
  ['', 'Guests', ['Guests Parking']],
  ['', 'Marketing', []],
  // Not a search yet.
  ['pr', 'Guests', ['Guests Parking']],
  // Found once, as the to-do.
  ['PARK', 'Pricing', ['Todos Parking']],
  ['hour', 'Guests', ['Pricing Price']],
  ['videos or price', 'Guests', ['Todos Videos', 'Pricing Price']],
  // Long enough as a whole, but neither word is.
  ['pa vi', 'Guests', []],
  ['   ', 'Guests', []],
])('“%s” on the tab %s lists %j', (searchQuery, activeTab, found) => {
  const rows = buildManageRows({ listing, searchQuery, activeTab, onPress: jest.fn() });
  // Compares order too: found to-dos come before settings.
  expect(rows.map(({ category, id }) => `${category} ${id}`)).toEqual(found);
});

test('a row is pressed with all that the server says of it', () => {
  const onPress = jest.fn();
  // Without a first row nothing is called, and the expectation below fails.
  buildManageRows({ listing, searchQuery: '', activeTab: 'Guests', onPress })[0]?.onClick();
  expect(onPress).toHaveBeenCalledWith(parking);
});
