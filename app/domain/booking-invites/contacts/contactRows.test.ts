/*
 * Checks how contacts become rows, sections and search results, starting from raw entries as
 * `toContacts` takes them. Both tests share one list of six rows.
 */
import { toContacts } from '@/platform/contacts/toContacts';
import { contactName, contactValue, searchContacts, toContactRows, toSections } from './contactRows';

const rows = toContactRows(
  toContacts([
    { givenName: 'ana', phones: [{ number: '1' }] },
    { givenName: ' Cy', familyName: null, phones: [{ number: '(310) 555-0142' }] },
    {
      givenName: 'Bo',
      familyName: 'Reyes',
      phones: [{ number: '555-0142' }, { number: '5550142' }, { number: '2' }],
    },
    { familyName: 'Bell', phones: [{ number: '3' }, { number: null }, { number: ' ' }] },
    { phones: [{ number: '4' }] },
    { givenName: 'Di', phones: null },
  ]),
);

// "#" has code 35, "B" 66 and "a" 97, hence this order. "555-0142" and "5550142" end up as one
// row, and a full stop marks the last of a group.
test('a row for each number, under letters in the order of their codes', () => {
  const drawn = toSections(rows).map((item) =>
    item.header ? item.letter : `${contactName(item)}: ${contactValue(item)}${item.lastInGroup ? '.' : ''}`,
  );
  expect(drawn).toEqual([
    ...['#', ' : 4.'],
    ...['B', ' Bell: 3', 'Bo Reyes: 555-0142', 'Bo Reyes: 2.'],
    ...['C', 'Cy : (310) 555-0142.'],
    ...['a', 'ana : 1.'],
  ]);
});

// The blank after "(310)" is trimmed, but "310555" misses the bracket and blank within the number.
test.each([
  ['', 6],
  ['O R', 2],
  ['(310) ', 1],
  [' Reyes ', 2],
  [' ', 6],
  ['310555', 0],
  ['.', 0],
])('a search for "%s" finds %i', (search, count) => {
  expect(searchContacts(rows, search)).toHaveLength(count);
});
