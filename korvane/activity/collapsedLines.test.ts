/*
 * Pins how a long text is cut to two lines, first the split at a word, then the lines taken from a
 * layout, and last the fallback that has only the text to go by.
 */
import {
  buildCollapsedLinesFromLayout,
  buildFallbackCollapsedLines,
  splitAtWordBoundary,
} from './collapsedLines';

// The blank may stand at the limit itself: 'warm water' cut at 4 gives 'warm'. Each swan takes two
// code units, so a limit of 5 in 'wave🦢🦢' falls inside the first one and the cut moves back to 4.
test.each([
  ['a text that fits', 'warm water', 10, 'warm water', ''],
  ['a blank right after the limit', 'warm water', 4, 'warm', 'water'],
  ['inside a word', 'warm water', 8, 'warm', 'water'],
  ['a word longer than the limit', 'waterfalls', 5, 'water', 'falls'],
  ['a leading blank is no place to cut', ' waterfalls', 5, ' wate', 'rfalls'],
  ['an emoji where the cut would be', 'wave🦢🦢', 5, 'wave', '🦢🦢'],
])('split: %s', (_case, text, limit, head, rest) => {
  expect(splitAtWordBoundary(text, limit)).toEqual({ head, rest });
});

// Nine letters go from the second line. 'Swans 🦢12345678' has 16 code units, so the cut at 7 would
// halve the swan; it moves to 6 and the blank is trimmed. 'towels' with its line break has only 7,
// so nothing is left.
test.each([
  ['two lines stay whole', ['The water was warm,', 'and the towels too.'], undefined],
  [
    'the line break of the first is not drawn twice',
    ['Hello!\n', 'The water was warm, and', 'clean.'],
    { firstLine: 'Hello!', secondLine: 'The water was' },
  ],
  [
    'a short second line goes',
    ['Warm water,\n', 'towels\n', 'and shade'],
    { firstLine: 'Warm water,', secondLine: '' },
  ],
  [
    'no emoji is halved',
    ['Hello!', 'Swans 🦢12345678', 'and more'],
    { firstLine: 'Hello!', secondLine: 'Swans' },
  ],
])('laid out: %s', (_case, lines, collapsed) => {
  expect(buildCollapsedLinesFromLayout(lines)).toEqual(collapsed);
});

// The blank at index 34 is the last one within 36, which ends the first line after 'the'. The
// remaining 30 letters lose 10, and this cut may fall inside a word.
test('without a layout, a text is broken at 36 letters, and its line breaks do not count', () => {
  expect(
    buildFallbackCollapsedLines('Thank you!\nThe water was warm, the towels were folded like swans.'),
  ).toEqual({ firstLine: 'Thank you! The water was warm, the', secondLine: 'towels were folded l' });
});
