/*
 * Checks that a comment is cut to 100 characters, dots included, and that line breaks become one
 * space.
 */
import { shortenComment } from './shortenComment';

// The emoji is the 97th and last character kept, and must stay whole.
test.each([
  ['a'.repeat(100), 'a'.repeat(100)],
  ['a'.repeat(150), `${'a'.repeat(97)}...`],
  [`${'a'.repeat(96)}🏊${'b'.repeat(9)}`, `${'a'.repeat(96)}🏊...`],
  ['Lovely!\n\nWe will be back', 'Lovely! We will be back'],
])('%s', (comment, shown) => {
  expect(shortenComment(comment)).toBe(shown);
});
