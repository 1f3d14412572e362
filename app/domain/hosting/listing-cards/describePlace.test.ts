/*
 * Checks that a listing's kind leads the description only when its title is empty or blank.
 */
import { describePlace } from './describePlace';

test.each([
  ['', 'other', 'DJ loft', 'DJ loft · Austin, TX · 1 guest'],
  [' ', 'tennisCourt', null, 'Tennis court · Austin, TX · 1 guest'],
  ['Fig Tree', 'other', 'DJ loft', 'Austin, TX · 1 guest'],
] as const)('"%s", %s, %s', (title, name, custom_listing_type, described) => {
  const listing = { title, listingType: { id: '1', name }, custom_listing_type, city: 'Austin', state: 'TX' };
  // One guest also checks the singular. The cast lets a partial listing through.
  expect(describePlace({ ...listing, max_guests: 1 } as never)).toBe(described);
});
