/*
 * Checks a chosen card with the id "7" against saved lists. Ids compare as text, so the number 7
 * matches, and an empty list proves nothing before an answer has come.
 */
import { isStillSaved } from './isStillSaved';

test.each<[string, (string | number)[], boolean]>([
  ['one of the saved cards, also where its id is a number', ['3', 7], true],
  ['deleted', ['3'], false],
  ['not deleted as long as no card has loaded', [], true],
])('a chosen card is %s', (_what, saved, isSaved) => {
  const cards = saved.map((id) => ({ id }));
  expect(isStillSaved({ id: '7' }, cards)).toBe(isSaved);
});
