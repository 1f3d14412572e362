/*
 * Runs the Home tab inside the guest navigator against a sandboxed marketplace, and checks what is
 * shown and how often an operation is sent. `open` renders a start button first, so that a test
 * can set up stalled or failing answers before pressing it mounts Home. From there fake timers
 * drive the loading, and requests are counted with `sent`. The last two tests start as a visitor
 * and sign in halfway.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import type { RootStackParamList } from '@/core/navigation/routes';
import { setAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { refreshUser } from '@/core/session/refreshUser';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { GuestNavigator } from '@/screens/App/guest-tabs/GuestNavigator';

// Wraps the real function in a mock: the splash is hidden as usual, and the tests can see when
// that was called.
jest.mock('@/core/navigation/hideSplashAfterPaint', () => {
  const actual = jest.requireActual('@/core/navigation/hideSplashAfterPaint');
  return { ...actual, hideSplashAfterPaint: jest.fn(actual.hideSplashAfterPaint) };
});

const GREETING = /^Welcome back/;
const PLANS = "You've got plans!";

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const goTo = (label: string) => fireEvent.press(screen.getByRole('tab', { name: label }));

// A fixed time keeps what depends on today's date the same in every run; the two exceptions stay
// real so that code waiting on them isn't held up by the stopped clock.
beforeEach(() =>
  jest.useFakeTimers({ now: Date.parse('2027-06-21T19:00:00Z'), doNotFake: ['queueMicrotask', 'nextTick'] }),
);
afterEach(() => {
  // Forgets the calls but keeps the wrapped implementation, which the next test still needs.
  jest.clearAllMocks();
  jest.useRealTimers();
});

type App = Awaited<ReturnType<typeof renderWithApp>>;

/** `prepare` sets the marketplace up before Home first asks it. */
async function open(as?: SandboxOptions['as'], prepare?: (app: App) => void) {
  // `now` reads the fake clock at each call, so the sandbox's time moves along with the timers.
  const app = await renderWithApp(<Start />, { as, now: () => new Date() });
  useTodayTabStore.getState().setDefaultLocation();
  prepare?.(app);
  fireEvent.press(screen.getByText('Start'));
  return app;
}

const Stack = createStackNavigator<Record<string, undefined>>();
/**
 * Draws nothing: the routes need only exist to be navigated to, and the test does by hand what
 * their screens would.
 */
const Elsewhere = () => null;

function Start() {
  const [isStarted, setIsStarted] = useState(false);
  if (!isStarted) return <Text onPress={() => setIsStarted(true)}>Start</Text>;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="GuestView" component={GuestNavigator} />
      <Stack.Screen name="Authentication" component={Elsewhere} />
      <Stack.Screen name="SavedCards" component={Elsewhere} />
    </Stack.Navigator>
  );
}

test.each(['featureFlags', 'premiumInfo', 'guestBookingsList'])(
  'while %s goes unanswered, the launch screen lifts, then the page opens without it',
  async (operation) => {
    const { marketplace } = await open('guest', (app) => app.marketplace.faults.stall({ operation }));
    // The splash must stay up at 2400 ms and be lifted by 2600, still without a greeting; by 8100
    // the page must show although the operation has not answered.
    await pass(2400);
    expect(hideSplashAfterPaint).not.toHaveBeenCalled();
    await pass(200);
    expect(hideSplashAfterPaint).toHaveBeenCalled();
    expect(screen.queryByText(GREETING)).toBeNull();

    await pass(5500);
    expect(screen.getByText(GREETING)).toBeOnTheScreen();
    await act(async () => marketplace.faults.clear());
    await pass(500);
    expect(screen.getByText(PLANS)).toBeOnTheScreen();
  },
);

test('bookings are asked for once, then again on the way back, behind what is shown', async () => {
  const { sent, marketplace } = await open('guest');
  await pass(1000);
  expect(sent('guestBookingsList')).toHaveLength(1);

  goTo('Profile');
  await pass(500);
  // Fails the refetch, to show that the bookings on screen don't depend on its success; the failed
  // request is counted as well.
  marketplace.faults.fail({ operation: 'guestBookingsList' });
  goTo('Home');
  expect(screen.getByText(PLANS)).toBeOnTheScreen();
  await pass(1000);
  expect(sent('guestBookingsList')).toHaveLength(2);
  expect(screen.getByText(PLANS)).toBeOnTheScreen();
  expect(screen.getByTestId('reservation-card')).toBeOnTheScreen();
});

test('bookings that failed to load are not called missing, and can be asked for again', async () => {
  await open('guest', ({ marketplace }) =>
    marketplace.faults.fail({ operation: 'guestBookingsList', times: 1 }),
  );
  await pass(1000);
  expect(screen.queryByText('No plans yet..')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await pass(1000);
  expect(screen.getByText(PLANS)).toBeOnTheScreen();
});

test('an offer that failed to load comes with the way back, and is not asked for again', async () => {
  const { sent } = await open('guest', ({ marketplace }) =>
    marketplace.faults.fail({ operation: 'premiumInfo', times: 1 }),
  );
  await pass(1000);
  const findOffer = () => screen.queryByRole('button', { name: /^Limited time!/ });
  expect(findOffer()).toBeNull();
  // The first return to the front asks again and succeeds; the second must find the offer there
  // without a third request.
  for (const _return of ['first', 'second']) {
    await comeToFront();
    await pass(1000);
    expect(findOffer()).toBeOnTheScreen();
    expect(sent('premiumInfo')).toHaveLength(2);
  }
});

test('a visitor has no bookings; who signs in gets a page of their own', async () => {
  const { marketplace, client, sent } = await open();
  await pass(1000);
  expect(screen.getByText('Plan a Pool day')).toBeOnTheScreen();
  expect(screen.queryByText('Your bookings')).toBeNull();
  expect(sent('guestBookingsList')).toEqual([]);
  expect(sent('spaceTypeSearchFilters')).toHaveLength(1);

  // Holds the guest's bookings back, so that the moment between signing in and their arrival can
  // be checked: the visitor's page must be gone by then.
  marketplace.faults.stall({ operation: 'guestBookingsList' });
  await act(async () => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    await refreshUser(client);
  });
  expect(screen.queryByText('Plan a Pool day')).toBeNull();
  await act(async () => marketplace.faults.clear());
  await pass(1000);
  expect(screen.getByText(PLANS)).toBeOnTheScreen();
  // A visitor's filters are not those of every guest.
  expect(sent('spaceTypeSearchFilters')).toHaveLength(2);
});

test('a visitor who buys the membership from Home goes on with it after signing in', async () => {
  const { marketplace, client, navigation, sent } = await open();
  await pass(1000);
  const press = (name: string | RegExp) =>
    settleAfter(() => fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: {} }));
  await press(/^Limited time!/);
  await press(/^Join for/);
  await press('Confirm and pay');
  // A visitor can't pay yet, so confirming leads to signing in.
  expect(navigation.getCurrentRoute()?.name).toBe('Authentication');

  await act(async () => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    await refreshUser(client);
    // Puts the cards in the store, where the test picks the first one below.
    await getUserPaymentMethods(client);
  });
  // The sign-in screen draws nothing here, so the test itself calls the follow-up left in the
  // store; that leads on to `SavedCards`, whose params carry the callback for the chosen card.
  await settleAfter(() => useAuthStore.getState().afterInAppPrompt?.());
  const cards = navigation.getCurrentRoute()?.params as RootStackParamList['SavedCards'];
  await settleAfter(() => [
    navigation.goBack(),
    cards?.onNavigateBack?.(userStore.getState().paymentMethods[0]),
  ]);
  await press('Confirm and pay');
  // One in all: the first press on the button sent none.
  expect(sent('startPremium')).toHaveLength(1);
  expect(screen.getByText('Get ready to save every month!')).toBeOnTheScreen();
});
