/*
 * Checks that queries and the key in a project's path are cut, and that a plain address stays
 * whole.
 */
import { withoutSecrets } from './withoutSecrets';

test.each([
  ['https://api.lagunex.test/graphql', 'https://api.lagunex.test/graphql'],
  ['https://weather.test/forecast?lat=1&appid=secret', 'https://weather.test/forecast'],
  ['https://cdn.test/v1/projects/secret/settings', 'https://cdn.test/v1/projects/-/settings'],
])('%s is recorded as %s', (address, recorded) => {
  expect(withoutSecrets(address)).toBe(recorded);
});
