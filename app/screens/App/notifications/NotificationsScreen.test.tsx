/*
 * Tests the screen of notices through what a user reads and presses: a dismissed notice goes, an
 * update notice stays, and the back button leads to the right place. The notices are put straight
 * into the today tab store, and the screen is rendered with a handmade route. For the way back,
 * spies stand in for the root navigation and record what it was asked to do.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { fireEventAsync, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { NotificationsScreen } from './NotificationsScreen';

const open = (as?: 'guest' | 'host', isFromDeepLink?: boolean) =>
  renderWithApp(
    <NotificationsScreen route={{ key: 'n', name: 'Notifications', params: { isFromDeepLink } }} />,
    { as },
  );
const press = async (name: string | RegExp) =>
  fireEventAsync.press(await screen.findByRole('button', { name }));
const listOnly = (action: 'dismiss' | 'restart-app') =>
  useTodayTabStore
    .getState()
    .setNotifications([{ key: 'news', title: 'News', description: 'Read me', action }]);

// Gives `RootNavigation` its real methods back, which the spies of one case would otherwise keep
// replaced in the next.
afterEach(() => jest.restoreAllMocks());

test('a dismissed notice leaves the list', async () => {
  listOnly('dismiss');
  await open();
  await press(/News/);
  expect(screen.getByText("You're all caught up!")).toBeOnTheScreen();
});

test('the update notice outlasts a postponement and a failure', async () => {
  listOnly('restart-app');
  await open();
  await press(/News/);
  await press('Do it later');
  await press(/News/);
  await press('Restart app');
  expect(await screen.findByText('Update failed')).toBeOnTheScreen();
  await press('OK');
  expect(screen.getByRole('button', { name: /News/ })).toBeEnabled();
});

test.each([
  ['host', true, ['HostView'], [['HostView', { screen: 'HostBookingsTab' }]]],
  ['guest', true, ['GuestView'], [['GuestView', { screen: 'TodayTab' }]]],
  ['guest', true, ['GuestView', 'BookingDetailsScreen'], []],
  ['host', false, ['HostView'], []],
] as const)(
  'the way back of a %s (from a link: %s) above %j',
  async (as, isFromDeepLink, beneath, opened) => {
    const goBack = jest.spyOn(RootNavigation, 'goBack').mockImplementation();
    await open(as, isFromDeepLink);
    // The pretended stack, lowest route first, with this screen on top: the third case gives
    // GuestView, BookingDetailsScreen, Notifications.
    const routes = [...beneath, 'Notifications'].map((name) => ({ name, key: name }));
    jest.spyOn(RootNavigation, 'openRoutes').mockReturnValue(routes as never);
    const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockImplementation();
    await press('Go back');
    expect(dispatch.mock.calls).toMatchObject(
      opened.map(([name, params]) => [{ payload: { name, params } }]),
    );
    // Either a home is opened or the screen goes back, not both.
    expect(goBack).toHaveBeenCalledTimes(opened.length > 0 ? 0 : 1);
  },
);
