/*
 * Checks that initials come from trimmed names, fall back to the e-mail, and keep an emoji whole.
 */
import { getReferralInitials } from './getReferralInitials';

test.each([
  ['Ada', 'Lovelace', 'x@pool.test', 'AL'],
  ['  ada ', null, 'x@pool.test', 'A'],
  ['', 'lovelace', undefined, 'L'],
  [null, ' ', ' zoe@pool.test', 'Z'],
  ['😀na', 'ß', null, '😀SS'],
  [undefined, undefined, undefined, ''],
])('%j %j %j reads "%s"', (firstName, lastName, email, initials) => {
  // `ß` becomes `SS` in capitals, so the result can be longer than two characters.
  expect(getReferralInitials(firstName, lastName, email)).toBe(initials);
});
