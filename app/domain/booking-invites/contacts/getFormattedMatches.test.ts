/*
 * Checks how a text is split around a match, with the pieces written out as one string.
 */
import { getFormattedMatches } from './getFormattedMatches';

/** Matched letters stand in brackets, each in its own. */
const mark = (text: string, search: string) =>
  getFormattedMatches(text, search)
    .map((segment) => (segment.isMatch ? `[${segment.text}]` : segment.text))
    .join('|');

// "İ" grows when lowered, so places taken from a lowered copy would be off by one. The swimmer
// matches without the skin tone after it.
test.each([
  ['Maya Castellanos', 'CAST', 'Maya |[C]|[a]|[s]|[t]|ellanos'],
  ['Maya Castellanos', 'x', 'Maya Castellanos'],
  ['Maya', '', 'Maya'],
  ['', 'm', ''],
  ['(323) 555-0104', '(323)', '[(]|[3]|[2]|[3]|[)]| 555-0104'],
  ['+1 213 555 0187', '1 2', '+|[1]|[ ]|[2]|13 555 0187'],
  ['İpek Demir', 'demir', 'İpek |[D]|[e]|[m]|[i]|[r]'],
  ['Kai 🏊🏽', '🏊', 'Kai |[🏊]|🏽'],
])('%s, searched for %s', (text, search, expected) => {
  expect(mark(text, search)).toBe(expected);
});
