/*
 * Runs the hosting dashboard inside a small stack with an empty Earnings screen beside it, against
 * the sandbox marketplace. Tests open the app, follow links or pick listings as a host would, and
 * let the sheets settle after each step before they look. Faults stall single operations, to catch
 * the screen between a request and its answer. What is selected is read both from the selector's
 * label and from the shared store, since the two have to agree.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import type { MarketplaceOptions } from '../../../../../sandbox/marketplace';
import { HostAnalyticsScreen } from './HostAnalyticsScreen';

const Stack = createNativeStackNavigator<HostAnalyticsRoutes>();
const POOL = 'Olive Grove Saltwater Pool';
const COURT = 'Jasmine Terrace Pickleball';

// Timers stand still until a test advances them, while microtasks and nextTick stay real, so that
// work queued there can finish without moving the clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * Throws unless exactly one button has this name, so a bare call to it in a test is an assertion
 * that the listing is the one on show.
 */
const selector = (title: string) => screen.getByRole('button', { name: `${title}, select another listing` });
const tab = (name: string) => screen.getByRole('radio', { name });

async function press(element: ReturnType<typeof tab>) {
  fireEvent.press(element);
  await settleSheets();
}

async function pick(from: string, to: string) {
  await press(selector(from));
  // The selector's own button also starts with a listing's title. The lookahead leaves out names
  // that go on with "select another", so only the entry in the list matches.
  await press(screen.getByRole('button', { name: new RegExp(`^${to}(?!.*select another)`) }));
}

type Options = Pick<MarketplaceOptions, 'answers'> & { first?: keyof HostAnalyticsRoutes };

/**
 * With first set to Earnings, the dashboard is not mounted yet, which leaves a test time to change
 * the sandbox before the first visit.
 */
async function open({ answers, first }: Options = {}) {
  const app = await renderWithApp(
    <Stack.Navigator initialRouteName={first}>
      <Stack.Screen name="Dashboard" component={HostAnalyticsScreen} />
      <Stack.Screen name="Earnings">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'host', answers },
  );
  await settleSheets();
  return {
    ...app,
    async follow(link: HostAnalyticsRoutes['Dashboard']) {
      // Merging lays the link's params over those that the screen already has, rather than
      // replacing them all.
      act(() => app.navigation.dispatch(CommonActions.navigate('Dashboard', link, { merge: true })));
      await settleSheets();
    },
  };
}

test('each way here leads to its listing and tab, after a link, too, and the host goes on from there', async () => {
  const { navigation, follow } = await open();
  await follow({ initialListingId: '2', initialTab: 'Marketing' });
  selector(COURT);
  expect(tab('Marketing')).toBeChecked();

  await press(tab('Performance'));
  await pick(COURT, POOL);
  // Going away and back brings no new params, so the link followed earlier must not undo the
  // host's own choices.
  act(() => navigation.navigate('Earnings' as never));
  act(() => navigation.goBack());
  await settleSheets();
  selector(POOL);
  expect(tab('Performance')).toBeChecked();

  // The values equal those of the first link, but the object is a new one, and that alone has to
  // make it count as another link.
  await follow({ initialListingId: '2', initialTab: 'Marketing' });
  selector(COURT);
  expect(tab('Marketing')).toBeChecked();
});

test('the dashboard waits a moment for what heads it, which then comes with the next visit', async () => {
  const { marketplace, navigation, follow } = await open({ first: 'Earnings' });
  for (const pass of marketplace.world.passes) pass.state = 'INACTIVE';
  marketplace.faults.stall({ operation: 'listingPassesV2' });
  await follow(undefined);
  // The passes are still stalled after these two seconds, and the listing has to show regardless.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await settleSheets();
  selector(POOL);

  marketplace.faults.clear();
  await settleSheets();
  // The card must not push in above contents that are already on show. It waits until the host
  // leaves and returns.
  expect(screen.queryByText('Introducing vedu zivues!')).toBeNull();
  act(() => navigation.navigate('Earnings' as never));
  act(() => navigation.goBack());
  await settleSheets();
  screen.getByText('Introducing vedu zivues!');
});

test('a pick that the server refuses is told, and all stays with the former listing', async () => {
  await open({ answers: { selectListing: { success: false } } });
  await pick(POOL, COURT);
  expect(screen.getByText(/^That did not work/)).toBeOnTheScreen();
  selector(POOL);
  expect(hostAnalyticsStore.getState().selectedListingId).toBe('1');
});

test('a pick that is still on its way can be taken back', async () => {
  const { marketplace } = await open();
  // The stall keeps the first pick unanswered, so the host returns to the former listing while it
  // is pending. Once the stall is cleared, that first pick must not win.
  marketplace.faults.stall({ operation: 'selectListing' });
  await pick(POOL, COURT);
  await press(selector(POOL));
  await press(screen.getByText('Currently editing'));
  marketplace.faults.clear();
  await settleSheets();
  selector(POOL);
  expect(hostAnalyticsStore.getState().selectedListingId).toBe('1');
});

test('the tabs are about the listing on show, whichever another screen has worked on', async () => {
  const { navigation } = await open();
  act(() => navigation.navigate('Earnings' as never));
  // Stands for another screen that writes to the shared store while the dashboard is covered.
  // Listing 3 stays selected until the host returns, when the dashboard puts its own listing 1
  // back.
  act(() => hostAnalyticsStore.getState().setSelectedListingId('3'));
  await settleSheets();
  expect(hostAnalyticsStore.getState().selectedListingId).toBe('3');
  act(() => navigation.goBack());
  await settleSheets();
  expect(hostAnalyticsStore.getState().selectedListingId).toBe('1');

  await pick(POOL, COURT);
  expect(hostAnalyticsStore.getState().selectedListingId).toBe('2');
});

test('a host with unfinished listings only is offered those, and led home without a choice', async () => {
  const { marketplace, follow } = await open({ first: 'Earnings' });
  for (const listing of marketplace.world.listings)
    Object.assign(listing, { status: ListingStatus.Waitlisted, onboardingPercent: 60 });
  // Stubbed, so that the reset is counted without being carried out.
  const leave = jest.spyOn(RootNavigation, 'reset').mockImplementation();
  await follow(undefined);
  screen.getByRole('button', { name: /^Olive Grove/ });
  expect(screen.queryByRole('radiogroup')).toBeNull();
  await press(screen.getByRole('button', { name: 'Close' }));
  expect(leave).toHaveBeenCalledTimes(1);
});
