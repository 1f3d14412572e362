/*
 * Tests the guest's list of bookings together with the booking page it leads to, in a real stack
 * navigator against the sandbox marketplace. `open` mounts the navigator on an empty home screen,
 * lets the test prepare the marketplace and only then goes to `Dips`, so bookings and faults are
 * in place before the list first asks. The tests move a fake clock with `pass`, read the rows from
 * the props of `LongList` and count the requests that the marketplace has recorded. Past and
 * coming stays are reckoned from `NOW`, where that clock starts.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LongList } from '@/components';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { initPusher } from '@/core/realtime/initPusher';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { turnDownRequest } from '../../../../sandbox/booking/moveBooking';
import { hasJoined } from '../../../../sandbox/booking-invites/bookingInvites';
import { type Booking, BookingStatus } from '../../../../sandbox/data/Booking';
import { listingById } from '../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../sandbox/marketplace';
import { addMessage } from '../../../../sandbox/messages/addMessage';
import { DipsScreen } from './DipsScreen';
import { ReservationDetails } from './reservation-details/ReservationDetails';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * For routes that a test knows only by their name in the navigation state.
 */
const Empty = () => null;
// A Monday noon in Los Angeles.
const NOW = new Date('2027-06-21T19:00:00Z');

beforeAll(initPusher);
// Microtasks and `nextTick` stay real, so promises can settle while the timers stand still.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

async function open(
  params: RootRoutes['Dips'],
  { prepare, isVisitor }: { prepare?(marketplace: Marketplace): void; isVisitor?: boolean } = {},
) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="GuestView" component={Empty} />
      <Stack.Screen name="PoolDetailsLong" component={Empty} />
      <Stack.Screen name="SelectDateTimeScreen" component={Empty} />
      <Stack.Screen name="Dips" component={DipsScreen} />
      <Stack.Screen name="ReservationDetails" component={ReservationDetails} />
      <Stack.Screen name="LifeguardBookingScreen" component={Empty} />
    </Stack.Navigator>,
    { as: isVisitor ? undefined : 'guest', now: () => new Date() },
  );
  prepare?.(app.marketplace);
  const show = (next: RootRoutes['Dips']) => act(async () => app.navigation.navigate('Dips', next));
  await show(params);
  // Reads the record anew on each call, so its length can be compared before and after a step.
  const sent = () =>
    app.marketplace.requests
      .filter(({ operationName }) => operationName === 'guestBookingsByState')
      .map(({ variables }) => (variables as { input: object }).input);
  return { ...app, show, sent, front: () => app.navigation.getRootState()?.routes.at(-1) };
}

type Navigation = Awaited<ReturnType<typeof open>>['navigation'];

/**
 * The async variant lets promises run between timers, and `act` flushes the renders they cause.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const pressTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

/** The guest's next visit to a pool, with a party that a lifeguard can look after. */
function findVisit({ world }: Marketplace): Booking {
  const visit = world.bookings.find(
    ({ guestId, status, start, listingId }) =>
      guestId === 1 &&
      status === BookingStatus.Confirmed &&
      start.getTime() > NOW.getTime() + 48 * 3_600_000 &&
      listingById(world, listingId).type === 'pool',
  );
  if (!visit) throw new Error('There is no such visit.');
  // Changes the sandbox's own booking, so it has to happen before the app asks about the visit.
  // Six adults lead to the offer of a lifeguard; the case that lowers them to 2 goes past it.
  visit.party = { adults: 6, children: 0, infants: 0, pets: 0 };
  return visit;
}

describe('opened for a booking', () => {
  // Each row holds a title, the route that has to end up in front, and what to change beforehand.
  // A check that fails and one that never answers must both end on the booking's page, so the
  // offer can't hold anybody up.
  test.each<[string, string, (marketplace: Marketplace, visit: Booking) => void]>([
    ['offers a lifeguard who is free', 'LifeguardBookingScreen', () => {}],
    [
      'goes on where none is needed',
      'ReservationDetails',
      (_, visit) => Object.assign(visit.party, { adults: 2 }),
    ],
    [
      'goes on when nobody can tell',
      'ReservationDetails',
      ({ faults }) => faults.fail({ operation: 'checkLifeguardAvailability' }),
    ],
    [
      'goes on when that takes too long',
      'ReservationDetails',
      ({ faults }) => faults.stall({ operation: 'checkLifeguardAvailability' }),
    ],
  ])('it %s, and back leads to the list', async (_what, name, prepare) => {
    // Filled in by `prepare`, as the visit can be looked up only once the marketplace exists.
    let id = 0;
    const { navigation, show, front } = await open(undefined, {
      prepare(marketplace) {
        const visit = findVisit(marketplace);
        id = visit.id;
        prepare(marketplace, visit);
      },
    });
    // The second round sends the same id again, so a screen that remembers having dealt with it
    // and does nothing would fail here.
    for (const _time of ['first', 'second']) {
      await show({ successfulBookingId: String(id), bookingId: null });
      await pass(4500);
      await waitFor(() => expect(front()).toMatchObject({ name, params: { bookingId: id } }));
      expect(screen.queryByRole('progressbar', { name: 'Loading' })).toBeNull();
      await act(async () => navigation.goBack());
      expect(front()?.name).toBe('Dips');
      expect(screen.getByRole('tab', { name: 'Today', selected: true })).toBeTruthy();
    }
  });

  test('it shows what a link names, and offers nothing before', async () => {
    const { marketplace, show, front } = await open(undefined);
    const { id } = findVisit(marketplace);
    // Comes as `bookingId` and not as `successfulBookingId`, so even a visit with a party of six
    // goes to its own page without an offer.
    await show({ bookingId: String(id) });
    await pass(4500);
    expect(front()).toMatchObject({ name: 'ReservationDetails', params: { bookingId: id } });
  });

  // `pop: false` asks for a new `GuestView` on top, where the other case goes back and leaves the
  // booking's page.
  test.each<[string, string, (navigation: Navigation) => void]>([
    ['back', 'Dips', (navigation) => navigation.goBack()],
    ['on', 'GuestView', (navigation) => navigation.navigate('GuestView', undefined, { pop: false })],
  ])('no offer comes to somebody who has gone %s', async (_where, name, leave) => {
    const { navigation, marketplace, show, front } = await open(undefined);
    // Two seconds leave time to walk away before the check answers. The 4500 ms that pass
    // afterwards reach well beyond it, so a late offer would have shown itself by then.
    marketplace.faults.delay({ ms: 2000, operation: 'checkLifeguardAvailability' });
    await show({ successfulBookingId: findVisit(marketplace).id });
    // The booking's own page, with nothing to read on it yet that an offer would cover.
    expect(front()?.name).toBe('ReservationDetails');
    expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeTruthy();
    await act(async () => leave(navigation));
    await pass(4500);
    expect(front()?.name).toBe(name);
  });
});

const HOME = { name: 'GuestView', params: { screen: 'TodayTab' } };

// The columns are a title, the routes between `GuestView` and `Dips`, the expected route and the
// link's id. The second and third rows have the same stack and differ only in that id: without it
// the arrow skips the listing and leads home, with it the arrow goes back one step.
test.each([
  ['home from the tabs', [], HOME, undefined],
  ['home after a booking', ['PoolDetailsLong'], HOME, undefined],
  ['back to a listing under a link', ['PoolDetailsLong'], { name: 'PoolDetailsLong' }, 1],
  ['back to a booking under way', ['SelectDateTimeScreen'], { name: 'SelectDateTimeScreen' }, undefined],
])('the arrow leads %s', async (_, beneath, target, linkHandlingID) => {
  const { navigation, front } = await open(undefined);
  const routes = ['GuestView', ...beneath, 'Dips'].map((name) => ({
    name: name as 'Dips',
    params: name === 'Dips' ? { linkHandlingID } : undefined,
  }));
  // Sets up the whole history at once, with the index on the last route so that `Dips` is in
  // front.
  await act(async () => navigation.reset({ index: routes.length - 1, routes }));
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(front()).toMatchObject(target);
});

/** Leaves the guest so many stays that are over, a day apart. */
function leavePastStays({ world }: Marketplace, count: number) {
  // Picked before the filter below removes it, as it is the pattern for the new stays. The filter
  // also takes out bookings that the guest has merely joined, so the list holds exactly `count`
  // stays, from 100 days ago backwards.
  const over = world.bookings.find(
    ({ guestId, status }) => guestId === 1 && status === BookingStatus.Completed,
  ) as Booking;
  world.bookings = world.bookings.filter((booking) => booking.guestId !== 1 && !hasJoined(world, booking, 1));
  for (let index = 0; index < count; index++) addPastStay(world, over, 100 + index);
  return over;
}

/**
 * The id is made from the age, so two stays of the same age would share one. `createdAt` follows
 * `start`, which gives the same order whichever of them the list is sorted by.
 */
function addPastStay({ bookings }: Marketplace['world'], like: Booking, daysAgo: number) {
  const start = new Date(NOW.getTime() - daysAgo * 24 * 3_600_000);
  const end = new Date(start.getTime() + 3_600_000);
  bookings.push({ ...like, id: 90_000 + daysAgo, createdAt: start, start, end });
}

// A screen of two cards asks for the second page at once, and for the third when it is scrolled.
const list = () => screen.UNSAFE_getByType(LongList<ReservationForCard>).props;
/**
 * Turns ids into the place of a stay in the list: 100 days ago has the id 90100 and reads as 1,
 * the day before that as 2. A stay of 50 days ago, newer than those, reads as -49.
 */
const ids = () => (list().data ?? []).map(({ id }: ReservationForCard) => Number(id) - 90_099);
const firstDays = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
/**
 * Calls the handler directly, as nothing is laid out or scrolled in a test.
 */
const reachEnd = () => act(async () => list().onEndReached?.());

test('the list goes on page by page with what has moved, and keeps its rows when the app comes back', async () => {
  let over: Booking | undefined;
  const { marketplace, sent } = await open(
    { status: 'past' },
    {
      prepare(market) {
        over = leavePastStays(market, 46);
      },
    },
  );
  await waitFor(() => expect(ids()).toEqual(firstDays(30)));
  // Now it comes first, and moves all the others down.
  if (over) addPastStay(marketplace.world, over, 50);
  await reachEnd();
  // The third page takes the list from 30 rows to 45: the added stay and the first 44. If the page
  // were merely appended by its offset, stay 30 would appear twice and -49 would be missing.
  await waitFor(() => expect(ids()).toEqual([-49, ...firstDays(44)]));
  await reachEnd();
  const all = [-49, ...firstDays(46)];
  await waitFor(() => expect(ids()).toEqual(all));
  // All 47 stays are in, so reaching the end once more must not send anything.
  const asked = sent().length;
  await reachEnd();
  expect(sent()).toHaveLength(asked);

  await comeToFront();
  // Coming back costs exactly one request. Its answer must not cut the list down to the rows it
  // brings, which is why all of them are compared again after a pause.
  await waitFor(() => expect(sent()).toHaveLength(asked + 1));
  await pass(100);
  expect(ids()).toEqual(all);
});

test('a further page that comes late stays out of the list that was loaded since', async () => {
  const { marketplace } = await open({ status: 'past' }, { prepare: (market) => leavePastStays(market, 46) });
  await waitFor(() => expect(ids()).toEqual(firstDays(30)));
  // Only one request is held, so the further page hangs while the refresh after it gets through.
  marketplace.faults.stall({ operation: 'guestBookingsByState', times: 1 });
  await reachEnd();
  leavePastStays(marketplace, 3);
  await act(async () => list().onRefresh?.());
  await waitFor(() => expect(ids()).toEqual(firstDays(3)));
  // Releases the page that was held. It belongs to the 46 stays of before, and the list has to
  // remain at the three that were loaded since.
  marketplace.faults.clear();
  await pass(100);
  expect(ids()).toEqual(firstDays(3));
});

test('a list or a page that did not come says so, and can be asked for again', async () => {
  const { marketplace } = await open(
    { status: 'past' },
    {
      prepare(market) {
        // One more than the 30 rows that load at first, which leaves a further page to fail later
        // in the test.
        leavePastStays(market, 31);
        market.faults.fail({ operation: 'guestBookingsByState' });
      },
    },
  );
  await screen.findByText(/^We couldn't load your bookings/);
  // A failure must not pass for an empty list.
  expect(screen.queryByText("You don't have any reservations here yet")).toBeNull();
  marketplace.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(ids()).toEqual(firstDays(30)));

  marketplace.faults.fail({ operation: 'guestBookingsByState' });
  await reachEnd();
  await screen.findByText("We couldn't load more bookings.");
  marketplace.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(ids()).toEqual(firstDays(31)));

  // Every stay made here is over, so this tab really is empty and has to say so.
  pressTab('Upcoming');
  await screen.findByText("You don't have any reservations here yet");
});

test('a visitor has no bookings, and nobody is asked for them', async () => {
  const { sent } = await open(undefined, { isVisitor: true });
  await screen.findByRole('button', { name: 'Explore Lagunex' });
  expect(sent()).toEqual([]);
});

test('a card follows the clock, and a booking that was called off on its own page', async () => {
  const { marketplace, navigation } = await open(undefined);
  await screen.findByText('Live');
  // Also where the network doesn't reach.
  marketplace.faults.fail({ operation: 'guestBookingsByState' });
  // With the requests failing, the change from 'Live' to the time that is left can come only from
  // the clock.
  await pass(61 * 60_000);
  expect(screen.queryByText('Live')).toBeNull();
  expect(screen.getByText(/^Ends in 5/)).toBeTruthy();
  marketplace.faults.clear();

  await act(async () => navigation.navigate('ReservationDetails', { bookingId: 1 }));
  // Changed in the sandbox alone, without a word to the app, so the list finds out only by asking
  // again on the way back. The ids are compared as strings because the card's id may not be a
  // number.
  const running = marketplace.world.bookings.find(({ id }) => String(id) === list().data?.[0]?.id);
  if (running) running.status = BookingStatus.CancelledAdmin;
  await act(async () => navigation.goBack());
  await waitFor(() => expect(screen.queryByText(/^Ends in/)).toBeNull());
});

test('an open list hears what becomes of a booking, but not from a chat or in the middle of a payment', async () => {
  const { marketplace, sent } = await open({ status: 'upcoming' });
  const { world } = marketplace;
  await screen.findByText('Pending');
  const before = sent().length;
  // Lets the marketplace deliver its news, waits two seconds and gives the list requests since
  // `before`. The count runs on from call to call, so the 1 at the end also proves that the
  // earlier steps sent nothing.
  const hear = async () => {
    await act(async () => marketplace.settle());
    await pass(2000);
    return sent().length - before;
  };

  addMessage(world, { senderId: 2, receiverId: 1, text: 'Bring towels.', at: NOW });
  expect(await hear()).toBe(0);

  // The bookings are turned down while the lock is on, so the news arrives at a moment when the
  // list has to keep still.
  await act(async () => usePaymentLock.setState({ isPaying: true }));
  for (const booking of world.bookings)
    if (booking.guestId === 1 && booking.status === BookingStatus.Pending)
      turnDownRequest(world, booking, 'Declined', NOW);
  expect(await hear()).toBe(0);
  await act(async () => usePaymentLock.setState({ isPaying: false }));
  // News held back by the payment isn't lost: once the lock is off, a single request makes up for
  // it, however many bookings were turned down.
  expect(await hear()).toBe(1);
  expect(screen.queryByText('Pending')).toBeNull();
});
