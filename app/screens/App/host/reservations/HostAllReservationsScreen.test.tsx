/*
 * Checks that the host's list of reservations keeps its rows while pages, renewals and failures
 * cross each other. Tests first shape the bookings in the sandbox world, then open the list
 * through `open`, and compare row numbers taken from the booking ids. Rows come in pages of 20. A
 * renewal is caused either by coming back to the front or by a booking event on the realtime
 * channel, and the `faults` of the marketplace hold back or fail chosen requests to force an order
 * of events.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LongList } from '@/components';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { initPusher } from '@/core/realtime/initPusher';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { bookingsOfHost } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { HostAllReservationsScreen } from './HostAllReservationsScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;
/**
 * One fixed moment serves both as the app's clock and as the origin of the bookings' times, so
 * what is past or upcoming does not depend on the day of the run.
 */
const NOW = new Date('2027-06-21T19:00:00Z');
const DAY = 24 * 3_600_000;

// The event that `hear` publishes reaches the app over this connection, which is started once for
// the whole file.
beforeAll(() => {
  initPusher();
  pusherConnection.start();
});
afterAll(() => pusherConnection.stop());

/** Leaves the host this many past stays, the latest first, and none ahead. */
function leavePastStays({ world }: Marketplace, count: number) {
  const own = bookingsOfHost(world, 2);
  const over = own.find(({ status }) => status === BookingStatus.Completed) as Booking;
  // Stay 0 began one day before `NOW`, stay 1 two days before, and so on. As ids count up from
  // 90,000 in the same order, a row's number is also its place in the list.
  const stays = Array.from({ length: count }, (_, index) => {
    const start = new Date(NOW.getTime() - (index + 1) * DAY);
    return { ...over, id: 90_000 + index, start, end: new Date(start.getTime() + 3_600_000) };
  });
  // All former bookings of the host go, upcoming ones included; those of other hosts stay.
  world.bookings = [...world.bookings.filter((booking) => !own.includes(booking)), ...stays];
}

/** Adds so many requests to the host's bookings, one an hour from now on. */
function addRequests({ world }: Marketplace, count: number) {
  // A pending booking serves as the pattern. The copies start 1, 2, 3 hours from `NOW`, with ids
  // from 90,001 on.
  const request = bookingsOfHost(world, 2).find(({ status }) => status === BookingStatus.Pending) as Booking;
  const inHours = (hours: number) => new Date(NOW.getTime() + hours * 3_600_000);
  for (let hour = 1; hour <= count; hour++)
    world.bookings.push({ ...request, id: 90_000 + hour, start: inHours(hour), end: inHours(hour + 1) });
}

async function open(status: 'Upcoming' | 'Past', prepare: (marketplace: Marketplace) => void) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Empty} />
      <Stack.Screen name="HostAllReservationsScreen" component={HostAllReservationsScreen} />
    </Stack.Navigator>,
    { as: 'host', now: () => NOW },
  );
  // The world is changed while the app still shows 'HostView', so the list's first request already
  // meets the prepared bookings.
  prepare(app.marketplace);
  await act(async () => app.navigation.navigate('HostAllReservationsScreen', { status }));
  // The channel name carries the host's id, the same 2 whose bookings are prepared above.
  const hear = () =>
    act(async () => app.marketplace.channels.publish('private-reservation.2', 'booking.updated.host', {}));
  // One entry per request for the list, so its length tells whether something was asked again.
  const asked = () => app.sent('hostBookings').map(({ variables }) => (variables as { input: object }).input);
  return { ...app, hear, asked };
}

/**
 * Read from the list's props, so rows count even if they are not drawn.
 */
const list = () => screen.UNSAFE_getByType(LongList<ListedReservation>).props;
const ids = () => (list().data ?? []).map(({ id }: ListedReservation) => Number(id) - 90_000);
/**
 * `upTo(3)` is [0, 1, 2], the rows expected after loading that many stays.
 */
const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);
/**
 * Calls the handler directly, as no real scrolling takes place in a test.
 */
const reachEnd = () => act(async () => list().onEndReached?.());
const press = (role: 'button' | 'tab', name: string) => fireEvent.press(screen.getByRole(role, { name }));

test('the list goes on page by page and keeps them when it is renewed; only a pull begins anew', async () => {
  const { hear, asked } = await open('Past', (market) => leavePastStays(market, 65));
  // Three pages of 20. The end is not reached after the third, which leaves the last 5 of the 65
  // for later.
  for (const count of [20, 40, 60]) {
    await waitFor(() => expect(ids()).toEqual(upTo(count)));
    if (count < 60) await reachEnd();
  }
  // Each renewal must send a request and still leave all 60 rows, not fall back to the first page.
  for (const renew of [comeToFront, hear]) {
    const before = asked().length;
    await renew();
    await waitFor(() => expect(asked().length).toBeGreaterThan(before));
    // Lets the answer be applied first; otherwise the check could pass on the old rows.
    await act(async () => {});
    expect(ids()).toEqual(upTo(60));
  }
  await reachEnd();
  await waitFor(() => expect(ids()).toEqual(upTo(65)));
  const before = asked().length;
  // All 65 are there, so reaching the end again must send nothing.
  await reachEnd();
  expect(asked()).toHaveLength(before);

  await act(async () => list().onRefresh?.());
  await waitFor(() => expect(ids()).toEqual(upTo(20)));
});

test('a request that is accepted while the host scrolls on takes no rows from them', async () => {
  const { marketplace, asked } = await open('Upcoming', (market) => addRequests(market, 65));
  await waitFor(() => expect(ids()).toHaveLength(20));
  // Holds the acceptance back while two more pages load, so that its effects meet a list of 60
  // rows.
  marketplace.faults.stall({ operation: 'approveReservation' });
  fireEvent.press((await screen.findAllByRole('button', { name: /^Accept for/ }))[0] as never);
  for (const count of [40, 60]) {
    await reachEnd();
    await waitFor(() => expect(ids()).toHaveLength(count));
  }
  // Counted before the acceptance is let through, so that both renewals it causes are seen.
  const before = asked().length;
  marketplace.faults.clear();
  // The news of the booking renews the list, and so does its card.
  await waitFor(() => expect(asked()).toHaveLength(before + 2));
  await act(async () => {});
  expect(ids()).toHaveLength(60);
});

test('no stay is left out where one above it has gone since', async () => {
  const { marketplace } = await open('Past', (market) => leavePastStays(market, 45));
  await waitFor(() => expect(ids()).toEqual(upTo(20)));
  // With row 3 gone, the rest move up by one. A page that simply skipped 20 rows would start at
  // row 21 and miss row 20. Expected are rows 0 to 40 without 3, which makes 40.
  marketplace.world.bookings = marketplace.world.bookings.filter(({ id }) => id !== 90_003);
  await reachEnd();
  await waitFor(() => expect(ids()).toEqual(upTo(41).filter((index) => index !== 3)));
});

// The same two actions in both orders, since either request may be the one that is overtaken.
test.each([
  ['the next page is on its way', [reachEnd, comeToFront]],
  ['the list is being renewed', [comeToFront, reachEnd]],
])('no rows are lost where %s, and another question follows', async (_, [first, second]) => {
  const { marketplace } = await open('Past', (market) => leavePastStays(market, 65));
  await waitFor(() => expect(ids()).toEqual(upTo(20)));
  // Only the first request is held back; the second is answered at once.
  marketplace.faults.stall({ operation: 'hostBookings', times: 1 });
  await first?.();
  await second?.();
  await waitFor(() => expect(ids()).toEqual(upTo(40)));
  // The request held back may now be answered late, and the 40 rows must not change for it.
  marketplace.faults.clear();
  await act(async () => {});
  expect(ids()).toEqual(upTo(40));
});

test('a page or a renewal that fails takes no rows, and a page that was given up for it can be asked for', async () => {
  const { marketplace } = await open('Past', (market) => leavePastStays(market, 45));
  await waitFor(() => expect(ids()).toEqual(upTo(20)));
  // The next page hangs, and the renewal that follows it fails, so neither brings any rows.
  marketplace.faults.stall({ operation: 'hostBookings', times: 1 });
  await reachEnd();
  marketplace.faults.fail({ operation: 'hostBookings', times: 1 });
  await comeToFront();
  await screen.findByText("We couldn't load more reservations.");
  expect(ids()).toEqual(upTo(20));
  // Asks for the page that was given up: 20 rows become 40 of the 45.
  press('button', 'Try again');
  await waitFor(() => expect(ids()).toEqual(upTo(40)));
});

test('a list that did not come is neither empty nor the former one, and can be asked for again', async () => {
  const { marketplace } = await open('Past', (market) => leavePastStays(market, 2));
  await waitFor(() => expect(ids()).toEqual([0, 1]));
  // No `times` here, so requests keep failing until the faults are cleared.
  marketplace.faults.fail({ operation: 'hostBookings' });
  press('tab', 'Pending & Upcoming');
  await screen.findByText(/^We couldn't load your reservations/);
  // The two past stays must not appear under the other tab, and the text for an empty list must
  // not either, as nothing is known yet.
  expect(ids()).toEqual([]);
  expect(screen.queryByText('No upcoming reservations!')).toBeNull();

  marketplace.faults.clear();
  press('button', 'Try again');
  await screen.findByText('No upcoming reservations!');
});

test('a link opens its tab, also when the host has left it since', async () => {
  const { navigation } = await open('Upcoming', () => {});
  press('tab', 'Past');
  // The route already has this status, so the param does not change; the screen must still return
  // to the tab that the host left by hand.
  await act(async () => navigation.navigate('HostAllReservationsScreen', { status: 'Upcoming' }));
  expect(screen.getByRole('tab', { name: 'Pending & Upcoming' })).toBeSelected();
});
