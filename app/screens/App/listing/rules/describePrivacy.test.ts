/*
 * Checks that only the first "pool" of a privacy text gives way to the listing's type or custom
 * name, and that no text gives undefined.
 */
import { describePrivacy } from './describePrivacy';

const TEXT = 'Pool rules: the pool, and all around the pool.';

test.each([
  ['largeBackyard', null, TEXT, 'Pool rules: the backyard, and all around the pool.'],
  ['other', 'DJ loft', TEXT, 'Pool rules: the DJ loft, and all around the pool.'],
  [null, null, TEXT, TEXT],
  ['largeBackyard', null, undefined, undefined],
])('%s, %s', (type, customName, text, described) => {
  expect(describePrivacy(text, type, customName)).toBe(described);
});
