/*
 * Checks how typed text is split, merged without repeats, removed and shortened for display.
 */
import { addKeywords, removeKeyword, shortenKeyword } from './keywords';

// In the second row the blanks go, `grill` is dropped as a repeat, and the rest keep the order in
// which they were typed.
test.each([
  [['grill'], 'fire pit', ['grill', 'fire pit']],
  [['grill'], ' hammock,  slide ,grill, swing', ['grill', 'hammock', 'slide', 'swing']],
  [['Grill'], ' grill ', ['Grill']],
  [[], 'slide,, ,', ['slide']],
  [['grill'], '  ', ['grill']],
])('to %j, "%s" gives %j', (terms, typed, expected) => {
  expect(addKeywords(terms, typed)).toEqual(expected);
});

test('a removed term goes in every letter case', () => {
  expect(removeKeyword(['Grill', 'slide', 'grill'], 'grill')).toEqual(['slide']);
});

// A term of 25 letters fits as it is. One of 30 keeps 22 and gets three dots, which makes 25
// again.
test.each([
  ['a'.repeat(25), 'a'.repeat(25)],
  ['b'.repeat(30), `${'b'.repeat(22)}...`],
])('%s shows as %s', (term, shown) => {
  expect(shortenKeyword(term)).toBe(shown);
});
