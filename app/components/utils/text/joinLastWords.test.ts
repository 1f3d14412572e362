/*
 * Checks which spaces at the end of a text become no-break ones, shown here as "~". A last word of
 * ten letters or more needs no company.
 */
import { joinLastWords } from './joinLastWords';

test.each([
  ['Select the time you want to extend to.', 'Select the time you want to extend~to.'],
  ['Get the most out of today.', 'Get the most out~of~today.'],
  ['Before your reservation!', 'Before your reservation!'],
  ['Go on', 'Go~on'],
  ['', ''],
])('"%s"', (text, joined) => {
  expect(joinLastWords(text).replaceAll('\u00a0', '~')).toBe(joined);
});
