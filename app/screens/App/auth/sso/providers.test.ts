/*
 * Checks both sign-in services against spied or simulated platform modules, so that no real
 * sign-in page is needed. The Apple cases replace one platform call at a time and look at the
 * result or the error that comes out. The Facebook cases lean on the simulator and its record of
 * calls, in which the order matters. Spies and simulator are shared by all the tests, so both are
 * put back after each one.
 */
import { appleSignIn } from '@/platform/appleSignIn';
import { facebook } from '@/platform/facebook';
import { simulator } from '@/platform/simulator';
import { AppleService } from './AppleService';
import { FacebookService } from './FacebookService';

afterEach(() => {
  jest.restoreAllMocks();
  simulator.reset();
});

describe('Apple', () => {
  test('every request has a nonce and a state of its own, and missing names are empty', async () => {
    // The mocked page echoes the state it was given, as an answer to this very request would.
    const page = jest
      .spyOn(appleSignIn, 'signInOnWeb')
      .mockImplementation(async ({ state }) => ({ state, identityToken: 'id' }));
    await AppleService.signIn();
    expect(await AppleService.signIn()).toEqual({
      token: 'id',
      firstName: '',
      lastName: '',
      emailAllow: false,
    });
    // Two requests with a nonce and a state each make four values; a value used twice would shrink
    // the set.
    expect(new Set(page.mock.calls.flatMap(([{ nonce, state }]) => [nonce, state])).size).toBe(4);
  });

  // The last answer does carry a token, so its foreign state alone must make it fail.
  test.each([
    ['no answer', () => undefined],
    ['an answer without a token', (state: string) => ({ state })],
    ['an answer to another request', () => ({ state: 'forged', identityToken: 'id' })],
  ])('%s fails', async (_, answer) => {
    jest.spyOn(appleSignIn, 'signInOnWeb').mockImplementation(async ({ state }) => answer(state));
    await expect(AppleService.signIn()).rejects.toThrow('Something went wrong.');
  });

  test("the system's dialog counts only with a real-user status", async () => {
    expect(await AppleService.appleSignIn()).toMatchObject({ firstName: 'Robin', emailAllow: true });
    // The token is there, so the rejection can only come from the status 0.
    jest.spyOn(appleSignIn, 'signInWithDialog').mockResolvedValue({ identityToken: 'id', realUserStatus: 0 });
    await expect(AppleService.appleSignIn()).rejects.toThrow('Something went wrong.');
  });
});

describe('Facebook', () => {
  test('a cancel is retried on the web once in a run', async () => {
    simulator.set({ signOnAnswer: 'cancelled' });
    await expect(FacebookService.login()).rejects.toThrow('Login cancelled');
    await expect(FacebookService.login()).rejects.toThrow('Login cancelled');

    // A log-in is recorded with details and a log-out without, so the list mixes option objects
    // with action names.
    const steps = simulator.calls('facebook').map(({ action, details }) => details ?? action);
    const [inApp, onWeb] = ['native_with_fallback', 'web_only'].map((behavior) => ({
      behavior,
      permissions: ['public_profile', 'email'],
    }));
    // The first login tries in the app and then on the web. The second goes straight to the web,
    // so the in-app options appear once.
    expect(steps).toEqual(['logOut', inApp, onWeb, 'logOut', 'logOut', onWeb, 'logOut']);
  });

  test("the retry can succeed, and its token opens the person's data", async () => {
    // Only the first call is cancelled. The next one falls through to the simulated module, which
    // answers with a token.
    jest.spyOn(facebook, 'logIn').mockResolvedValueOnce({ isCancelled: true });
    const token = await FacebookService.login();
    expect(await FacebookService.getUserData(token)).toMatchObject({
      first_name: 'Robin',
      name: 'Robin Waters',
    });
  });
});
