/*
 * Feeds the check values that it must refuse, and compares the warnings that reach the simulated
 * monitoring.
 */
import { simulator } from '@/platform/simulator';
import { isValidImageUri } from './isValidImageUri';

const logged = () => simulator.calls('monitoring', 'log').map(({ details }) => details);

beforeEach(simulator.reset);

// In the last row the scheme takes 6 characters, so 44 letters remain of the 50 that get logged.
test.each([
  [null, 'null', '(null)'],
  [undefined, 'undefined', '(undefined)'],
  ['', 'string', '(empty string)'],
  ['   ', 'string', '   '],
  [12, 'number', '12'],
  ['HTTPS://a.test', 'invalid_scheme', 'HTTPS://a.test'],
  [' https://a.test', 'invalid_scheme', ' https://a.test'],
  [`ftp://${'a'.repeat(60)}`, 'invalid_scheme', `ftp://${'a'.repeat(44)}`],
])('refuses %p, and logs it only for a caller that names itself', (uri, uriType, uriValue) => {
  // Two calls but one expected entry: a log from the call without a context would fail the case.
  expect([isValidImageUri(uri), isValidImageUri(uri, 'Card')]).toEqual([false, false]);
  expect(logged()).toEqual([
    {
      level: 'warn',
      message: 'Invalid image URI blocked',
      attributes: { context: 'Card', uriType, uriValue },
    },
  ]);
});
