/*
 * Runs the error handler against the simulated platform. One table checks which title is alerted
 * and when, the other which callbacks run, and in what order, once a token was refused.
 */
import { simulator } from '@/platform/simulator';
import { ErrorService } from './ErrorService';

beforeEach(() => {
  jest.useFakeTimers();
  simulator.reset();
});
afterEach(() => jest.useRealTimers());

// The last row reads as "Network error", the one title that the handler keeps silent.
test.each([
  ['Card declined', '', ['Card declined']],
  ['Card declined', 'Try another card', ['Try another card']],
  ['Network request failed', '', []],
])('"%s" with the custom text "%s" alerts %j a second later', async (message, customErrorMessage, titles) => {
  const shown = () =>
    simulator.calls('systemAlert').map(({ details }) => (details as { title: string }).title);

  await ErrorService.handleError({ error: new Error(message), showAlert: true, customErrorMessage });
  // The handler resolves without waiting for its alert timer, so nothing shows until the fake
  // clock moves.
  expect(shown()).toEqual([]);
  jest.advanceTimersByTime(1000);
  expect(shown()).toEqual(titles);
});

test.each([
  ['ok', 'retried'],
  ['refused', 'gave up'],
])('a refused token whose refresh answers "%s" is %s', async (answer, outcome) => {
  const steps: string[] = [];
  // The context is module state that outlives a test, so each row sets its own.
  ErrorService.init({ context: { refreshToken: async () => answer } });

  await ErrorService.handleError({
    error: { errors: [{ message: 'Unauthenticated.' }] },
    setStateCallback: () => steps.push('stopped loading'),
    callback: () => steps.push('retried'),
    onNotSuccess: () => steps.push('gave up'),
  });
  expect(steps).toEqual(['stopped loading', outcome]);
});
