/*
 * Pins down which markup becomes a highlight and when plain text comes back instead.
 */
import { parseDescriptionText } from './parseDescriptionText';

// The May and June row splits into '', May, ' ', June, ''; the blank pieces are dropped. A
// paragraph holding just a space leaves no segments, so the input returns whole.
test.each([
  [null, ''],
  ['Book early', 'Book early'],
  [
    '<P>Book <strong><em>early</em></strong> for summer</P>',
    [{ text: 'Book ' }, { text: 'early', highlighted: true }, { text: ' for summer' }],
  ],
  [
    '<strong><em>May</em></strong> <strong><em>June</em></strong>',
    [
      { text: 'May', highlighted: true },
      { text: 'June', highlighted: true },
    ],
  ],
  ['<p>Book <strong>early</strong></p>', [{ text: 'Book <strong>early</strong>' }]],
  ['<strong><em>two\nlines</em></strong>', [{ text: '<strong><em>two\nlines</em></strong>' }]],
  ['<p> </p>', '<p> </p>'],
])('%j', (text, title) => {
  expect(parseDescriptionText(text)).toEqual(title);
});
