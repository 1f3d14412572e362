/*
 * Checks the header in two ways: its pure helpers with tables of values, and the drawn header
 * through what a guest sees and presses. The drawn tests write to the same stores that the header
 * reads, inside act, and then look at the screen. Navigation, picture loading, the position and
 * the weather's failure are mocked where a test needs to decide what happens and when.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Animated } from 'react-native';
import { config } from '@/core/config';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { useCategoriesEntryStore } from '@/domain/search/categories/categoriesEntryStore';
import { getCurrentPosition } from '@/domain/user-location/getCurrentPosition';
import { geolocation } from '@/platform/geolocation';
import type { PositionFailure } from '@/platform/geolocation/types';
import { storage } from '@/platform/storage';
import { formatCredit } from './formatCredit';
import { stretch } from './stretch';
import { TodayHeader } from './TodayHeader';

/**
 * The scroll value stays at 0, so the picture is neither moved nor scaled in these tests.
 */
const draw = (options?: Parameters<typeof renderWithApp>[1]) =>
  renderWithApp(<TodayHeader scrollY={new Animated.Value(0)} />, options);

beforeEach(() => {
  // Without this each drawn header would try to load a real picture. The last test puts a promise
  // of its own in its place.
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
});
afterEach(() => jest.restoreAllMocks());

// Thousands are cut, not rounded: 1999 reads 1.9k, not 2k. Below 1000 the amount keeps its
// decimals.
test.each([
  [undefined, '0'],
  [0, '0'],
  [25, '25'],
  [12.1, '12.1'],
  [999.99, '999.99'],
  [1000, '1k'],
  [1250, '1.2k'],
  [1999, '1.9k'],
  [2000.4, '2k'],
])('a credit of %s reads "$%s"', (credit, text) => expect(formatCredit(credit)).toBe(text));

// Only a pull down, a negative offset, has an effect. The scale grows by 1 for 750 points: 150 /
// 750 gives 1.2, and 450 / 750 gives 1.6.
test.each([
  [150, 0, 1],
  [0, 0, 1],
  [-150, -150, 1.2],
  [-450, -450, 1.6],
])('at an offset of %s the picture is moved by %s and scaled by %s', (offset, shift, scale) => {
  // The order matters: stretch lists the shift first and the scale second.
  const [moved, scaled] = stretch(new Animated.Value(offset));
  // Reads an animated node's present value at once. The method is not in the public types, hence
  // the cast.
  const read = (node: unknown) => (node as { __getValue(): number }).__getValue();
  expect(read(moved?.translateY)).toBeCloseTo(shift);
  expect(read(scaled?.scale)).toBeCloseTo(scale);
});

test('leads to places, credit, notices and Explore', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  const track = watchEvents();
  await draw({ as: 'guest' });
  const { setLocation, addNotification } = useTodayTabStore.getState();

  // Both a missing place and one on the equator.
  act(() => setLocation({ address: 'Quito', latitude: 0, longitude: -78.5 }));
  await userEvent.press(screen.getByText('Enable location services'));
  // As navigate is mocked, no LocationFilter opens. The test takes the callback from the route's
  // params and plays that screen's part itself.
  const [route, { onSearch }] = navigate.mock.lastCall as unknown as [string, { onSearch: jest.Mock }];
  expect([route, track.mock.lastCall]).toEqual(['LocationFilter', ['userPressedHomepageChangelocation', {}]]);
  act(() => onSearch('Silver Lake, CA', 34.08, -118.28));
  // This name has 15 characters, one too many, so its first 11 and three dots are shown. The next
  // has exactly 14 and stays whole.
  expect(screen.getByText('Silver Lake...')).toBeOnTheScreen();
  act(() => onSearch('Los Feliz, CA.', 34.1, -118.29));
  expect(screen.getByText('Los Feliz, CA.')).toBeOnTheScreen();
  await screen.findByText(/°F/);
  act(() => setLocation({ address: '', latitude: 30.27, longitude: -97.74 }));
  expect(screen.getByRole('button', { name: 'Change location: Your location' })).toBeOnTheScreen();

  // The header reads only how many notices there are, so a bare key is enough.
  act(() => addNotification({ key: 'a' } as never));
  await userEvent.press(screen.getByRole('button', { name: 'Notifications, 1 new' }));
  await userEvent.press(screen.getByRole('button', { name: /credit/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Plan a Pool day' }));
  // The last three calls only, since the press on the place came before them.
  expect(navigate.mock.calls.slice(-3).map(([name]) => name as unknown)).toEqual([
    'Notifications',
    'Invite',
    'GuestView',
  ]);
  expect(useCategoriesEntryStore.getState().hasAppliedDiscoverySearch).toBe(true);
});

test('asks for the location only once it has not been found', async () => {
  // Keeps the error callback, so the search stays open until the test ends it.
  let giveUp = (_failure: PositionFailure) => {};
  jest.spyOn(geolocation, 'getCurrentPosition').mockImplementation((_found, onError) => {
    giveUp = onError;
  });
  await draw();
  act(() => getCurrentPosition());
  expect(screen.getByRole('button', { name: 'Finding your location' })).toBeOnTheScreen();
  expect(screen.queryByText('Enable location services')).toBeNull();

  await act(async () => giveUp({ code: 3, message: 'No fix' }));
  expect(screen.getByText('Enable location services')).toBeOnTheScreen();
});

test('weather that did not come is asked for at the return, and anew each day', async () => {
  // The clock starts at ten in the evening of June 21, as months count from 0. Microtasks stay
  // real, or awaited promises might never settle.
  jest.useFakeTimers({ now: new Date(2027, 5, 21, 22), doNotFake: ['queueMicrotask', 'nextTick'] });
  const { fetch } = await draw();
  // Counts by host, because the header sends other requests too.
  const timesAsked = () => fetch.mock.calls.filter(([url]) => url.startsWith(config.WEATHER_API_HOST)).length;
  // Must come after the drawing and before the place is set, so that the weather's request is the
  // one that fails.
  fetch.mockRejectedValueOnce(new TypeError());
  await act(async () => useTodayTabStore.getState().setDefaultLocation());
  // Longer than the 5000 ms after which the dots go. Before that, a return would not ask again.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(timesAsked()).toBe(1);
  expect(screen.queryByText(/°F/)).toBeNull();
  await comeToFront();
  expect(screen.getByText(/°F/)).toBeOnTheScreen();
  // The weather is there by now, so this second return asks nothing and the count stays at 2.
  await comeToFront();
  expect(timesAsked()).toBe(2);

  // A new date changes the key of the weather, which mounts it anew and asks a third time.
  jest.setSystemTime(new Date(2027, 5, 22, 8));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(timesAsked()).toBe(3);
  // Restoring the mocks does not bring back the real timers.
  jest.useRealTimers();
});

test('greets by name, without one, and a visitor', async () => {
  await draw({ as: 'guest' });
  // The line break belongs to the greeting, so white space is compared as it is.
  expect(screen.getByRole('heading')).toHaveTextContent('Welcome back,\nMaya', {
    normalizeWhitespace: false,
  } as never);
  act(() => userStore.getState().updateUser({ firstname: '' }));
  expect(screen.getByRole('heading')).toHaveTextContent(/Guest!$/);
  // With no user left, the header speaks to a visitor.
  act(() => userStore.getState().reset());
  expect(screen.getByText('Hey, let’s book your first Lagunex.')).toBeOnTheScreen();
});

test("last time's picture stays until the season's has loaded", async () => {
  // Holds the promise's resolver, so the test decides when the new picture has loaded.
  let finish = (_isThere: boolean) => {};
  jest.spyOn(Image, 'prefetch').mockReturnValue(new Promise((resolve) => (finish = resolve)) as never);
  // Must be stored before the drawing, because the header reads it once, when it mounts.
  await storage.setItem('todayHeaderHeroImage', 'https://static.test/app/home/hero-nivlo-cropped.avif');
  await draw({ now: () => new Date('2027-06-21T12:00-07:00') });
  const pictures = () => JSON.stringify(screen.toJSON()).match(/hero-[\w-]+/g);

  // A prefetch starts only after the stored picture and the flags are known, so from here on the
  // old picture is seen waiting for the new one.
  await waitFor(() => expect(Image.prefetch).toHaveBeenCalled());
  expect(pictures()).toEqual(expect.arrayContaining(['hero-nivlo-cropped']));
  await act(async () => finish(true));
  expect(pictures()).not.toContain('hero-nivlo-cropped');
  // The new address is kept for the next start.
  expect(await storage.getItem('todayHeaderHeroImage')).toMatch(/hero-old.png$/);
});
