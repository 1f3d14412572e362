/*
 * Renders the date and time step against a sandbox marketplace and checks what a guest sees and
 * where the buttons lead. `show` opens it as the edit of one visit unless a test changes that.
 * Tests then press, alter the marketplace or the store, or bring the app to the front again. The
 * clock is faked and begins three days before the visit, so the fixed dates lie ahead.
 */
import { CommonActions } from '@react-navigation/native';
import { comeToFront } from '@testing/comeToFront';
import { renderBookingStep } from '@testing/renderBookingStep';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useUserStore } from '@/core/stores/userStore';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { GuestPass } from '@/domain/passes/passFragments';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { sunsetSessions } from '../../../../../sandbox/partners/sunsetSessions';
import { SelectDateTimeScreen } from './SelectDateTimeScreen';

const { listings } = createMarketplace().world;
const roof = listings.find(({ type }) => type === 'roofDeck');
/** Open all day, every day. */
const listing = listings.find(
  ({ type, address, availability: { days, opens, closes, minHours, blocks, pause } }) =>
    type === 'pool' &&
    address.country === 'US' &&
    days.length === 7 &&
    opens <= 9 &&
    closes >= 16 &&
    minHours === 1 &&
    !pause &&
    blocks.length === 0,
);
/**
 * The visit that `show` starts from, two hours long. Changes are laid over it, and an explicit
 * `undefined` takes a value away.
 */
const params = {
  selectedDate: '2031-07-07',
  startTime: 10,
  endTime: 12,
  // Left over from a search, before the times were chosen.
  flexibleDuration: 4,
  fromScreen: 'ContactHost',
  isEdit: true,
};

const show = (failing?: string, guestPass?: GuestPass, changes = {}) =>
  renderBookingStep(SelectDateTimeScreen, {
    listingId: listing?.id,
    params: { ...params, guestPass, ...changes },
    failing,
    // A function, so that each call reads the faked clock, also after `setSystemTime` has moved
    // it.
    now: () => new Date(),
  });
/**
 * Looks the button up anew on each call, so a check sees its present state. It is called 'Save'
 * only in an edit.
 */
const save = () => screen.getByRole('button', { name: 'Save' });

// Microtasks and `nextTick` stay real, so that promises can settle without the timers being moved
// on.
beforeEach(() =>
  jest.useFakeTimers({ now: new Date('2031-07-04T18:00Z'), doNotFake: ['queueMicrotask', 'nextTick'] }),
);
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['regular', false],
  ['length-first', true],
])(
  'the %s picker opens at the times that are to be changed, and gives them up once somebody else has them',
  async (_, booking_timeslots) => {
    // Has to come before rendering, since the screen reads the experiment once, when it mounts.
    useUserStore.getState().setUserExperiments({ booking_timeslots });
    const { marketplace, next } = await show();
    await screen.findByText('See details');
    fireEvent.press(save());
    expect(next()).toMatchObject({ name: 'ContactHost', params: { startTime: 10, endTime: 12 } });

    const booked = marketplace.world.listings.find(({ id }) => id === listing?.id);
    // 11 to 13 covers only the second hour of the chosen 10 to 12, which is enough to lose both.
    // Coming to the front makes the screen notice.
    booked?.availability.blocks.push({ id: 1, day: params.selectedDate, from: 11, to: 13 });
    await comeToFront();
    await waitFor(() => expect(save()).toBeDisabled());
  },
);

test('times that have begun meanwhile lead nowhere, and are to be chosen anew', async () => {
  const { next } = await show(undefined, undefined, { isEdit: false });
  await screen.findByText('See details');
  const goOn = screen.getByRole('button', { name: 'Continue' });
  await waitFor(() => expect(goOn).toBeEnabled());
  // By then the visit, which starts at 10, has begun throughout the United States: even in Hawaii,
  // ten hours behind UTC, it is 13:00.
  jest.setSystemTime(new Date('2031-07-07T23:00Z'));
  fireEvent.press(goOn);
  expect(await screen.findByText(/^This time has already begun/)).toBeOnTheScreen();
  expect(next()).toBeUndefined();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
});

test('hours on another day stay chosen when somebody takes the day that was asked for', async () => {
  const { marketplace, next, sent } = await show();
  await screen.findByText('See details');
  const chosen = { selectedDate: '2031-07-09', startTime: 13, endTime: 15 };
  // Writes to the store in place of a tap in the picker, and `act` lets the screen take it in
  // before the test goes on.
  await act(async () => useSelectDateTimeStore.setState(chosen));
  const { availability } = marketplace.world.listings.find(({ id }) => id === listing?.id) ?? {};
  // Takes the whole of the day asked for and of the three days before it, while the chosen day
  // stays free.
  for (const day of ['04', '05', '06', '07'])
    availability?.blocks.push({ id: Number(day), day: `2031-07-${day}`, from: 0, to: 24 });
  // Counted before the app comes to the front, so that one more request proves that the days were
  // asked for again.
  const asked = sent('dailyListingAvailabilitySummary').length;
  await comeToFront();
  await waitFor(() => expect(sent('dailyListingAvailabilitySummary')).toHaveLength(asked + 1));
  // Gives the new answer time to arrive and to disturb the choice, if it were going to, before the
  // press.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(save());
  expect(next()).toMatchObject({ params: chosen });
});

test('a price that did not load is not "$0", and can be asked for again', async () => {
  await show('pricingSummary');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('See details');
  // `queryByText` gives null where nothing matches, while `getByText` would throw.
  expect(screen.queryByText('$0')).toBeNull();
});

// Both rows have a limit of 2. With one booking to come the card shows: 4 hours left less the 2 of
// this visit make 2. With two to come the warning takes its place.
test.each([
  [1, 'You have 2 hours left'],
  [2, 'Max number of 2 upcoming bookings reached'],
])('a pass for two bookings at once, with %i to come: "%s"', async (upcomingBookings, text) => {
  const terms = { maxActiveBookings: 2 };
  const guestPass = {
    hoursLeft: 4,
    end: '2031-07-20T18:00Z',
    bookingStats: { upcomingBookings },
    pass: terms,
  };
  await show(undefined, guestPass as GuestPass);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// A pass for 120 minutes gives 2 hours. One for 240 would pay for 4, yet the usual 3 stay, as they
// do with a pass that is set aside. A length from the search, 4, goes before the 2 of the pass.
test.each([
  ['what the pass pays for', 2, 120, {}],
  ['the usual length, of which the pass pays for more', 3, 240, {}],
  ['the usual length with a pass that is kept for later', 3, 120, { withoutPass: true }],
  ['what was searched for', 4, 120, { flexibleDuration: 4 }],
])('without times, the length-first picker begins with %s', async (_, hours, maxDurationMinutes, changes) => {
  useUserStore.getState().setUserExperiments({ booking_timeslots: true });
  const guestPass = {
    hoursLeft: 8,
    end: '2031-07-20T18:00Z',
    bookingStats: {},
    pass: { maxDurationMinutes },
  };
  // Also removes the baseline's length of 4, which would otherwise win in each row. `changes` is
  // spread after it, so the last row can put it back.
  const untimed = { startTime: undefined, endTime: undefined, flexibleDuration: undefined };
  const { navigation } = await show(undefined, guestPass as GuestPass, { ...untimed, ...changes });
  expect(await screen.findByText(`${hours} hour swim`)).toBeOnTheScreen();
  // A later step takes the pass off.
  await act(async () => navigation.dispatch(CommonActions.setParams({ withoutPass: true })));
  // In the first row this still has to say 2, although opening the screen without the pass would
  // give 3: the length is settled once, on mounting.
  expect(screen.getByText(`${hours} hour swim`)).toBeOnTheScreen();
});

test("a partner's programme that costs something and asks nothing leads to the checkout, which says its price", async () => {
  const visit = { selectedDate: '2031-07-05', startTime: 15, endTime: 17, adults: 5 };
  // The empty survey makes `onSave` join the programme directly, where questions would have led to
  // the survey screen.
  const { marketplace, next } = await renderBookingStep(SelectDateTimeScreen, {
    listingId: roof?.id,
    params: { ...visit, isPartnershipListing: true, lfl: 'low' },
    answers: { getActivePartnerships: [{ ...sunsetSessions(''), survey: [] }] },
    now: () => new Date(),
  });
  const proceed = await screen.findByRole('button', { name: 'Continue', disabled: false });
  fireEvent.press(proceed);
  expect(next()).toMatchObject({
    name: 'BookingDetailsScreen',
    params: { ...visit, lfl: 'low', isPaidPartnership: true, submitCaption: 'Request a spot' },
  });
  // Joining a programme that has a price must not book anything by itself; the guest still has the
  // checkout ahead.
  expect(marketplace.requests.filter(({ operationName }) => operationName === 'bookPool')).toEqual([]);
});
