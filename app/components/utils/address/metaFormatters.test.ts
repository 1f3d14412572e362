/*
 * Tables of inputs and the codes expected for analytics. State names match by exact case, so "new
 * york" is merely compacted, and a missing country is treated as the US.
 */
import { metaFormatters } from './metaFormatters';

test.each([
  ['New York', 'ny'],
  ['new york', 'newyork'],
  ['constructor', 'constructor'],
  [null, ''],
])('the state %j is %j', (name, code) => {
  expect(metaFormatters.getState(name)).toBe(code);
});

test.each([
  ['90210-1234', null, '90210'],
  ['90210-1234', 'US', '90210'],
  ['K1A _0B1', 'CA', 'k1a0b1'],
  [undefined, 'US', undefined],
])('the postal code %j in %s is %j', (code, country, plain) => {
  expect(metaFormatters.getPostalCode(code, country)).toBe(plain);
});
