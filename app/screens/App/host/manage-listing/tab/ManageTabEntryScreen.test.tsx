/*
 * Runs the host's tabs against a sandbox server and follows the Manage tab through links, choices
 * of a listing, sheets that open by themselves, failures and unfinished listings. Tests change the
 * sandbox's world or make operations fail, act through the screen, and then check what is shown,
 * sent or navigated to. Timers are faked, so each step has to settle before the next one looks at
 * the screen.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { HostNavigatorV2 } from '@/screens/App/host/navigators/HostNavigatorV2';
import { offerPopups, popupNames, popupsOf } from '../../../../../../sandbox/accounts/popups';
import { ListingStatus } from '../../../../../../sandbox/data/Listing';
import { demoUser, listingById } from '../../../../../../sandbox/data/lookups';
import type { World } from '../../../../../../sandbox/data/World';
import { recordKey } from '../../../../../../sandbox/hosting/recordedKeys';

// Microtasks and ticks stay real, so that work waiting on them goes on without the clock being
// moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
// Undoes the spies as well, or a navigation silenced in one test would stay silent in the next.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const Stack = createNativeStackNavigator<RootStackParamList>();
const Elsewhere = () => null;

const NEWS = 'The best hosting experience awaits...';

const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Does not settle, so that two tabs can be pressed in direct succession.
 */
const openTab = (label: RegExp) => fireEvent.press(screen.getByLabelText(label));

/** Twice, since a sheet that comes by itself waits for the one before it. */
async function settle() {
  await settleSheets();
  await settleSheets();
}

async function press(name: string | RegExp) {
  fireEvent.press(button(name));
  await settle();
}

/** The host's tabs, on Today. */
async function openTabs({ hasNews = false } = {}) {
  // Without a stay to review, for which a sheet would come over Today.
  const answers = { latestBookingPendingReview: null };
  const app = await renderWithApp(<HostNavigatorV2 />, { as: 'host', answers });
  const { world } = app.marketplace;
  const host = demoUser(world, 'host');
  // Recorded as seen, so that the news do not cover the hub in tests that are about something
  // else.
  if (!hasNews) recordKey(world, { hostId: host.id, key: 'spring_release.seen' });

  // Opens the tab with params, as a link does. An empty object names no listing.
  async function openFor(params: object) {
    act(() => app.navigation.dispatch(CommonActions.navigate('ManageTab', params)));
    await settle();
  }
  return { ...app, world, host, openFor };
}

test('every row opens for the listing that is shown, whether a link or the host has chosen it', async () => {
  const { openFor, marketplace } = await openTabs();
  // Only recorded, not carried out: the hub stays on screen, and the arguments tell which listing
  // a row would open.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const openPrice = async () => {
    fireEvent.press(screen.getByRole('tab', { name: /^Pricing/ }));
    await press(/^Price/);
    return navigate.mock.lastCall;
  };

  await openFor({ listingId: '2' });
  expect(await openPrice()).toEqual(['ManagePoolPricingV2', { listingId: '2' }]);
  await openFor({ listingId: '3' });
  expect(await openPrice()).toEqual(['ManagePoolPricingV2', { listingId: '3' }]);
  // Some screens take their listing from these stores.
  expect([listingStore, hostAnalyticsStore].map((store) => store.getState().selectedListingId)).toEqual([
    '3',
    '3',
  ]);

  // Chooses by hand through the selector, in contrast to `openFor`.
  const change = async (title: RegExp) => {
    await press(/select another listing$/);
    await press(title);
  };
  // Only the first choice fails. The hub must then stay with listing 3, and the same choice made
  // again must lead to listing 2.
  marketplace.faults.fail({ operation: 'selectListing', times: 1 });
  await change(/^Jasmine Terrace/);
  expect(await openPrice()).toEqual(['ManagePoolPricingV2', { listingId: '3' }]);
  await change(/^Jasmine Terrace/);
  expect(await openPrice()).toEqual(['ManagePoolPricingV2', { listingId: '2' }]);
  // The same link once more.
  await openFor({ listingId: '3' });
  // Works only because the id is cleared from the route once it is taken up. Otherwise the param
  // would still be '3', and the link would change nothing.
  expect(await openPrice()).toEqual(['ManagePoolPricingV2', { listingId: '3' }]);
});

test('a link at the start, which opens a setting above the hub, is followed in the hub, too', async () => {
  const { navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="IntroScreen" component={Elsewhere} />
      <Stack.Screen name="HostView" component={HostNavigatorV2} />
      <Stack.Screen name="AvailabilitySettings" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // The nested params travel inside the route of the host's tabs, which lies below the setting:
  // index 1 puts AvailabilitySettings on top.
  const hub = { name: 'HostView', params: { screen: 'ManageTab', params: { listingId: '3' } } } as const;
  act(() => navigation.reset({ index: 1, routes: [hub, { name: 'AvailabilitySettings' }] }));
  await settle();
  // Uncovers the hub, which must still follow its own params and show listing 3, the Cedar Tub.
  act(() => navigation.goBack());
  await settle();
  expect(button(/^Cedar Tub/)).toBeOnTheScreen();
});

test('a host changes whether other sites may show the address of the listing at hand', async () => {
  const { openFor, sent } = await openTabs();
  await openFor({ listingId: '2' });
  // The back-reference finds the last card whatever their number: 'Go to card 4 of 4' matches, 'Go
  // to card 1 of 4' does not.
  await press(/^Go to card (\d+) of \1$/);
  await press('Third-party sites');
  fireEvent.press(screen.getByRole('switch'));
  await press('Done');
  // One change is sent, for the listing opened by the link and not for the first of the host's
  // listings.
  expect(sent('setThirdPartyAddressOptIn').map(({ variables }) => variables)).toEqual([
    { listingId: 2, isOptedIn: true },
  ]);
});

test('what comes by itself waits for the tab, and then for one another', async () => {
  const { openFor, world, host, sent } = await openTabs({ hasNews: true });
  offerPopups(world, host.id, ['onboarding_v2_popup']);
  // Ids count from one by position in the list, so the name at index 0 has the id '1'.
  const id = `${popupNames.indexOf('onboarding_v2_popup') + 1}`;
  // Put into the store by hand, because the app has started before the popup was offered.
  act(() => userStore.getState().setUserPopups([{ id, name: 'onboarding_v2_popup', isSeen: false }]));
  await settle();
  expect(screen.queryByText(/NEW dashboard/)).toBeNull();

  // Three sheets are due now: the new dashboard, the guide and the news. Each may appear only
  // after the one before it is closed, which the checks for absent texts prove.
  await openFor({ showHostingGuideIntro: true });
  expect(screen.getByText(/NEW dashboard/)).toBeOnTheScreen();
  expect(screen.queryByText('Complete the Hosting Guide')).toBeNull();
  await press('Great!');
  // Looked up in the sandbox, so that closing the popup is known to have reached the server.
  expect(popupsOf(world, host.id).get('onboarding_v2_popup')?.get('disabled')).toBe('true');

  expect(screen.getByText('Complete the Hosting Guide')).toBeOnTheScreen();
  expect(screen.queryByText(NEWS)).toBeNull();
  await press("I'll do this later");
  expect(screen.getByText(NEWS)).toBeOnTheScreen();
  await press('See all updates');
  expect(screen.getByRole('tab', { name: 'Welcome', selected: true })).toBeOnTheScreen();
  await press('Close hosting guide');
  // The cached answer, with which another hub would begin, has lost the news as well.
  expect(screen.queryByText('New for hosts')).toBeNull();

  // Leaves the tab and comes back, to show that neither the guide nor the news opens a second
  // time.
  openTab(/^Today/);
  await settle();
  openTab(/^My Pool/);
  await settle();
  expect(screen.queryByText(NEWS)).toBeNull();
  expect(screen.queryByText('Complete the Hosting Guide')).toBeNull();
  expect(sent('setIdempotencyKey').map(({ variables }) => variables)).toEqual([
    { key: 'spring_release.seen', listingId: 1 },
  ]);
});

test('a hub that did not load offers a retry, and one that cannot be renewed stays as it was', async () => {
  const { openFor, marketplace, sent } = await openTabs();
  marketplace.faults.fail({ operation: 'getManageListing' });
  await openFor({});
  expect(screen.getByText('Your settings did not load.')).toBeOnTheScreen();
  marketplace.faults.clear();
  await press('Try again');
  expect(screen.getByText('Manage your pool')).toBeOnTheScreen();

  // Counted beforehand to prove that the return to the tab does ask again. Without this, unchanged
  // content could also mean that no renewal was tried.
  const asked = sent('getManageListing').length;
  marketplace.faults.fail({ operation: 'getManageListing' });
  openTab(/^Today/);
  openTab(/^My Pool/);
  await settle();
  expect(sent('getManageListing').length).toBeGreaterThan(asked);
  expect(screen.getByText('Manage your pool')).toBeOnTheScreen();

  marketplace.faults.clear();
  await openFor({ listingId: '2' });
  expect(screen.getByText('Manage your court')).toBeOnTheScreen();
  // Listing 1 has loaded earlier in this test and listing 3 has not. With the server failing for
  // both, the first keeps its content and the second shows the failure.
  marketplace.faults.fail({ operation: 'getManageListing' });
  await openFor({ listingId: '1' });
  fireEvent.press(screen.getByRole('tab', { name: /^Your pool/ }));
  expect(screen.getByText('Your pool in your own words')).toBeOnTheScreen();

  // Another listing's content does not stand in for one that has none yet.
  await openFor({ listingId: '3' });
  expect(screen.getByText('Your settings did not load.')).toBeOnTheScreen();
});

test('a host who already looks for another listing is not disturbed by the settings of this one', async () => {
  const { openFor, marketplace } = await openTabs();
  // Holds back one answer, so that the selector can be opened while the hub is still loading.
  marketplace.faults.stall({ operation: 'getManageListing', times: 1 });
  await openFor({ listingId: '2' });
  await press(/select another listing$/);
  expect(screen.getByLabelText('Loading your settings')).toBeOnTheScreen();
  marketplace.faults.clear();
  // The settings arrive now, and the selector has to remain open above them.
  await settle();
  expect(screen.queryByLabelText('Loading your settings')).toBeNull();
  expect(screen.getByText('Add new listing')).toBeOnTheScreen();
});

test('an unfinished listing is gone on with, also under the first generation of its steps', async () => {
  const { openFor, world, client, navigation } = await openTabs();
  act(() => appStore.setState({ onboardingV2: false, navigationRef: navigation }));
  // Listing 2 is Jasmine Terrace, the one chosen below. The sandbox is changed behind the app's
  // back, hence the refetch that follows.
  Object.assign(listingById(world, 2), { status: ListingStatus.Waitlisted, onboardingPercent: 60 });
  await act(() => client.refetchQueries({ include: 'active' }));
  // Going on with a listing resets the whole navigation. The spy keeps the screen in place and
  // counts the attempt.
  const leave = jest.spyOn(RootNavigation, 'reset').mockImplementation();

  await openFor({ listingId: '1' });
  await press(/select another listing$/);
  await press(/^Jasmine Terrace/);
  expect(leave).toHaveBeenCalledTimes(1);
});

const ofHost = (world: World, hostId: number) =>
  world.listings.filter((listing) => listing.hostId === hostId);

test('a host with unfinished listings only is asked for one on every visit, and otherwise led to Today', async () => {
  const { openFor, world, host, client } = await openTabs();
  // Every listing of the host is made unfinished, since a single finished one could be shown in
  // the hub.
  for (const listing of ofHost(world, host.id)) {
    listing.status = ListingStatus.Waitlisted;
    listing.onboardingPercent = 60;
  }
  await act(() => client.refetchQueries({ include: 'active' }));

  act(() => appStore.getState().setOnboardingV2(true));
  const leave = jest.spyOn(RootNavigation, 'reset').mockImplementation();

  // The second round shows that closing the question does not silence it for later visits. The
  // count grows with the visit, so each closing has to reset the navigation exactly once more.
  for (const visit of [1, 2]) {
    await openFor({});
    expect(screen.getByText('Cedar Tub Under the Fig Tree')).toBeOnTheScreen();
    await press('Close');
    expect(leave).toHaveBeenCalledTimes(visit);
    expect(leave).toHaveBeenLastCalledWith({
      index: 0,
      routes: [{ name: 'HostView', params: expect.objectContaining({ screen: 'HostHomeTab' }) }],
    });
    // The reset is only recorded, so the test goes to Today by hand before the next visit.
    openTab(/^Today/);
    await settle();
  }
});
