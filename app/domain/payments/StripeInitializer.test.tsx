/*
 * Checks when StripeInitializer starts the payment kit and with which key, by changing the
 * signed-in user under a mounted component. The simulator records the calls to the platform, and
 * the tests read them back.
 */
import { act, render } from '@testing-library/react-native';
import { config } from '@/core/config';
import { type User, userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { StripeInitializer } from './StripeInitializer';
import { stripeStore } from './stripeStore';

/**
 * The async act lets effects and the promises they start settle before the next step.
 */
const signInFrom = (country_code_swimmer: string | null) =>
  act(async () => userStore.setState({ user: { id: '7', country_code_swimmer } as User }));
const signOut = () => act(async () => userStore.setState({ user: null }));
const starts = () => simulator.calls('payments', 'initialize').map(({ details }) => details);

beforeEach(async () => {
  simulator.reset();
  jest.replaceProperty(config, 'STRIPE_KEY_US', 'pk_us');
  jest.replaceProperty(config, 'STRIPE_KEY_AU', 'pk_au');
  // The stores outlive a test, so the key and the user are set back before each one.
  stripeStore.getState().setStripeKey('');
  await signOut();
});

test('starts the kit once for each change of country, on the Australian key only for Australia', async () => {
  render(<StripeInitializer />);
  await signInFrom(null);
  // A user whose country is unknown starts nothing.
  expect(starts()).toEqual([]);

  await signInFrom('NZ');
  await signOut();
  await signInFrom('NZ');
  await signInFrom('AU');

  // The lists must be equally long, so this also proves that the second sign-in from NZ started
  // nothing.
  expect(starts()).toMatchObject([{ publishableKey: 'pk_us' }, { publishableKey: 'pk_au' }]);
  expect(stripeStore.getState().stripeKey).toBe('pk_au');
});

test('reports a failed start, stores no key and does not try that country again', async () => {
  simulator.set({ paymentsStartFailure: 'Invalid key' });
  render(<StripeInitializer />);

  await signInFrom('CA');
  await signOut();
  await signInFrom('CA');

  expect(stripeStore.getState().stripeKey).toBe('');
  // One report for two sign-ins from CA shows that the failed start wasn't repeated.
  expect(simulator.calls('monitoring', 'reportError')).toMatchObject([
    {
      details: {
        message: 'Stripe initialization error for region CA',
        stack: expect.stringContaining('Invalid key'),
      },
    },
  ]);
});
