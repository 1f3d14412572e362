/*
 * Runs `readAmount` over typed texts, where undefined stands for nothing typed yet and null for
 * text that is no amount.
 */
import { readAmount } from './claimAmount';

test.each<[string, number | null | undefined]>([
  ['$75', 75],
  ['1,500', 1500],
  ['1,500.25', 1500.25],
  ['1,234,500', 1234500],
  ['19,99', 19.99],
  ['19.', 19],
  ['.5', 0.5],
  ['1.200,50', null],
  ['1.200', null],
  [' 12 ', 12],
  ['1 200', null],
  ['', undefined],
  ['$', undefined],
  ['.', undefined],
  ['abc', null],
  ['-5', null],
])('reads "%s" as %p', (text, amount) => expect(readAmount(text)).toBe(amount));
