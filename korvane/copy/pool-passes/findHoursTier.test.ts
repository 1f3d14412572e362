/*
 * Checks the tiers at both ends, then hours that match none, such as 7.5, which lies between 7 and
 * 8.
 */
import { findHoursTier } from './findHoursTier';

test.each([
  [[4, 7], '2 swims a month'],
  [[8, 12], 'a swim every week'],
  [[13, 15], '~6 swims/month'],
  [[16, 24], '~2 swims/week'],
  [[25, 1000], 'daily swims'],
  [[3, 7.5, null, undefined], undefined],
])('%j hours are good for %s', (hours, amount) => {
  for (const each of hours) expect(findHoursTier(each)?.descriptionAmount).toBe(amount);
});
