/*
 * Tests the Performance tab inside the whole dashboard screen, against a sandbox marketplace and
 * under a faked clock. A test opens the dashboard on listing 2, with answers of its own where the
 * figures matter, and lets it settle before it looks. Failures are set after that first load, and
 * a switch to listing 3 then sends the queries that run into them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';
import type { MarketplaceOptions } from '../../../../../../sandbox/marketplace';
import { HostAnalyticsScreen } from '../HostAnalyticsScreen';

const Stack = createNativeStackNavigator<HostAnalyticsRoutes>();

// Timers and the date are faked so that long waits can be run through at once. Microtasks and
// immediates stay real, so work queued on them goes on without the clock being moved.
beforeEach(() =>
  jest.useFakeTimers({
    now: new Date('2031-07-02T19:10:00Z'),
    doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'],
  }),
);
// The spies sit on shared objects, such as RootNavigation and the ScrollView prototype, and would
// otherwise last into the next test.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function open(answers: MarketplaceOptions['answers'] = {}, scrollToReviews = false) {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockReturnValue(undefined);
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen
        name="Dashboard"
        component={HostAnalyticsScreen}
        initialParams={{ initialListingId: '2', initialTab: 'Performance', scrollToReviews }}
      />
    </Stack.Navigator>,
    { as: 'host', now: () => new Date(), answers },
  );
  await settleSheets();
  return { ...app, navigate };
}

async function press(name: string | RegExp, role: 'button' | 'combobox' | 'radio' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settleSheets();
}

/**
 * Has a response time without a rating, and a success rate without a value. The response time is
 * then expected to be disabled, with its 3 hours kept back.
 */
const unrated = { median_response_time_hours: 3, success_rate_percentage: null };

test('a score says its value, what it means and where to raise it', async () => {
  const { navigate } = await open({
    performanceOverview: { overall_score_rating: null },
    performanceScores: {
      ...unrated,
      success_rate_rating: 'FAIR',
      cancellation_rate_percentage: 12,
      cancellation_rate_rating: 'POOR',
      photo_score: 3,
      photo_score_rating: 'FAIR',
      availability_score: 0.57,
      availability_score_rating: 'FAIR',
      average_price: 45,
      average_price_rating: 'GREAT',
    },
  });
  // The scales differ: 12 is already a percentage, 0.57 is a fraction shown as 57%, and a photo
  // score of 3 reads as 3/4.
  for (const value of ['12%', '57%', '3/4']) screen.getByText(value);
  screen.getByRole('button', { name: 'Cancel rate, NEEDS WORK' });
  screen.getByText('$45');
  expect(screen.getByRole('button', { name: 'Response times, not rated' })).toBeDisabled();
  expect(screen.queryByText('3 hours')).toBeNull();
  expect(screen.queryByText(/the best/)).toBeNull();

  await press('Success rate, NOT BAD');
  screen.getByRole('heading', { name: 'Success rate' });
  await press('Availability score, NOT BAD');
  screen.getByRole('heading', { name: 'Your availability score is 57%' });
  await press('Manage my calendar');
  expect(navigate).toHaveBeenLastCalledWith(
    'ManagePoolAvailabilityScreen',
    expect.objectContaining({ listingId: '2' }),
  );
});

test('what did not load is no praise and no zero, and can be asked for again', async () => {
  const { marketplace } = await open();
  screen.getByText("You're Lagunex the best!");
  // No number of times is given, so the faults stay until they are cleared below, after the switch
  // to listing 3 has met them.
  for (const operation of ['performanceOverview', 'performanceOverallScore', 'performanceScores'])
    marketplace.faults.fail({ operation });
  act(() => hostAnalyticsStore.getState().setSelectedListingId('3'));
  await settleSheets();
  // Looks for a bare 0, an amount that starts with $0, and N/A. The anchors keep a number such as
  // 10 from matching.
  expect(screen.queryByText(/the best|^0$|^\$0|N\/A/)).toBeNull();

  marketplace.faults.clear();
  for (const retry of screen.getAllByRole('button', { name: 'Try again' })) fireEvent.press(retry);
  await settleSheets();
  screen.getByText('Views');
  screen.getByText('Response times');
});

test('the figures are of the chosen period', async () => {
  const events = watchEvents();
  const { sent, navigate } = await open({
    // One answer serves two queries: the banner takes the rating, and the figures take the rest.
    // The views are 31 for MONTH and 7777 otherwise, so the number on the screen tells which
    // period was asked for.
    performanceOverview: ({ data }: { data: { period: string } }) => ({
      overall_score_rating: 'POOR',
      unique_guests: 12,
      repeat_guests: 5,
      views: data.period === 'MONTH' ? 31 : 7777,
      bookings: null,
      earnings: 1234.5,
    }),
  });
  screen.getByText('7,777');
  screen.getByText('$1,234.50');
  act(() => userStore.getState().updateUser({ country_code: 'CA' }));
  screen.getByText('CAD $1,234.50');
  screen.getByText('Your listing needs work…');
  // The matches come in the order of the tree, so this also checks that each number stands right
  // after its own label.
  const guests = screen.getAllByText(/^(Unique|Repeat) guests$|^(12|5)$/).map(({ props }) => props.children);
  expect(guests).toEqual(['Unique guests', '12', 'Repeat guests', '5']);
  fireEvent.press(screen.getByText('View Earnings'));
  expect(navigate).toHaveBeenLastCalledWith('HostView', {
    screen: 'HostTab',
    params: { screen: 'Earnings', params: { poolId: '2' } },
  });
  await press('Period, All time', 'combobox');
  screen.getByRole('radio', { name: 'All time', checked: true });
  await press('Last 30 days', 'radio');
  screen.getByText('31');
  expect(sent('performanceOverview').at(-1)?.variables).toEqual({ data: { pool_id: 2, period: 'MONTH' } });
  expect(events).toHaveBeenCalledWith('hostPerfOverviewSwitchTimeRange', {
    originalTimeRange: 'AllTime',
    newTimeRange: 'Last30Days',
    listingId: '2',
  });
});

test.each([
  ['all is there', undefined],
  ['a part fails', 'fail'],
  ['a part never comes', 'stall'],
] as const)('whoever comes for the reviews is led to them once %s', async (_case, fault) => {
  const scrollTo = jest.spyOn(ScrollView.prototype as never as { scrollTo(): void }, 'scrollTo');
  const { marketplace, navigation } = await open();
  // The fault names the method to call, fail or stall. It is set after the first load, so it is
  // the scores of listing 3 that meet it.
  if (fault) marketplace.faults[fault]({ operation: 'performanceScores' });
  act(() => hostAnalyticsStore.getState().setSelectedListingId('3'));
  act(() => navigation.setParams({ initialTab: 'Performance', scrollToReviews: true } as never));
  screen.getByLabelText('Loading your reviews');
  // Ten seconds outlast the longest wait, 8000 ms of patience and 150 ms of settling. Each second
  // has its own act, so effects can set new timers before the next one.
  for (let second = 0; second < 10; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByLabelText('Loading your reviews')).toBeNull();
  expect(scrollTo).toHaveBeenCalled();
});
