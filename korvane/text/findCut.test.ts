/*
 * Checks that a cut moves back from the limit until it splits no visible character; each row holds
 * a text, a limit and the expected cut.
 */
import { findCut } from './findCut';

/**
 * Three emoji of two code units and two joiners, 8 in all. The limit of 7 falls just after the
 * second joiner, and the cut goes back to 1.
 */
const FAMILY = '👨‍👩‍👧';

test.each([
  ['plain letters', 'pool', 2, 2],
  ['past the end', 'pool', 9, 4],
  ['half an emoji', 'a🦢b', 2, 1],
  ['after an emoji', 'a🦢b', 3, 3],
  ['a combined accent', 'cafe\u0301s', 4, 3],
  ['a skin tone', 'a👋🏽b', 3, 1],
  ['a family, joined', `a${FAMILY}b`, 1 + FAMILY.length - 2, 1],
  ['between two flags', '🇺🇸🇲🇽', 4, 4],
  ['inside the second flag', '🇺🇸🇲🇽', 6, 4],
  ['a keycap', 'a1️⃣', 2, 1],
])('%s', (_case, text, limit, cut) => {
  expect(findCut(text, limit)).toBe(cut);
});
