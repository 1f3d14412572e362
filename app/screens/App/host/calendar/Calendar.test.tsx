/*
 * Runs the host's calendar inside a real navigator against a simulated marketplace, with a fixed
 * clock. A test opens the screen, changes the marketplace's data or plants a failure or a delay,
 * and then presses through months, days, sheets and the back button. It checks what can be seen,
 * what the stores hold and which requests went out. Timers are faked, so actions are wrapped in
 * `settleAfter`, and the clock must be set before anything is rendered. Much of it concerns
 * answers that arrive late, after the host has already moved on.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { RefreshControl, Text } from 'react-native';
import type { CalendarDay } from '@/components';
import { Logger } from '@/core/logging/Logger';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { appStore } from '@/core/stores/appStore';
import { hideToast } from '@/core/toast/showToast';
import { calendarEntry } from '@/domain/hosting/calendarEntry';
import { myListings, myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useHostSelectedListing } from '@/domain/hosting/selected-listing/useHostSelectedListing';
import { pressBackButton } from '@/platform/backButton';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { demoUser, listingById, listingsOfHost } from '../../../../../sandbox/data/lookups';
import { readDay } from '../../../../../sandbox/data/readDay';
import { instantIn } from '../../../../../sandbox/data/time';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { Calendar } from './Calendar';
import type { CalendarVisit } from './CalendarRoutes';
import { calendarStore } from './calendarStore';

/**
 * The name has to begin with "mock": Jest lifts `jest.mock` above the other code and lets its
 * factory use outer variables with that prefix alone.
 */
const mockDrawn = jest.fn<void, [day: string]>();
// Keeps the real day and wraps it in a Profiler, which hands its id to the callback first. The
// mock's calls are therefore a list of the dates that were drawn.
jest.mock('./days/Day', () => {
  const { Profiler } = jest.requireActual('react');
  const { Day } = jest.requireActual('./days/Day');
  return {
    Day: (props: { day: CalendarDay }) => (
      <Profiler id={props.day.dateString} onRender={mockDrawn}>
        <Day {...props} />
      </Profiler>
    ),
  };
});

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Takes the place of the screens that the calendar leads to, and shows just the name of its route.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

// Still June in Los Angeles, where the listings are.
const now = new Date('2031-07-01T04:00Z');

/**
 * Starts on another screen and then navigates to the calendar, so there is something to go back to
 * and the marketplace can still be changed before the calendar asks. The clock says 04:00 UTC on
 * July 1, which is 21:00 on June 30 in Los Angeles: today is the last day of June.
 */
async function open(visit: CalendarVisit = { isTab: true }, options?: SandboxOptions) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="CalendarScreen" component={Calendar} />
      <Stack.Screen name="AvailabilitySettings" component={Elsewhere} />
      <Stack.Screen name="Onboarding_V2_ReadyToContinue" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host', now, ...options },
  );
  // Gives July 9 a 20% discount on the first listing, which a day's label can then be checked for.
  listingById(app.marketplace.world, 1).dayPrices = { '2031-07-09': -20 };
  // A second call sends new params to the calendar, as another link or another press on an entry
  // would.
  const visitAgain = (next: CalendarVisit) =>
    settleAfter(() => app.navigation.navigate('CalendarScreen', next));
  await visitAgain(visit);
  /** The months that were asked for. */
  const asked = () =>
    app.sent('summaryScheduleForListing').map(({ variables }) => {
      // Turns a request into a line such as "1: 2031-07-01 to 2031-07-31", so that listing, range
      // and order can be compared at once.
      const { listingId, from, to } = (variables as { input: Record<string, string> }).input;
      return `${listingId}: ${from} to ${to}`;
    });
  return { ...app, visitAgain, asked };
}

/**
 * Throws if there is no such button or more than one, so a bare call to it in a test is a check.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => settleAfter(() => fireEvent.press(button(name)));
const selected = () => calendarStore.getState().selectedDays;

/** The demo guest has booked the host's pool. */
function book({ world }: Marketplace, day: string) {
  // Rewrites the first booking of the marketplace instead of adding one. The visit lasts from 10
  // to 12 o'clock in the listing's own time zone, so it falls on the given day there, whatever
  // zone the tests run in.
  const { timeZone } = listingById(world, 1);
  const guest = demoUser(world, 'guest');
  const [start, end] = [10, 12].map((hour) => instantIn(timeZone, readDay(day), hour));
  const [booking] = world.bookings;
  Object.assign(booking ?? {}, {
    listingId: 1,
    guestId: guest.id,
    status: BookingStatus.Confirmed,
    start,
    end,
  });
  return guest;
}

beforeEach(() => {
  // Microtasks and `nextTick` stay real, so promises can go on while the timers stand still. Dates
  // start at `now`.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'], now });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test("opens on the listing's own day, and another listing brings its own days to the same month", async () => {
  const track = watchEvents();
  const { asked, sent } = await open();
  screen.getByText('June 2031');
  // Today is June 30, so the month before has nothing to offer and June 29 is already over.
  expect(button('Previous month')).toBeDisabled();
  expect(button(/^Sunday, June 29/)).toBeDisabled();
  await press('Next month');
  await press(/^Wednesday, July 9/);
  expect(selected()).toEqual(['2031-07-09']);

  await press(/select another listing$/);
  await press(/^Jasmine Terrace/);
  screen.getByText('July 2031');
  // The selected day belonged to the former listing and must not be carried over, whereas the
  // month, July, is kept.
  expect(selected()).toEqual([]);
  expect(screen.queryByRole('button', { name: /20% discount/ })).toBeNull();
  await press(/select another listing$/);
  await press(/^Olive Grove/);
  expect(button(/^Wednesday, July 9.*20% discount$/)).toBeEnabled();

  // June is asked for from today on, which leaves a single day. July is asked for again on the
  // return to listing 1, so prices and bookings are fresh.
  expect(asked()).toEqual([
    '1: 2031-06-30 to 2031-06-30',
    '1: 2031-07-01 to 2031-07-31',
    '2: 2031-07-01 to 2031-07-31',
    '1: 2031-07-01 to 2031-07-31',
  ]);
  // The two picks are sent to the server; opening the calendar on listing 1 is not a pick.
  expect(sent('selectListing').map(({ variables }) => variables)).toEqual([
    { listingId: 2 },
    { listingId: 1 },
  ]);
  // Three events against two picks, because the opening is counted as well.
  expect(track.mock.calls.filter(([name]) => name === 'hostPressedCalendar')).toEqual(
    ['1', '2', '1'].map((listingId) => ['hostPressedCalendar', { listingId }]),
  );
});

test('a press on a day redraws that day alone', async () => {
  await open();
  await press('Next month');
  // Forgets the draws that opening and turning the month have caused.
  mockDrawn.mockClear();
  await press(/^Wednesday, July 9/);
  // Compared as a set, since the pressed day may be drawn more than once.
  expect(new Set(mockDrawn.mock.calls.map(([day]) => day))).toEqual(new Set(['2031-07-09']));
});

test('no day can be chosen while a month is unknown, and one that failed can be asked for again', async () => {
  const { marketplace } = await open();
  // Without `times` the fault lasts until it is cleared, so the month can't load by itself in
  // between.
  marketplace.faults.fail({ operation: 'summaryScheduleForListing' });
  await press('Next month');
  screen.getByText('This month did not load.');
  // A month that is unknown has no buttons for its days at all, not even disabled ones.
  expect(screen.queryByRole('button', { name: /^Wednesday, July 9/ })).toBeNull();

  marketplace.faults.clear();
  await press('Try again');
  expect(button(/^Wednesday, July 9/)).toBeEnabled();
});

test('a weekday that has been closed since still shows who has booked it', async () => {
  const { marketplace, navigation } = await open();
  const guest = book(marketplace, '2031-07-09');
  const { availability } = listingById(marketplace.world, 1);
  // Weekdays count from Sunday as 0, so 3 is Wednesday, the weekday of both July 9 and July 16.
  availability.days = availability.days.filter((day) => day !== 3);

  await press('Next month');
  await press(/^Wednesday, July 9, 2031, not one of your open days, has reservations$/);
  await press('Manage');
  screen.getByText(new RegExp(`^${guest.firstName}`));
  await settleAfter(pressBackButton);
  // A closed day without a booking can't be managed; the press leads to the settings where
  // weekdays are opened.
  await press(/^Wednesday, July 16, 2031, not one of your open days$/);
  expect(navigation.getCurrentRoute()?.name).toBe('AvailabilitySettings');
});

// One failure is an error with a message, the other a response with status 200 whose data is of
// the type `Error`. Both must leave the known month in place.
test.each([
  ['is refused', { message: 'The calendar is out swimming.' }],
  [
    'is something else',
    { status: 200, body: { data: { summaryScheduleForListing: { __typename: 'Error' } } } },
  ],
])('a month shows what was booked meanwhile, and stays if the next answer %s', async (_, failure) => {
  const { marketplace, navigation } = await open();
  await press('Next month');
  const booked = 'Wednesday, July 16, 2031, has reservations';
  expect(screen.queryByRole('button', { name: booked })).toBeNull();
  await settleAfter(() => navigation.navigate('AvailabilitySettings', { listingId: '1' }));
  // Booked while another screen covers the calendar, so it can only appear if the return asks the
  // server again.
  book(marketplace, '2031-07-16');
  await settleAfter(() => navigation.goBack());
  expect(button(booked)).toBeEnabled();

  marketplace.faults.fail({ operation: 'summaryScheduleForListing', ...failure });
  // Another day there, so the app asks for another part of the month.
  jest.setSystemTime(new Date('2031-07-03T04:00Z'));
  // The clock now says 21:00 on July 2 in Los Angeles. July 1 has to become a past day even though
  // the new request fails.
  await comeToFront();
  await settleSheets();
  expect(button(/^Tuesday, July 1,/)).toBeDisabled();
  expect(button(booked)).toBeEnabled();
  // The host did not ask for this refresh, so its failure is silent; the pull in the next step is
  // their own, and its failure is told.
  expect(screen.queryByRole('alert')).toBeNull();
  await settleAfter(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(screen.getByRole('alert')).toHaveTextContent(/^We couldn't refresh your calendar/);
  expect(button(booked)).toBeEnabled();

  // Clears the toast first, so that the alert found next can only be that of August, which has
  // never loaded.
  hideToast();
  await press('Next month');
  expect(screen.getByRole('alert')).toHaveTextContent('This month did not load.');
  // Back in July the days are still there, and so is the word that they couldn't be refreshed.
  await press('Previous month');
  expect(screen.getByRole('alert')).toHaveTextContent(/^We couldn't refresh your calendar/);
});

test('the back button leaves the selected days first, and the month stays while it is loaded anew', async () => {
  const { asked, marketplace, navigation } = await open();
  await press(/^Monday, June 30/);
  await press('Manage');
  screen.getByText('Manage availability');

  // Holds the answer back, so the checks below see the month while its reload is still open.
  marketplace.faults.stall({ operation: 'summaryScheduleForListing' });
  await settleAfter(pressBackButton);
  expect(screen.queryByText('Manage availability')).toBeNull();
  expect(asked()).toHaveLength(3);
  expect(button(/^Monday, June 30/)).toBeEnabled();
  // The first press closed the sheet and kept the day selected. The next one is not taken by the
  // calendar, and the route is still the same.
  expect(selected()).toEqual(['2031-06-30']);
  expect(pressBackButton()).toBe(false);
  expect(navigation.getCurrentRoute()?.name).toBe('CalendarScreen');
});

const SAVE = 'saveListingAvailabilityOverride';

// A row holds the presses that follow Manage, the number of back presses that lead to the month
// again, and the operation that is delayed and refused.
test.each([
  ['opened', [/^Manage Availability/, 'Turn on Instant Book'], 2, SAVE],
  ['given a price', [/^Price/, 'Apply Discount'], 3, SAVE],
  ['freed of a block', [/^Remove the block/], 1, 'deleteUnavailabilityEvent'],
] as const)(
  'back in the month, a day that is being %s is selected only if that fails',
  async (_, way, steps, operation) => {
    const { marketplace } = await open();
    const { faults, world } = marketplace;
    // Gives July 16 a block from 9 to 10, without which the third case would have nothing to
    // remove.
    listingById(world, 1).availability.blocks = [{ id: 901, day: '2031-07-16', from: 9, to: 10 }];
    async function change() {
      await press('Manage');
      for (const step of way) await press(step);
      for (let step = 0; step < steps; step++) await settleAfter(pressBackButton);
    }
    await press('Next month');
    await press(/^Wednesday, July 16/);
    // Together these make the first attempt a refusal that arrives after 60 seconds, and leave the
    // second attempt free to succeed.
    faults.stall({ operation, times: 1, ms: 60_000 });
    faults.fail({ operation, times: 1 });
    await change();
    // While the answer is out, the change is taken as done: nothing is selected and nothing is
    // reported.
    expect(selected()).toEqual([]);
    expect(screen.queryByRole('alert')).toBeNull();
    await settleAfter(() => jest.advanceTimersByTime(60_000));
    screen.getByRole('alert');
    // The refusal gives the day back to the host, who can try again at once. The second round
    // relies on this, as it starts with Manage.
    expect(selected()).toEqual(['2031-07-16']);

    faults.stall({ operation });
    await change();
    // Another day is chosen before the second answer arrives. As that one is a success, it must
    // not touch the new selection.
    await press(/^Monday, July 21/);
    await settleAfter(() => faults.clear());
    expect(selected()).toEqual(['2031-07-21']);
  },
);

test('a link brings the month of its listing back, each time that it is opened', async () => {
  const { visitAgain } = await open({ isTab: true, poolId: '3', linkHandlingID: 1 });
  button(/^Cedar Tub/);
  await press(/select another listing$/);
  await press(/^Jasmine Terrace/);
  await press(/^Monday, June 30/);
  await press('Manage');

  // The same `linkHandlingID` means the same opening of the link, so the listing and the open
  // sheet stay. The number 2 in the next step is a new opening and closes the sheet.
  await visitAgain({ isTab: true, poolId: '3', linkHandlingID: 1 });
  screen.getByText('Manage availability');
  await visitAgain({ isTab: true, poolId: '3', linkHandlingID: 2 });
  expect(screen.queryByText('Manage availability')).toBeNull();
  button(/^Cedar Tub/);
  // The summaries reach back to today, so the month in view is June again, loaded for the link's
  // listing.
  expect(calendarStore.getState().summaries).toHaveProperty('2031-06-30');
  expect(pressBackButton()).toBe(false);
});

test("each press on a listing's calendar brings it back, and a late answer to an earlier choice changes nothing", async () => {
  const { visitAgain, marketplace } = await open();
  const pressCalendar = () =>
    visitAgain({ ...(calendarEntry('3', {}, true).navigationParams as CalendarVisit), isTab: true });
  await pressCalendar();
  // Keeps the pick of listing 2 unanswered, so that its answer comes after the host has gone back
  // to listing 3.
  marketplace.faults.stall({ operation: 'selectListing' });
  await press(/select another listing$/);
  await press(/^Jasmine Terrace/);
  await press(/^Monday, June 30/);

  await pressCalendar();
  button(/^Cedar Tub/);
  // Lets the late answer through. Neither the card nor the store may turn to listing 2.
  await settleAfter(() => marketplace.faults.clear());
  button(/^Cedar Tub/);
  expect(listingStore.getState().selectedListingId).toBe('3');
});

/**
 * Picks listing 2 from outside the calendar, so that the pick can be under way before the calendar
 * has ever been mounted.
 */
function PickCourt() {
  const { persistSelectedListing } = useHostSelectedListing({ skip: true });
  return (
    <Text role="button" onPress={() => void persistSelectedListing('2')}>
      Pick
    </Text>
  );
}

test('the tab opens on a stand-in while a pick is on its way, and then turns to what was picked', async () => {
  const { client, marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Dips" component={PickCourt} />
      <Stack.Screen name="HostView">{() => <Calendar route={{ params: { isTab: true } }} />}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'host', now },
  );
  // Puts the host's listings into the client's cache before the pick is made.
  await client.query({ query: myPools });
  marketplace.faults.stall({ operation: 'selectListing' });
  await press('Pick');
  await settleAfter(() => navigation.navigate('HostView'));
  // The pick isn't answered yet, so the tab shows the first listing; once the answer is let
  // through, it has to change without a press.
  button(/^Olive Grove/);
  await settleAfter(() => marketplace.faults.clear());
  button(/^Jasmine Terrace/);
});

test("a listing that isn't the host's is reported once, and they see their own", async () => {
  const report = jest.spyOn(Logger, 'ddReport');
  const { marketplace } = await open({ poolId: '38' });
  const own = listingsOfHost(marketplace.world, demoUser(marketplace.world, 'host').id).map(({ id }) => id);
  screen.getByText('Olive Grove Saltwater Pool');
  // Turning the month draws and loads once more, which must not lead to a second report.
  await press('Next month');
  // The ids are put into the message as an array, which a template string joins with commas.
  expect(report.mock.calls).toEqual([
    [{ name: 'DailyCalendar - PoolId not found', message: `Pool id 38 not found in listings ${own}` }],
  ]);
});

test('an unfinished listing is gone on with once the sheet has closed, unless the host has opened it again', async () => {
  const { marketplace, navigation, client } = await open();
  appStore.setState({ onboardingV2: true });
  listingById(marketplace.world, 2).onboardingPercent = 60;
  // The listing was changed behind the app's back, so the query has to run again before the app
  // can know it as unfinished.
  await settleAfter(() => client.refetchQueries({ include: ['myCalendarListings'] }));
  await press(/select another listing$/);
  // Both presses happen before anything settles: the listing is picked, and the card that opens
  // the sheet is pressed while the sheet is still on its way out. The card is looked up first,
  // when it can surely be found.
  await settleAfter(() => {
    const card = button(/select another listing$/);
    fireEvent.press(button(/^Jasmine Terrace/));
    fireEvent.press(card);
  });
  // That Close can be pressed shows that the sheet is open again, and closing it must not bring
  // the dropped onboarding back.
  await press('Close');
  expect(navigation.getCurrentRoute()?.name).toBe('CalendarScreen');

  await press(/select another listing$/);
  await press(/^Jasmine Terrace/);
  expect(navigation.getCurrentRoute()?.name).toBe('Onboarding_V2_ReadyToContinue');
});

test('so it is in the first generation, and the calendar stays with the listing that has bookings', async () => {
  // Replaced by a function that does nothing, so the test can count the call while the calendar
  // stays mounted to be looked at.
  const resume = jest.spyOn(RootNavigation, 'reset').mockImplementation(() => {});
  const { marketplace, client } = await open();
  appStore.setState({ onboardingV2: false });
  Object.assign(listingById(marketplace.world, 2), {
    status: ListingStatus.Waitlisted,
    onboardingPercent: 60,
  });
  await settleAfter(() => client.refetchQueries({ include: ['myCalendarListings'] }));
  await press(/select another listing$/);
  await press(/^Jasmine Terrace/);
  expect(resume).toHaveBeenCalledTimes(1);
  button(/^Olive Grove/);
});

// The same component is mounted under two route names, and `followed` is the listing that it shows
// after the host has looked at another one with no days selected.
test.each([
  ['CalendarScreen', /^Olive Grove/],
  ['HostView', /^Jasmine Terrace/],
] as const)(
  'days that are chosen in %s keep their listing while the host looks at another one, and without days it shows %s',
  async (name, followed) => {
    const { marketplace, navigation, client } = await renderWithApp(
      <Stack.Navigator {...stackDefaults}>
        <Stack.Screen name={name} component={Calendar as ComponentType} initialParams={{ isTab: true }} />
        <Stack.Screen name="ConversationScreen" component={Elsewhere} />
      </Stack.Navigator>,
      { as: 'host', now },
    );
    await settleAfter(() => {});
    const { data } = await client.query({ query: myListings });
    // Sets the store directly, as another screen would, without a press in the calendar or its
    // sheet.
    const select = (id: string) => {
      const listing = data?.myPoolsQuery.find((each) => each.id === id);
      if (listing) listingStore.getState().setSelectedListing(listing);
    };
    // The other listing is selected while the calendar is covered, so the calendar meets the
    // change on its return.
    async function lookElsewhere() {
      await settleAfter(() => navigation.navigate('ConversationScreen', {} as never));
      await settleAfter(() => select('2'));
      await settleAfter(() => navigation.goBack());
    }
    await press('Next month');
    await press(/^Wednesday, July 9/);
    await press('Manage');
    await lookElsewhere();
    await press(/^Manage Availability/);
    await press('Block Entire dates');
    // Counts the blocks of listings 1 and 2. The store already names listing 2, but the days were
    // chosen for listing 1, and the block has to land there.
    const blocked = [1, 2].map((id) => listingById(marketplace.world, id).availability.blocks.length);
    expect(blocked).toEqual([1, 0]);

    await settleAfter(pressBackButton);
    await settleAfter(pressBackButton);
    expect(selected()).toEqual([]);
    // Nothing turns under the next press.
    button(/^Olive Grove/);
    // The same detour as before, now without selected days: under `CalendarScreen` the listing
    // stays, under `HostView` it changes to the one in the store.
    await lookElsewhere();
    button(followed);
  },
);

test('without listings there is nothing to choose', async () => {
  await open({ isTab: true }, { answers: { myPoolsQuery: [] } });
  screen.getByText('No listings available');
  // The days are still drawn, but none can be pressed, as there is no listing that they could
  // belong to.
  for (const day of screen.getAllByRole('button', { name: /, 2031$/ })) expect(day).toBeDisabled();
  expect(screen.queryByRole('button', { name: 'Availability settings' })).toBeNull();
});
