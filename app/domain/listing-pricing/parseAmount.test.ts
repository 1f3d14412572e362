/*
 * Pins down which typed texts parseAmount reads as amounts and which it turns away, such as
 * "1.200", where three digits follow a point.
 */
import { parseAmount } from './parseAmount';

test.each([
  ['12', 12],
  ['12.', 12],
  ['12.5', 12.5],
  ['12,5', 12.5],
  ['.5', 0.5],
  [' 0 ', 0],
  ['1,200', 1200],
  ['1,200.50', 1200.5],
  ['1,234,567', 1_234_567],
  ...['', '.', '-3', '1e9', '$12', '0,500', '1.200', '1.200,50', '12.345', '1,2,3', '12 5', 'NaN'].map(
    (text): [string, undefined] => [text, undefined],
  ),
])('%j is %p', (text, amount) => expect(parseAmount(text)).toBe(amount));
