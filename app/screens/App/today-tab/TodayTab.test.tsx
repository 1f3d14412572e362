import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { setAccessToken } from '@/core/credentials/accessToken';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { refreshUser } from '@/core/session/refreshUser';
import { GuestNavigator } from '@/screens/App/guest-tabs/GuestNavigator';

jest.mock('@/core/navigation/hideSplashAfterPaint', () => {
  const actual = jest.requireActual('@/core/navigation/hideSplashAfterPaint');
  return { ...actual, hideSplashAfterPaint: jest.fn(actual.hideSplashAfterPaint) };
});

const GREETING = /^Welcome back/;
const PLANS = "You've got plans!";

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const goTo = (label: string) => fireEvent.press(screen.getByRole('tab', { name: label }));

beforeEach(() =>
  jest.useFakeTimers({ now: Date.parse('2027-06-21T19:00:00Z'), doNotFake: ['queueMicrotask', 'nextTick'] }),
);
afterEach(() => {
  jest.clearAllMocks();
  jest.useRealTimers();
});

type App = Awaited<ReturnType<typeof renderWithApp>>;

/** `prepare` sets the marketplace up before Home first asks it. */
async function open(as?: SandboxOptions['as'], prepare?: (app: App) => void) {
  const app = await renderWithApp(<Start />, { as, now: () => new Date() });
  useTodayTabStore.getState().setDefaultLocation();
  prepare?.(app);
  fireEvent.press(screen.getByText('Start'));
  return app;
}

function Start() {
  const [isStarted, setIsStarted] = useState(false);
  return isStarted ? <GuestNavigator /> : <Text onPress={() => setIsStarted(true)}>Start</Text>;
}

test.each(['featureFlags', 'premiumInfo', 'guestBookingsList'])(
  'while %s goes unanswered, the launch screen lifts, then the page opens without it',
  async (operation) => {
    const { marketplace } = await open('guest', (app) => app.marketplace.faults.stall({ operation }));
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

test('a visitor has no bookings; who signs in gets a page of their own', async () => {
  const { marketplace, client, sent } = await open();
  await pass(1000);
  expect(screen.getByText('Plan a Pool day')).toBeOnTheScreen();
  expect(screen.queryByText('Your bookings')).toBeNull();
  expect(sent('guestBookingsList')).toEqual([]);
  expect(sent('spaceTypeSearchFilters')).toHaveLength(1);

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
