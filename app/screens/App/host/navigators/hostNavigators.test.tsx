/*
 * Renders the host's three navigators against a simulated server and checks what a host sees:
 * which tab is open, which dots the labels announce, and where links, shortcuts and repeated
 * presses lead. Tests set up their state either directly in the stores or in the simulated
 * server's data, followed by a `network-only` query that brings it into the app. Dots are read
 * from the accessibility label, as in "Today, needs attention" or "Hosting, unread".
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, fireEventAsync, screen, userEvent, waitFor } from '@testing-library/react-native';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { getWakeUpKeys, sheetsStore } from '@/core/stores/sheetsStore';
import { userStore } from '@/core/stores/userStore';
import { navigateFromTargetScreen } from '@/domain/hosting/manage/navigateFromTargetScreen';
import { myPools, selectedListingQuery } from '@/domain/hosting/my-listings/hostListingDocuments';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { HostNavigator } from './HostNavigator';
import { HostNavigatorProTab } from './HostNavigatorProTab';
import { HostNavigatorV2 } from './HostNavigatorV2';

// Replaced by an automatic mock, so that the first test can see whether the navigator asked for
// the launch screen to go.
jest.mock('@/core/navigation/hideSplashAfterPaint');
// Without this, a call made in an earlier test would satisfy the check in a later one.
beforeEach(() => jest.mocked(hideSplashAfterPaint).mockClear());

/** With or without a dot. */
const tab = (label: string) => screen.getByLabelText(new RegExp(`^(${label})(,|$)`));
/** A user event is timed: on a busy machine it becomes a long press, which a tab takes for another thing. */
const pressTab = (label: string) => fireEventAsync.press(tab(label));

// Labels are parts of a regular expression. The last tab is named after the host's kind of space,
// so `My \w+` accepts whichever word the data gives.
test.each([
  ['Bookings', ['Inbox', 'Calendar', 'Hosting', 'Profile'], HostNavigator],
  ['Today', ['Chat', 'Calendar', 'Hosting', 'My \\w+'], HostNavigatorV2],
  ['Today', ['Chat', 'Earnings', 'Pro', 'My \\w+'], HostNavigatorProTab],
])('opens on %s, lifts the launch screen, and leads to %j', async (first, others, Navigator) => {
  await renderWithApp(<Navigator />, { as: 'host' });
  expect(tab(first)).toBeSelected();
  expect(hideSplashAfterPaint).toHaveBeenCalled();

  // The presses run one after another in the same render, so each tab is also reached from the one
  // before it.
  for (const label of others) {
    await pressTab(label);
    expect(tab(label)).toBeSelected();
  }
});

// Each row lists the exact labels expected. In the third, Hosting could be marked for the
// unfinished listing and for the unseen marketing, and the listing wins: "needs attention", not
// "unread". In the fourth, listing 7 is still in the user's data but already among the boarded
// ones, so no dot is left.
test.each([
  { pending: false, incomplete: [], seenMarketing: true, labels: ['Today', 'Hosting'] },
  {
    pending: true,
    incomplete: [],
    seenMarketing: false,
    labels: ['Today, needs attention', 'Hosting, unread'],
  },
  {
    pending: false,
    incomplete: [7],
    seenMarketing: false,
    labels: ['Today, needs attention', 'Hosting, needs attention'],
  },
  // Nothing is left of them here, whatever the server still counts.
  { pending: false, incomplete: [7], finished: '7', seenMarketing: true, labels: ['Today', 'Hosting'] },
])(
  'pending requests: $pending, unfinished listings: $incomplete, marketing seen: $seenMarketing',
  async ({ pending, incomplete, finished, seenMarketing, labels }) => {
    await renderWithApp(<HostNavigatorV2 />, { as: 'host' });
    act(() => {
      if (finished) useToDoStore.setState({ boardedListings: [{ id: finished, title: '', status: 1 }] });
      // Every wake-up sheet gets an entry, dismissed or not, so that the marketing counts as seen
      // or unseen as a whole.
      for (const name of Object.values(getWakeUpKeys())) {
        sheetsStore.getState().pushFirstTimeSheet({ name, isDismissed: seenMarketing });
      }
      userStore.getState().updateUser({
        has_pending_bookings: pending,
        incomplete_post_onboarding_step_listing_ids: incomplete,
      });
    });

    // A string must match the whole label, so plain "Today" also proves that there is no dot.
    for (const label of labels) expect(screen.getByLabelText(label)).toBeOnTheScreen();
  },
);

test('the calendar asks to be looked at once a listing has no first steps left, until it is opened', async () => {
  // The checklist belongs to listing 2, while the listing with first steps left is listing 1: an
  // open step on any listing holds the calendar's dot back.
  const checklist = (isCompleted: boolean) => ({
    listingId: '2',
    listingTitle: 'The court',
    hasStickers: false,
    items: [
      {
        name: 'ReviewCalendar' as const,
        isCompleted,
        title: '',
        description: '',
        icon: 'calendar',
        order: 1,
      },
    ],
  });
  const { sent } = await renderWithApp(<HostNavigator />, {
    as: 'host',
    answers: { updateListingWakeupChecklist: { __typename: 'WakeupChecklist', ...checklist(true) } },
  });
  const { setListings, setChecklist } = useToDoStore.getState();

  act(() => setChecklist([checklist(false)]));
  // One listing still has steps to do, so the unfinished review must not show yet.
  act(() => setListings([{ id: '1', title: 'The pool', status: 1 }]));
  expect(screen.getByLabelText('Calendar')).toBeOnTheScreen();
  // With the list empty and the review still open, both conditions for the dot are met.
  act(() => setListings([]));
  // Not awaited, so the next press follows without waiting for the server's answer to this one.
  fireEvent.press(screen.getByLabelText('Calendar, unread'));
  await pressTab('Calendar');

  expect(await screen.findByLabelText('Calendar')).toBeSelected();
  await pressTab('Calendar');
  // Three presses, one request: the second comes while the first is being dealt with, and by the
  // third the review is complete.
  expect(sent('updateListingWakeupChecklist').map(({ variables }) => variables)).toEqual([
    { input: { listingId: '2', items: [{ name: 'ReviewCalendar', isCompleted: true }] } },
  ]);
});

test('a link to the new earnings finds them, even where their switch comes after it', async () => {
  // The answer below is a function that reads this variable on each request, so changing it later
  // changes what the server says.
  let value = false;
  const { client, navigation } = await renderWithApp(<HostNavigatorProTab />, {
    as: 'host',
    answers: {
      featureFlagsForUser: () => [
        { id: '1', name: 'earnings_v2', value, default_value: false, description: '' },
      ],
    },
  });
  const link = { screen: 'EarningsHome', params: { initialListingId: '2' } };
  act(() => navigation.dispatch(CommonActions.navigate('HostTab', link)));
  // With the switch off the linked screen is not available, and the tab opens on its dashboard.
  expect(navigation.getCurrentRoute()?.name).toBe('Dashboard');

  value = true;
  // `network-only` passes over the cached flags, which still say false.
  await act(() => client.query({ query: featureFlagsQuery, fetchPolicy: 'network-only' }));
  // The link was not lost: the same params arrive once the switch is on.
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'EarningsHome', params: link.params });
});

test.each([
  ['first', HostNavigator],
  ['second', HostNavigatorV2],
])(
  'in the %s generation, each visit to the calendar is for the listing that it was opened with, and leads back',
  async (_, Navigator) => {
    const { navigation } = await renderWithApp(<Navigator />, { as: 'host' });
    await pressTab('Hosting');
    // Opens the calendar the way another screen does, for listing 2 and not as a tab.
    act(() => navigation.dispatch(CommonActions.navigate('CalendarTab', { poolId: '2', isTab: false })));
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ poolId: '2' });

    await userEvent.press(await screen.findByRole('button', { name: 'Go back' }));
    expect(tab('Hosting')).toBeSelected();
    await pressTab('Calendar');
    // Compares the params as a whole, so a `poolId` left over from the earlier visit would fail
    // here.
    expect(navigation.getCurrentRoute()?.params).toEqual({ isTab: true });
  },
);

test('the hub leads to earnings that lie on the dashboard, also where that was never open', async () => {
  const Root = createNativeStackNavigator();
  const { navigation } = await renderWithApp(
    <Root.Navigator {...stackDefaults}>
      <Root.Screen name="HostView" component={HostNavigatorV2} />
    </Root.Navigator>,
    { as: 'host' },
  );
  // The dashboard has not been visited at this point, since the app opened on Today.
  await act(async () => {
    navigateFromTargetScreen({
      targetScreen: 'Earnings',
      selectedListingId: '2',
      navigation: RootNavigation,
      setIdempotencyKey: jest.fn(),
      isProTab: false,
      isEarningsV2Enabled: true,
    });
  });
  expect(navigation.getCurrentRoute()?.name).toBe('Earnings');
  // Pressing the tab that is already open returns its stack to the first screen, which has to be
  // the dashboard and not Earnings itself.
  await pressTab('Hosting');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Dashboard'));
});

test("Today's shortcuts are for the listing that the host picked last, on whatever phone", async () => {
  // Only records the call: the target screen is not part of this render.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const { marketplace, client } = await renderWithApp(<HostNavigatorV2 />, { as: 'host' });
  // Changes the choice on the server, as if it had been made on another phone. The number 2 there
  // comes back as the string '2' in the params below.
  demoUser(marketplace.world, 'host').selectedListingId = 2;
  await act(() => client.query({ query: selectedListingQuery, fetchPolicy: 'network-only' }));

  await userEvent.press(await screen.findByRole('button', { name: 'Update your availability' }));
  expect(navigate).toHaveBeenCalledWith('ManagePoolAvailabilityScreen', { listingId: '2', isEditing: true });
  navigate.mockRestore();
});

test('a listing that goes live is at once the one of the shortcuts, and the first home keeps what the host picked', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const { marketplace, client } = await renderWithApp(<HostNavigator />, { as: 'host' });
  await screen.findByRole('button', { name: 'Update your availability' });
  const [pool, yard] = [listingById(marketplace.world, 1), listingById(marketplace.world, 4)];
  // Picked while the listing is not live yet, so the refetch below must not replace the choice.
  act(() => useListingStore.getState().setSelectedListingId('4'));
  // Swaps status, and below that availability, between the two listings. The right side is read
  // before anything is assigned, so no helper variable is needed.
  [pool.status, yard.status] = [yard.status, pool.status];
  [pool.availability, yard.availability] = [yard.availability, pool.availability];
  await act(() => client.query({ query: myPools, fetchPolicy: 'network-only' }));
  expect(useListingStore.getState().selectedListingId).toBe('4');
  await userEvent.press(screen.getByRole('button', { name: 'Update your availability' }));
  expect(navigate).toHaveBeenCalledWith('ManagePoolAvailabilityScreen', { listingId: '4', isEditing: true });
  navigate.mockRestore();
});

test('another press on the tab of the calendar leads from its days back to the month', async () => {
  const Root = createNativeStackNavigator();
  await renderWithApp(
    <Root.Navigator {...stackDefaults}>
      <Root.Screen name="HostView" component={HostNavigator} />
    </Root.Navigator>,
    { as: 'host' },
  );
  await pressTab('Calendar');
  await userEvent.press(await screen.findByRole('button', { name: 'Next month' }));
  // Matches a day such as "15, 2030" in any month. In the next month the 15th lies ahead whatever
  // today's date is.
  await userEvent.press(await screen.findByRole('button', { name: /\b15, \d{4}/, disabled: false }));
  await userEvent.press(await screen.findByText('Manage'));
  await screen.findByText('Manage availability');

  // The calendar is already the open tab, so this press can only act inside it.
  await pressTab('Calendar');
  expect(screen.queryByText('Manage availability')).toBeNull();
  // `getByRole` throws when nothing matches, so the line is a check without `expect`.
  screen.getByRole('button', { name: 'Next month' });
});
