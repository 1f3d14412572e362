// Alone: what it starts goes on for as long as the app lives.
import { comeToFront } from '@testing/comeToFront';
import { connectToSandbox, type SandboxOptions } from '@testing/connectToSandbox';
import { act, fireEventAsync, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { connectionStore } from '@/core/graphql/connectionStore';
import { LinkHandler } from '@/core/links/LinkHandler';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { BrazeService } from '@/core/notifications/BrazeService';
import { endFormerPushes } from '@/core/notifications/formerPushes';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { setupAppsflyer } from '@/core/startup/setupAppsflyer';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { logOut } from '@/domain/account/logOut';
import { awaitedPayment } from '@/domain/booking-submission/awaitedPayment';
import { pressBackButton } from '@/platform/backButton';
import { simulator } from '@/platform/simulator';
import { demoUser } from '../../sandbox/data/lookups';
import { deviceOwnersOf } from '../../sandbox/resolvers/deviceTokens';
import { App } from './App';
import { startPushesAtSignIn } from './runReadySequence';

/**
 * Taken from the helper's own result, so these tests follow its shape without spelling it out.
 */
type Sandbox = Awaited<ReturnType<typeof connectToSandbox>>;

/**
 * Before the navigation container has put its ref in the store there are no routes, not an error,
 * so a waiting expectation simply tries again.
 */
const openRoutes = () => appStore.getState().navigationRef?.getRootState()?.routes ?? [];
/**
 * Compares the whole root stack from bottom to top, so an extra screen or another order fails as
 * surely as a missing one. Retries until it matches, since the screens open after requests.
 */
const expectRoutes = (...names: string[]) =>
  waitFor(() => expect(openRoutes().map((route) => route.name)).toEqual(names));

/**
 * The order counts: `prepare` runs after the sandbox is connected but before the first render, so
 * its flags, faults, tokens and links are already there for the very first requests of the start.
 */
async function start(options?: SandboxOptions, prepare?: (sandbox: Sandbox) => unknown) {
  const sandbox = await connectToSandbox(options);
  await prepare?.(sandbox);
  // Without a region the app creates no client and renders no screen.
  localeStore.getState().setRegion('US');
  // Else Home asks for the location.
  simulator.set({ locationPermission: 'granted' });
  await renderAsync(<App />);
  return sandbox;
}

/** For a moment. */
async function loseConnection({ faults }: Sandbox['marketplace']) {
  // Retries once during the cut and once after it, so the app meets both the loss and the return
  // of the connection.
  const { retry } = connectionStore.getState();
  faults.cut();
  await act(retry);
  faults.clear();
  await act(retry);
}

/**
 * Waits for the element first, because tabs and screens may still be loading when a test wants to
 * press them.
 */
const press = async (role: 'button' | 'tab', name: string | RegExp) =>
  fireEventAsync.press(await screen.findByRole(role, { name }));

test('back closes a screen but never leaves the home view, and each screen is reported once', async () => {
  // The parameter change in the middle alters the navigation state but not the route, so it must
  // not count as a second visit to Invite.
  await setupAppsflyer();
  await start({ as: 'guest' });
  await expectRoutes('SplashScreen', 'GuestView');

  await act(async () => RootNavigation.navigate('Invite'));
  await act(async () => RootNavigation.setParams({ enteredFrom: 'Profile' }));
  await expectRoutes('SplashScreen', 'GuestView', 'Invite');
  await act(async () => pressBackButton());
  // On the home view there is nothing to go back to, yet the press still counts as handled: a
  // false would let the system close the app.
  await act(async () => expect(pressBackButton()).toBe(true));
  await expectRoutes('SplashScreen', 'GuestView');

  // Keeps the order of the reports. The tab is reported, not GuestView around it, since the
  // innermost open route counts. Splash is in the pattern only so that an unwanted report of it
  // would show up as an extra entry.
  expect(JSON.stringify(simulator.calls('analytics', 'screen')).match(/TodayTab|Invite|Splash/g)).toEqual([
    'TodayTab',
    'Invite',
    'TodayTab',
  ]);
});

test('navigating returns to the open screen of the same listing, with its parameters, and to no other', async () => {
  await start({ as: 'guest' });
  await expectRoutes('SplashScreen', 'GuestView');

  // Listing 1 is opened and covered by Invite. Navigating to listing 1 again drops Invite and
  // merges the parameters: `isSearched` stays from the first call and `adults: 3` joins it.
  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1', isSearched: true }));
  await act(async () => RootNavigation.navigate('Invite'));
  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1', adults: 3 }));
  await expectRoutes('SplashScreen', 'GuestView', 'PoolDetailsLong');
  expect(openRoutes().at(-1)?.params).toEqual({ poolId: '1', isSearched: true, adults: 3 });

  // Another `poolId` means another screen on top, which starts with its own parameters and takes
  // over neither `isSearched` nor `adults`.
  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '2' }));
  await expectRoutes('SplashScreen', 'GuestView', 'PoolDetailsLong', 'PoolDetailsLong');
  expect(openRoutes().at(-1)?.params).toEqual({ poolId: '2' });
});

test("a listing's page shows its passes, though the server no longer tells of its switches", async () => {
  const { marketplace } = await start({ as: 'guest' });
  await expectRoutes('SplashScreen', 'GuestView');
  // Set only once the home view is open, so the start itself still got its flags and just the
  // later requests for them fail.
  marketplace.faults.fail({ operation: 'featureFlags' });
  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1' }));
  await screen.findByText('Monthly passes offered!');
});

test('where hosts list spaces by the first onboarding, the Pro tab has their settings and earnings, too', async () => {
  await start({ as: 'host' }, ({ marketplace }) => {
    // Both flags are off before the start, while the Pro tab's own flag is left alone, so HostView
    // still gets the navigator with that tab.
    for (const name of ['onboarding_v2', 'earnings_v2'] as const) marketplace.setFlag(name, false);
  });
  await expectRoutes('SplashScreen', 'HostView');
  await act(async () => RootNavigation.navigate('HostView', { screen: 'ManageTab' }));
  await press('tab', 'Your pool');
  await press('button', /^Restroom/);
  await screen.findByRole('radio', { name: /^Portable restroom/ });

  await act(async () => pressBackButton());
  await press('tab', /^Earnings/);
  await screen.findByText(/earned/i);
});

test('what ends late opens nothing for whoever has left its steps', async () => {
  await start({ as: 'guest' });
  await expectRoutes('SplashScreen', 'GuestView');
  // No SurveyScreen is in the stack, so the flow counts as left and Invite must stay closed.
  act(() => whereabouts.finishFlow(({ name }) => name === 'SurveyScreen', 'Invite', undefined));
  await expectRoutes('SplashScreen', 'GuestView');
});

test("a sign-in brings the user's own flags and restarts navigation; sign-out brings the defaults back", async () => {
  // Nobody is signed in at first, and the flag is off for hosts only. The visitor therefore sees
  // `proTab` true, and the same flag turns false with the host's sign-in.
  const { marketplace, client } = await start({}, ({ marketplace }) =>
    marketplace.setFlag('pro_tab_mobile', false, 'host'),
  );
  await expectRoutes('SplashScreen', 'IntroScreen');
  expect(appStore.getState().proTab).toBe(true);

  // The token comes first because the user is then loaded with it. HostView is opened last, when
  // the user is known.
  await act(async () => {
    await setAccessToken({ accessToken: marketplace.signIn('host') });
    appStore.getState().handleAppView('host');
    await refreshUser(client);
    RootNavigation.resetTo('HostView');
  });
  // SplashScreen at the bottom tells that a new navigator was started: the flag changed while the
  // host's view was open, which gives the navigation a new key.
  await expectRoutes('SplashScreen', 'HostView');
  expect(appStore.getState().proTab).toBe(false);

  await act(async () => handleLogout());
  await waitFor(() => expect(appStore.getState().proTab).toBe(true));
  // This time `proTab` changes back with no host view open, so the navigator stays and holds just
  // the screen that the sign-out has put there.
  await expectRoutes('IntroScreen');
});

test('the link that opened the app is not opened again by a navigator that starts anew', async () => {
  await start({ as: 'host' }, () => simulator.set({ initialLink: 'lagunex://lagunex.test/pooldetails/s1' }));
  await expectRoutes('SplashScreen', 'HostView', 'PoolDetailsLong');

  // Changing the flag in the host's view makes the navigator start anew, as a late answer from the
  // server could.
  await act(async () => appStore.getState().setProTab(false));
  // Gives a second opening of the link time to happen. Without the pause the expectation below
  // could pass before the listing had a chance to appear.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));

  await expectRoutes('SplashScreen', 'HostView');
});

test('the home view goes under a screen that was opened while the user was loading', async () => {
  // A token is stored but the user's data does not arrive, so the start hangs on SplashScreen
  // until the faults are cleared.
  const { marketplace } = await start({}, async ({ marketplace }) => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    marketplace.faults.stall({ operation: 'getMe' });
  });
  await expectRoutes('SplashScreen');

  await act(async () => RootNavigation.navigate('Invite'));
  await act(async () => marketplace.faults.clear());

  // GuestView is put below Invite, not on top of it, so the person keeps the screen they opened
  // and can go back to the home view.
  await expectRoutes('SplashScreen', 'GuestView', 'Invite');
});

test('the pushes of somebody who logged out without a connection end at the next start', async () => {
  // All of this happens before the app renders: a guest's device is registered, then the logout
  // meets both a dead connection and a failing push token. The server therefore still counts one
  // owner, which the coming start has to remove.
  const { marketplace } = await start({ as: 'guest' }, async ({ marketplace }) => {
    simulator.set({ pushPermission: 'authorized' });
    await LinkHandler.handleDeviceToken();

    marketplace.faults.cut();
    simulator.set({ pushTokenFailure: 'No connection' });
    await logOut();
    await endFormerPushes();
    expect(deviceOwnersOf(marketplace.world).size).toBe(1);

    // Both obstacles go before the render, so the start is the first attempt that can succeed.
    marketplace.faults.clear();
    simulator.set({ pushTokenFailure: undefined });
  });
  await expectRoutes('SplashScreen', 'IntroScreen');

  await waitFor(() => expect(deviceOwnersOf(marketplace.world).size).toBe(0));
  expect(simulator.calls('push', 'deleteToken')).toHaveLength(1);
});

test('cards come from a sign-in until the sign-out, and pushes to visitors too, though a registration gets lost', async () => {
  // It still listens for the user of an earlier test.
  BrazeService.reset();
  startPushesAtSignIn();
  const { marketplace, client, sent } = await start();
  simulator.set({ pushPermission: 'authorized' });
  // The first two registrations fail: the one at the sign-in and the one on coming to the front.
  // The third, after the connection returns, gets through. Failed requests count as sent, too,
  // hence the steps 1, 2, 3 below.
  marketplace.faults.fail({ operation: 'updateDeviceToken', times: 2 });
  const expectRegistrations = (count: number) =>
    waitFor(() => expect(sent('updateDeviceToken')).toHaveLength(count));
  await expectRoutes('SplashScreen', 'IntroScreen');

  await act(async () => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    await refreshUser(client);
  });

  await expectRegistrations(1);
  await comeToFront();
  await expectRegistrations(2);
  await loseConnection(marketplace);
  await expectRegistrations(3);
  await waitFor(() => expect(deviceOwnersOf(marketplace.world).size).toBe(1));
  // Once a registration has succeeded, neither coming to the front, nor another reconnection, nor
  // the clean-up of former pushes may send a fourth one or end this one.
  await comeToFront();
  await loseConnection(marketplace);
  await act(endFormerPushes);
  await expectRegistrations(3);
  // Read before the logout, which takes the user out of the store.
  const cardsFor = [userStore.getState().user?.id];

  await act(async () => handleLogout());
  expect(simulator.calls('engagement').at(-1)?.action).toBe('forgetUser');
  // The opened push reaches somebody who is signed out. Its link still opens, with GuestView
  // placed between the intro screen and the listing.
  await act(async () =>
    simulator.emit('engagementPush', {
      payload_type: 'push_opened',
      url: 'lagunex://lagunex.test/pooldetails/s1',
    }),
  );
  await expectRoutes('IntroScreen', 'GuestView', 'PoolDetailsLong');
  // One request for cards in the whole test, made for the signed-in user. One made for the
  // visitor, or a repeated one, would lengthen the list.
  const asked = simulator.calls('engagement', 'requestContentCardsRefresh');
  expect(asked.map(({ details }) => details)).toEqual(cardsFor);
});

test('a press on a notification opens its link while the registration for pushes still waits for an answer', async () => {
  const { marketplace, sent } = await start({ as: 'guest' }, ({ marketplace }) => {
    simulator.set({ pushPermission: 'authorized' });
    marketplace.faults.stall({ operation: 'updateDeviceToken' });
  });
  // Makes sure that the registration is really under way, and stalled, before the notification is
  // pressed.
  await waitFor(() => expect(sent('updateDeviceToken')).toHaveLength(1));

  await act(async () =>
    simulator.emit('notificationPress', { url: 'lagunex://lagunex.test/pooldetails/s1' }),
  );
  await expectRoutes('SplashScreen', 'GuestView', 'PoolDetailsLong');
  // Lets the stalled request end, so that it does not hang on after the test.
  marketplace.faults.clear();
});

test('another region gets its own client and starts from the first screen', async () => {
  const { marketplace } = await start();
  await expectRoutes('SplashScreen', 'IntroScreen');
  // Moves away from the first screen, so that the restart below can be told from a navigator that
  // merely stayed.
  await act(async () => RootNavigation.navigate('GuestView'));

  await act(async () => localeStore.getState().setRegion('AU'));

  await expectRoutes('SplashScreen', 'IntroScreen');
  // The new client is known by its requests: the flags are asked for again, with the region in
  // lower case.
  await waitFor(() =>
    expect(marketplace.requests).toContainEqual(
      expect.objectContaining({ operationName: 'featureFlags', region: 'au' }),
    ),
  );
});

test('credits, cards and word of a payment come late after a start without a connection, but they come', async () => {
  const { marketplace, sent } = await start({ as: 'guest' }, ({ marketplace }) => {
    awaitedPayment.setState({ stay: { listingId: '1', start: 0, end: 1 }, sentAt: 0 });
    // The server's amount is a hundred times what the user store shows: 7700 here becomes a
    // `credit_balance` of 77 below.
    demoUser(marketplace.world, 'guest').credit = 7700;
    marketplace.faults.cut();
  });
  await expectRoutes('SplashScreen', 'GuestView');
  // The test's own, and all that the start tries.
  await waitFor(() => expect(sent('getMe')).toHaveLength(5));

  // The faults go first, since the retry would otherwise meet the same cut. It alone must bring
  // the user, the payment methods and the word of the payment, with no new start.
  marketplace.faults.clear();
  await act(() => connectionStore.getState().retry());
  await screen.findByText(/nothing was charged/);
  expect(userStore.getState().user?.credit_balance).toBe(77);
  await waitFor(() => expect(userStore.getState().paymentMethods).not.toEqual([]));
});

test('an outage that ends as the intro screen opens keeps nobody out', async () => {
  await start({}, async ({ marketplace }) => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    // Four answers of 503, then the fifth request succeeds. The stored token must still lead to
    // GuestView, not leave the person on IntroScreen.
    marketplace.faults.fail({ operation: 'getMe', status: 503, times: 4 });
  });

  await expectRoutes('SplashScreen', 'GuestView');
});

test('when the flags and the user both fail to load, the app opens with everything off and says so', async () => {
  await start({}, async ({ marketplace }) => {
    await setAccessToken({ accessToken: marketplace.signIn('guest') });
    // Without `times` these failures last for the whole test, so no retry can rescue the start.
    marketplace.faults.fail({ operation: 'featureFlags', status: 404 });
    marketplace.faults.fail({ operation: 'getMe', status: 404 });
  });

  await expectRoutes('SplashScreen', 'IntroScreen');
  expect(await screen.findByText("We couldn't load your account. Please login again.")).toBeOnTheScreen();
  // A failed load still counts as resolved. Were `proTabResolved` to stay false, whatever waits
  // for the flag would wait for good. The flag itself falls to false, unlike the true that a
  // visitor gets from a working server.
  expect(appStore.getState()).toMatchObject({ proTab: false, proTabResolved: true });
});
