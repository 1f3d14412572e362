/*
 * Runs the ManageDates screen in a nested stack against a simulated marketplace whose answers can
 * be failed, stalled, delayed or lost per operation. Each test calls manage first, which seeds the
 * blocks, fills the calendar store and opens the screen; then it presses buttons by their
 * accessible names. Results are checked on two sides: what the screen shows, and what the
 * marketplace's listing record holds, read through blocksOf. The calendar store is shared module
 * state, so manage sets the listing and the selection anew each time.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { RefreshControl, Text } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { hideToast } from '@/core/toast/showToast';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { myListings } from '@/domain/hosting/my-listings/hostListingDocuments';
import { pressBackButton } from '@/platform/backButton';
import type { CalendarRoutes } from '@/screens/App/host/calendar/CalendarRoutes';
import { calendarStore } from '@/screens/App/host/calendar/calendarStore';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { ManageDates } from './ManageDates';

/**
 * The calendar steps form a stack inside a root screen, with the month as first step, so that
 * going back from ManageDates has somewhere to land.
 */
const Root = createNativeStackNavigator();
const Stack = createNativeStackNavigator<CalendarRoutes>();
const Month = () => <Text>The month</Text>;
const Steps = () => (
  <Stack.Navigator {...stackDefaults}>
    <Stack.Screen name="DailyCalendar" component={Month} />
    <Stack.Screen name="ManageDates" component={ManageDates} />
  </Stack.Navigator>
);
/**
 * Passed as a route parameter; its calls show when the month would be renewed.
 */
const onNavigateBack = jest.fn();

/**
 * Neighbouring days that differ in the demo data: the blocks are seeded on Saturday, while Sunday
 * has a reservation.
 */
const [SATURDAY, SUNDAY] = ['2031-07-12', '2031-07-13'] as const;

/** The demo host has chosen these days of their pool, on which two stretches of hours are blocked. */
async function manage(days: string[]) {
  // The clock is set ten days before the Saturday, so the managed days lie ahead.
  const app = await renderWithApp(
    <Root.Navigator {...stackDefaults}>
      <Root.Screen name="CalendarScreen" component={Steps} />
    </Root.Navigator>,
    { as: 'host', now: new Date('2031-07-02T17:00Z') },
  );
  // This is the marketplace's own record, so changing it changes what later schedule requests are
  // answered with.
  const listing = listingById(app.marketplace.world, 1);
  // Hours are decimal: 9 to 10.5 is shown as 9:00 AM - 10:30 AM, and 14 to 16 as 2:00 PM - 4:00
  // PM.
  const blocks = [
    { id: 901, day: SATURDAY, from: 9, to: 10.5 },
    { id: 902, day: SATURDAY, from: 14, to: 16 },
  ];
  listing.availability = { ...listing.availability, blocks };
  // The store needs the listing in the shape that the host's own query returns, not the
  // marketplace record.
  const { data } = await app.client.query({ query: myListings });
  const own = data?.myPoolsQuery.find(({ id }) => id === '1');
  if (!own) throw new Error('The demo host has no pool.');

  // The store is filled before navigating, because the screen reads its listing and days from
  // there as it mounts.
  await settleAfter(() => {
    calendarStore.setState({
      listing: own,
      selectedDays: days,
      selectedDates: days.map((day) => new Date(day)),
    });
    app.navigation.dispatch(CommonActions.navigate('ManageDates', { onNavigateBack }));
  });
  // The record is handed back with the app, so a test can change the server side midway and read
  // it after a save.
  return { ...app, listing };
}

/**
 * A missing name, or one that matches two buttons, throws here, so each press also asserts that
 * exactly one such button exists.
 */
const press = (name: string | RegExp) =>
  settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  // Microtasks and ticks stay real, so work queued on them goes on without the fake clock being
  // moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  onNavigateBack.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
});

/**
 * Gives each block as text such as "2031-07-12 9-10.5", so that day and hours are compared
 * together and ids are ignored.
 */
const blocksOf = ({ listing }: Awaited<ReturnType<typeof manage>>) =>
  listing.availability.blocks.map(({ day, from, to }) => `${day} ${from}-${to}`);

// The first half blocks both days and sees the sheet close; the second changes the status again
// and leaves while that save is still pending.
test('blocks the selected days whole, says so, and renews the month after the last save of a host who has left', async () => {
  const app = await manage([SATURDAY, SUNDAY]);
  await press(/^Manage Availability/);
  await press('Block Entire dates');
  // A whole day is stored as the hours 0 to 24. Other blocks are allowed beside it, since the
  // seeded hours may remain.
  expect(blocksOf(app)).toEqual(expect.arrayContaining([`${SATURDAY} 0-24`, `${SUNDAY} 0-24`]));
  expect(screen.getByText('These dates are currently not available.')).toBeOnTheScreen();
  expect(screen.queryByText('Change your availability?')).toBeNull();

  await press(/^Manage Availability/);
  const whole = screen.getByRole('button', { name: 'Block Entire dates' });
  expect(within(whole).getByText('Current')).toBeOnTheScreen();
  // The answer is held back until the faults are cleared, which keeps the save pending while the
  // host goes back.
  app.marketplace.faults.stall({ operation: 'saveListingAvailabilityOverride' });
  await press('Turn off Instant Book');
  await settleAfter(() => app.navigation.goBack());
  expect(screen.getByText('The month')).toBeOnTheScreen();
  // Renewing the month now would read it before the save has settled, so the callback has to wait.
  expect(onNavigateBack).not.toHaveBeenCalled();
  await settleAfter(() => app.marketplace.faults.clear());
  // The whole-day blocks are gone and the two seeded stretches are still there, so reopening the
  // days did not wipe the hours.
  expect(blocksOf(app)).toEqual([`${SATURDAY} 9-10.5`, `${SATURDAY} 14-16`]);
  expect(onNavigateBack).toHaveBeenCalledTimes(1);
});

test('a date that is off season stays closed whatever is chosen, which is said with the way to end it', async () => {
  const { listing } = await manage([SATURDAY]);
  // The mock only records the target, as the navigators set up here have no settings screen to
  // open.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockReturnValue(undefined);
  listing.availability.pause = { from: SATURDAY, to: SUNDAY };
  const off = { day: SATURDAY, status: 'UNAVAILABLE', hasBookings: false } as const;
  // The reason for the closure is looked up in the month's summaries and not in the schedule, so
  // the store has to be given one.
  act(() =>
    calendarStore.getState().setSummaries({ [SATURDAY]: { ...off, unavailabilitySource: 'PAUSED' } }),
  );

  await press(/^Manage Availability/);
  await press('Turn on Instant Book');
  screen.getByText('Your listing is off season then.');
  await press('Change settings');
  expect(navigate.mock.calls).toEqual([
    ['AvailabilitySettings', expect.objectContaining({ listingId: '1', forwardScreen: 'ListingStatus' })],
  ]);
  navigate.mockRestore();
});

// Only the first deletion fails. The same button has to be there for the second attempt, which
// proves that the block was not taken away early.
test('a block leaves the schedule only once the server has deleted it, and takes no other with it', async () => {
  const app = await manage([SATURDAY]);
  const first = 'Remove the block, 9:00 AM - 10:30 AM';
  expect(screen.getAllByRole('button', { name: /9:00 AM - 10:30 AM/ })).toHaveLength(1);
  app.marketplace.faults.fail({ operation: 'deleteUnavailabilityEvent', times: 1 });
  await press(first);
  expect(screen.getByText('Error deleting event')).toBeOnTheScreen();

  await press(first);
  expect(blocksOf(app)).toEqual([`${SATURDAY} 14-16`]);
  expect(screen.queryByText('9:00 AM - 10:30 AM')).toBeNull();
  expect(screen.getByRole('button', { name: 'Remove the block, 2:00 PM - 4:00 PM' })).toBeEnabled();
});

// Each row gives the buttons that lead to the choice, the choice itself, the hours expected on
// Monday, and the day selected while the save is pending, if there is one.
test.each<[way: string[], change: string, hours: string[], next: string | null]>([
  [['Manage Availability'], 'Block Entire dates', ['0-24'], null],
  [['Manage Availability'], 'Block Entire dates', ['0-24'], SUNDAY],
  [['Manage Availability'], 'Turn off Instant Book', [], null],
  [['Manage Availability', 'Block hours'], 'Save unavailability', ['14-16'], null],
])('after %j, "%s" without an answer is told as the schedule has it', async (way, change, hours, next) => {
  // Monday has no seeded blocks, so whatever is found there comes from the save. In the last row
  // no hours are picked, and 14-16 is what the sheet sends by itself.
  const MONDAY = '2031-07-14';
  const app = await manage([SATURDAY, MONDAY]);
  const { faults } = app.marketplace;
  for (const step of way) await press(new RegExp(`^${step}`));
  // The first attempt is cut off and must be told as an error; the same press is then repeated
  // with only its answer lost.
  faults.cut({ operation: 'saveListingAvailabilityOverride', times: 1 });
  await press(change);
  expect(screen.getByText('Error saving time blocks')).toBeOnTheScreen();
  await settleAfter(hideToast);

  faults.lose({ operation: 'saveListingAvailabilityOverride', times: 1, hangUp: true });
  // The delay leaves time to change the selection first, so the outcome has to be judged by the
  // days that were sent, not by those now selected.
  if (next) faults.delay({ operation: 'saveListingAvailabilityOverride' });
  await press(change);
  if (next) await settleAfter(() => calendarStore.setState({ selectedDays: [next] }));
  await settleAfter(() => faults.clear());
  // The schedule shows that the change was made, so no alert may claim otherwise.
  expect(screen.queryByRole('alert')).toBeNull();
  const blocks = blocksOf(app).filter((block) => block.startsWith(MONDAY));
  expect(blocks).toEqual(hours.map((span) => `${MONDAY} ${span}`));
});

test('a block that was deleted without an answer is gone, and nothing is called a failure', async () => {
  const { marketplace } = await manage([SATURDAY]);
  // The deletion takes effect and only its answer is lost, so the screen has to find out from the
  // schedule that the block is gone.
  marketplace.faults.lose({ operation: 'deleteUnavailabilityEvent', times: 1 });
  await press('Remove the block, 9:00 AM - 10:30 AM');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.queryByText('9:00 AM - 10:30 AM')).toBeNull();
  expect(screen.getByText('2:00 PM - 4:00 PM')).toBeOnTheScreen();
});

test('where nobody can tell whether a change was made, neither does the app', async () => {
  const { marketplace } = await manage([SATURDAY]);
  await press(/^Manage Availability/);
  // Without an operation the fault covers the schedule request too, so looking again gives no
  // answer either and the outcome stays unknown.
  marketplace.faults.lose();
  await press('Block Entire dates');
  expect(screen.getByRole('alert')).toHaveTextContent(UNCERTAIN);
});

// The save covers two days, but Saturday is taken out before it is answered. Sunday must still
// show as unavailable, without a Saturday section coming back.
test('what a save says of days that are no longer selected is not shown', async () => {
  const { marketplace } = await manage([SATURDAY, SUNDAY]);
  await press(/^Manage Availability/);
  marketplace.faults.stall({ operation: 'saveListingAvailabilityOverride' });
  await press('Block Entire dates');
  // The back button closes the sheet and leaves the screen open, so that the pill in the header
  // can be pressed.
  await settleAfter(pressBackButton);
  await press('Remove Sat, Jul 12');
  await settleAfter(() => marketplace.faults.clear());

  expect(screen.getByText('Sun, July 13')).toBeOnTheScreen();
  expect(screen.getByText('These dates are currently not available.')).toBeOnTheScreen();
  expect(screen.queryByText('Saturday, July 12')).toBeNull();
});

// The refusal arrives after the screen has gone, so it can't be shown in the sheet and must still
// reach the host.
test('a host who has left hears that their hours were not blocked', async () => {
  const { marketplace, navigation } = await manage([SUNDAY]);
  await press(/^Manage Availability/);
  await press('Block hours');
  marketplace.faults.stall({ operation: 'saveListingAvailabilityOverride' });
  await press('Save unavailability');
  await settleAfter(() => navigation.goBack());
  await settleAfter(() => marketplace.faults.clear());
  expect(screen.getByText('There are reservations in these hours.')).toBeOnTheScreen();
});

test('a schedule that did not load says nothing of the days, and can be asked for again', async () => {
  const { marketplace } = await manage([SATURDAY]);
  marketplace.faults.fail({ operation: 'detailedScheduleForListing', times: 1 });
  // Selecting another day asks for its schedule, and that one request fails. Neither an empty
  // schedule nor the options may be shown for it.
  await settleAfter(() => calendarStore.setState({ selectedDays: [SUNDAY] }));
  expect(screen.queryByText(/^There's nothing/)).toBeNull();
  expect(screen.queryByText('Manage Availability')).toBeNull();

  await press('Try again');
  expect(screen.getByText('You have 1 reservation')).toBeOnTheScreen();
  // The card names the guest and counts the rest, so this reservation is for two.
  expect(screen.getByText(/^\w+ and 1 other$/)).toBeOnTheScreen();
});

/**
 * Names the operation in the faults, and also the field of the made-up answer further down.
 */
const SCHEDULE = 'detailedScheduleForListing';

// Two overlaps are tried: a refresh pending under an open sheet, and a refresh begun before a save
// but answered after it.
test('the schedule is renewed under an open sheet, whose choices stay, and an answer from before a save undoes none', async () => {
  const { marketplace, listing } = await manage([SATURDAY]);
  await press(/^Manage Availability/);
  // The afternoon block disappears on the server only; the screen keeps showing it until the held
  // answer comes in.
  listing.availability.blocks = listing.availability.blocks.slice(0, 1);
  marketplace.faults.stall({ operation: SCHEDULE });
  await comeToFront();
  await settleSheets();
  expect(screen.getByRole('button', { name: 'Block Entire dates' })).toBeEnabled();
  screen.getByText('2:00 PM - 4:00 PM');
  await settleAfter(() => marketplace.faults.clear());
  expect(screen.queryByText('2:00 PM - 4:00 PM')).toBeNull();

  // This refresh starts before the save, so its answer predates the whole-day block and must not
  // replace what the save returned.
  marketplace.faults.delay({ operation: SCHEDULE });
  await comeToFront();
  await settleSheets();
  await press('Block Entire dates');
  await settleAfter(() => marketplace.faults.clear());
  screen.getByText('These dates are currently not available.');
});

// The first row is a refusal with a message, the second a successful response whose content is an
// error type; both must leave the loaded schedule in place.
test.each([
  ['is refused', { message: 'The schedule is out swimming.' }],
  ['is something else', { status: 200, body: { data: { [SCHEDULE]: { __typename: 'Error' } } } }],
])('a schedule stays if the next answer %s, which only a pull tells', async (_, failure) => {
  const { marketplace } = await manage([SATURDAY]);
  marketplace.faults.fail({ operation: SCHEDULE, ...failure });
  await comeToFront();
  await settleSheets();
  expect(screen.queryByRole('alert')).toBeNull();
  // Calls the handler directly, in place of a pull gesture. The fault has no limit on its uses, so
  // this request fails like the one before it.
  await settleAfter(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(screen.getByRole('alert')).toHaveTextContent(/^We couldn't refresh these dates/);
  expect(screen.getByText('2:00 PM - 4:00 PM')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^Manage Availability/ })).toBeEnabled();
});
