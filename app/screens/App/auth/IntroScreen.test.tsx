/*
 * Mounts the real intro screen in a small navigator whose other routes are blank, presses its
 * buttons and checks what follows: open routes, auth store, analytics events, toasts, stored token
 * and requests to the simulated marketplace. Simulator answers are set before the press that needs
 * them, mostly before the screen opens. Every button press is doubled, so expecting exactly one
 * event or request also proves that the second tap was ignored.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { getAccessToken, setAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { appStore } from '@/core/stores/appStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { simulator } from '@/platform/simulator';
import { IntroScreen } from './IntroScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * The destinations draw nothing, because the tests look at route names and params.
 */
const Empty = () => null;

const events = {
  userLeadInitiatedAccountCreationMethod: jest.fn(),
  userLeadExistingAccountSignOnSuccess: jest.fn(),
  userLeadCompletedAccountCreationMethod: jest.fn(),
  userLeadSignUpLater: jest.fn(),
};

beforeEach(() => {
  jest.clearAllMocks();
  // The spread copies references to the same mock functions, so calls made through the client show
  // up in `events`.
  Object.assign(SegmentService, { client: { ...events, userInfo: { get: () => ({}) } } });
});

/**
 * `askForConsent` becomes a route param and the remaining options go to `renderWithApp`, whose
 * result is passed back so that tests can reach `marketplace`.
 */
const openIntro = ({ askForConsent, ...options }: SandboxOptions & { askForConsent?: boolean } = {}) =>
  renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="IntroScreen" component={IntroScreen} initialParams={{ askForConsent }} />
      {(['Authentication', 'GuestView', 'HostView'] as const).map((name) => (
        <Stack.Screen key={name} name={name} component={Empty} />
      ))}
    </Stack.Navigator>,
    options,
  );

/** Twice, as a hasty thumb does. */
async function press(name: string | RegExp) {
  // Looked up once, so that the second tap hits the same button even if the first one has already
  // led away.
  const button = screen.getByRole('button', { name });
  // Both taps share one `act`, so the second arrives before the renders caused by the first are
  // flushed. A guard that relied on rendered state would let it through.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
}

/**
 * A spy without a replacement: the real toast still appears, which is why tests can also look for
 * its text on the screen.
 */
const toasts = jest.spyOn(Toast, 'show');
const shownToasts = () => toasts.mock.calls.map(([{ text1 }]) => text1);
const flow = () => useAuthStore.getState();
const openRoutes = () => RootNavigation.openRoutes().map(({ name }) => name);
/**
 * The params of the flow's route, such as { screen: 'EnterEmail' }. Undefined means either no
 * params or no such route, so the mobile case checks the route names too.
 */
const openedStep = () => RootNavigation.openRoutes().find(({ name }) => name === 'Authentication')?.params;
const loader = () => screen.queryByRole('progressbar');

// The columns are the button, the method reported to analytics, the method kept in the store and
// the params of the opened flow. Email keeps no sign-on method, hence undefined in its row.
test.each([
  ['mobile', 'Mobile', 'Mobile', undefined],
  ['email', 'Email', undefined, { screen: 'EnterEmail' }],
])('"Continue with %s" starts a fresh attempt', async (way, creationMethod, signOnMethod, step) => {
  // Remains of an earlier attempt. If mounting didn't clear `loading`, the press would be ignored;
  // if the press didn't reset the store, the address and 'Google' would survive.
  useAuthStore.setState({ email: 'left@over.test', signOnMethod: 'Google', loading: true });
  await openIntro();
  expect(loader()).toBeNull();
  await press(`Continue with ${way}`);

  expect(openRoutes()).toEqual(['IntroScreen', 'Authentication']);
  expect(openedStep()).toEqual(step);
  expect(flow()).toMatchObject({
    email: undefined,
    signOnMethod,
    notificationsPermissions: expect.any(String),
  });
  // One event for two taps.
  expect(events.userLeadInitiatedAccountCreationMethod.mock.calls).toEqual([
    [{ creationMethod, authId: expect.any(String), enteredFrom: 'Auth' }],
  ]);
  // Without `askForConsent` the tracking prompt must not come up.
  expect(simulator.calls('trackingConsent', 'request')).toEqual([]);
});

test('closing goes on as a guest, even after a host has used the phone', async () => {
  await openIntro();
  // Set after mounting, so it has to be the closing that turns the view back to guest.
  appStore.getState().handleAppView('host');
  await press(/close/i);
  expect(appStore.getState().appView).toBe('guest');
  expect(openRoutes().at(-1)).toBe('GuestView');
  expect(events.userLeadSignUpLater.mock.calls).toEqual([[{}]]);
});

// The second row has the prompt itself fail, which must not keep a signed-in user from going home.
test.each([
  ['host', 'allow', 'HostView'],
  ['guest', 'fail', 'GuestView'],
] as const)('a signed-in %s whose consent prompt ends in "%s" lands on %s', async (as, prompt, name) => {
  simulator.set({ trackingConsent: 'undetermined', trackingPrompt: prompt });
  await openIntro({ askForConsent: true, as });
  // The whole list is compared: the intro must have been replaced, not covered.
  await waitFor(() => expect(openRoutes()).toEqual([name]));
  expect(simulator.calls('trackingConsent', 'request')).toHaveLength(1);
});

describe('single sign-on', () => {
  test.each([
    ['Apple', 'guest', 'GuestView'],
    ['Facebook', 'host', 'HostView'],
    ['Google', 'guest', 'GuestView'],
  ] as const)('%s takes a known %s home', async (signOnMethod, signOnAnswer, home) => {
    simulator.set({ signOnAnswer });
    const { marketplace } = await openIntro();
    // A leftover token. The sign-on request must go out without it.
    await setAccessToken({ accessToken: 'of an abandoned sign-up' });
    await press(`Continue with ${signOnMethod}`);
    await waitFor(() => expect(openRoutes()).toEqual([home]));

    const sent = marketplace.requests.filter(({ operationName }) => operationName === 'ssoAuth');
    // One entry, and that one undefined: a single request was sent and it carried no authorization
    // header.
    expect(sent.map(({ headers }) => headers.authorization)).toEqual([undefined]);
    expect(events.userLeadExistingAccountSignOnSuccess.mock.calls).toEqual([
      [{ authId: getAuthId(), existingAccountID: expect.any(String), signOnMethod }],
    ]);
    // What is handed to monitoring must not contain an e-mail address of the test accounts.
    expect(JSON.stringify(simulator.calls('monitoring'))).not.toMatch('@lagunex.test');
  });

  // Without a number the newcomer goes to 'EnterMobile', with one straight to 'CompleteProfile'.
  // The server answers 'Rob' both times, but the Apple row expects 'Robin', also in
  // `typedProfile`, because the server doesn't know that name yet.
  test.each([
    ['Apple', null, 'Robin', 'EnterMobile', 'Robin'],
    ['Google', '2135550199', 'Rob', 'CompleteProfile', undefined],
  ])(
    'a newcomer from %s with the number %s goes on as %s at %s',
    async (method, mobile_number, firstname, step, unknownToServer) => {
      const SsoAuth = { id: '900', access_token: 'fresh', new_user: true, firstname: 'Rob', mobile_number };
      await openIntro({ answers: { SsoAuth } });
      await press(`Continue with ${method}`);
      await waitFor(() => expect(openedStep()).toEqual({ screen: step }));

      expect(flow()).toMatchObject({
        loading: false,
        isCreatingAccount: true,
        profileDetails: { firstname },
      });
      expect(flow().typedProfile?.firstname).toBe(unknownToServer);
      // Unlike a failed sign-on, a newcomer's keeps the new token, which the following steps need.
      expect(await getAccessToken()).toEqual({ accessToken: 'fresh' });
      expect(events.userLeadCompletedAccountCreationMethod.mock.calls).toEqual([
        [{ authId: getAuthId(), creationMethod: method, userId: '900' }],
      ]);
    },
  );

  // Cancelling is the user's own choice and shows no toast; a failure names the provider.
  test.each([
    ['Apple', 'cancelled', []],
    ['Facebook', 'cancelled', []],
    ['Google', 'cancelled', []],
    [
      'Facebook',
      'failed',
      ["We couldn't sign you in with Facebook. Please try again or choose another way."],
    ],
  ] as const)('a login at %s that has %s ends with the toasts %j', async (method, signOnAnswer, texts) => {
    simulator.set({ signOnAnswer });
    const { marketplace } = await openIntro();
    await press(`Continue with ${method}`);
    await waitFor(() => expect(loader()).toBeNull());
    expect(shownToasts()).toEqual(texts);
    // A login that didn't succeed at the provider must not reach the marketplace.
    expect(marketplace.requests).toEqual([]);
  });

  // The sign-on needs both operations. Whichever of them fails, no token may remain.
  test.each(['ssoAuth', 'getMe'])(
    'a failed %s says why once, keeps no token and can be tried again',
    async (operation) => {
      simulator.set({ signOnAnswer: 'guest' });
      const { marketplace } = await openIntro();
      // Fails just once, so the second press below can show that a retry gets through.
      marketplace.faults.fail({ operation, message: 'Not today.', times: 1 });
      await press('Continue with Google');
      await screen.findByText('Not today.');
      await waitFor(() => expect(loader()).toBeNull());
      expect(shownToasts()).toEqual(['Not today.']);
      expect(await getAccessToken()).toBeUndefined();

      await press('Continue with Google');
      await waitFor(() => expect(openRoutes()).toEqual(['GuestView']));
    },
  );

  // The request itself succeeds here, but its answer is null. That has to end in an error message
  // too.
  test('an answer without an account is a failure', async () => {
    await openIntro({ answers: { SsoAuth: null } });
    await press('Continue with Google');
    await screen.findByText('An error ocurred');
  });

  test('an answer that comes after a link has led elsewhere does nothing', async () => {
    const { marketplace } = await openIntro();
    // Holds the answer back until the faults are cleared, which leaves time to navigate away in
    // between.
    marketplace.faults.stall({ operation: 'ssoAuth' });
    await press('Continue with Google');
    expect(loader()).toBeOnTheScreen();
    await act(async () => RootNavigation.navigate('GuestView'));
    marketplace.faults.clear();

    // `loading` turning false shows that the late answer has been dealt with; only then do the
    // next two checks mean something.
    await waitFor(() => expect(flow().loading).toBe(false));
    expect(openRoutes()).toEqual(['IntroScreen', 'GuestView']);
    expect(await getAccessToken()).toBeUndefined();
  });
});
