/*
 * Checks how one text of a host reads in each of three countries.
 */
import { inOwnUnits } from './units';

const WORDS = 'Warmed to 86°F. It is 32 by 16 feet, 3 to 7 feet deep, on 4,000 square feet.';

// 86°F are (86 - 32) / 1.8 = 30°C, and 371.6 square metres round to 370.
test.each([
  ['US', WORDS],
  ['CA', 'Warmed to 30°C. It is 32 by 16 feet, 3 to 7 feet deep, on 4,000 square feet.'],
  ['AU', 'Warmed to 30°C. It is 9.8 by 4.9 metres, 0.9 to 2.1 metres deep, on 370 square metres.'],
] as const)('a host in %s says: %s', (country, words) => {
  expect(inOwnUnits(WORDS, country)).toBe(words);
});
