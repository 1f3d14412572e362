/*
 * Fixes how a tag's text is split into value and count, and which tags an option owns.
 */
import { normalizeTag } from '@/core/onboarding/mergeItems';
import { getCountFromStored, isTagOf } from './tagTexts';

// Only digits in brackets at the very end count. With a space after them the count is 1, though
// the value still loses its brackets.
test.each([
  ['Grill', 'Grill', 1],
  ['Lounge chairs(3)', 'Lounge chairs', 3],
  ['Lounge chairs (12)', 'Lounge chairs', 12],
  ['Lounge chairs(3) ', 'Lounge chairs', 1],
  ['Pool (indoor)', 'Pool (indoor)', 1],
  ['Pool (indoor)(2)', 'Pool (indoor)', 2],
  ['Court (2) lights', 'Court (2) lights', 1],
])('%p belongs to %p, of which there are %p', (tag, value, count) => {
  expect(normalizeTag(tag)).toBe(value);
  expect(getCountFromStored(tag)).toBe(count);
});

// "Court (2)" matches as it stands, "Court (2)(3)" once its last brackets are removed.
test('an option may itself end in a number', () => {
  expect(['Court (2)', 'Court (2)(3)', 'Court'].map(isTagOf('Court (2)'))).toEqual([true, true, false]);
});
