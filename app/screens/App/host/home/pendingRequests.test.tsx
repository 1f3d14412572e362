/*
 * Tests how a host's pending bookings are counted and how the banner shows the count. The counting
 * tests draw `Today`, which joins the hook to the banner and leaves the hook's latest result in
 * `pending`, where a test can read it or ask again. The dismissal test renders the banner alone
 * with given counts. The last test runs the host's home inside a navigator and follows the press
 * to its route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { bookingsOfHost, demoUser } from '../../../../../sandbox/data/lookups';
import { HOUR, shifted } from '../../../../../sandbox/data/time';
import { HostHomeScreen } from './HostHomeScreen';
import { PendingRequestsBanner } from './PendingRequestsBanner';
import { usePendingHostBookingsCount } from './usePendingHostBookingsCount';

type Asked = { input: { skip: number } };

/** A page of the next bookings, of which some wait for an answer. */
const page = (pending: number, hasMoreItems = false) => ({
  data: [...Array(pending).fill(0), 3, 3].map((status, id) => ({
    id: String(id),
    status,
    created_at: '2031-07-04 09:00:00',
    expiration_limit: 24,
    start_datetime_utc: '2031-07-09 18:00:00',
  })),
  paginatorInfo: { hasMoreItems },
});

/**
 * Replaced at each render of `Today`, so read it only after the update in question has been
 * awaited.
 */
let pending: ReturnType<typeof usePendingHostBookingsCount>;
/**
 * Looks `pending` up at the moment of the call, so a test uses the function of the latest render
 * and not one kept from an earlier one.
 */
const fetchPendingCount: typeof pending.fetchPendingCount = (options) => pending.fetchPendingCount(options);

function Today() {
  pending = usePendingHostBookingsCount();
  return <PendingRequestsBanner pendingCount={pending.pendingCount} onPress={() => {}} />;
}

const hasPending = (has_pending_bookings: boolean) =>
  userStore.getState().updateUser({ has_pending_bookings });

/**
 * Answers are keyed by the field, `hostBookings`, but sent requests by the operation,
 * `pendingHostBookings`; hence two names for the same question.
 */
async function open(hostBookings: (asked: Asked) => unknown) {
  const app = await renderWithApp(<Today />, { as: 'host', answers: { hostBookings } });
  return { ...app, asked: () => app.sent('pendingHostBookings').length };
}

// Page one has 3 pending bookings and page two has 2, which makes 5; the two with status 3 on each
// page do not count. The ids start at "0" on both pages, so a count that dropped repeated ids
// would give 3.
test('counts through the pages', async () => {
  const { asked } = await open(({ input }) => (input.skip === 0 ? page(3, true) : page(2)));
  await screen.findByText('You have 5 pending bookings');
  expect(asked()).toBe(2);
});

// Of the pending ids "0", "1" and "2", the first carries a change request and is left out, which
// leaves 2. Id "1" was created ten years before id "2" and would lead by expiry alone, yet "2" is
// expected: the waiting one goes behind.
test('leaves out a request that the host has answered, and puts one on a waiting list last', async () => {
  const { data, ...rest } = page(3);
  const [answered, waiting, ...others] = data;
  const change = { id: '9', requester: { id: '2' } };
  const longAgo = { created_at: '2021-07-04 09:00:00' };
  await open(() => ({
    ...rest,
    data: [{ ...answered, booking_update_request: change }, { ...waiting, ...longAgo }, ...others],
  }));
  await screen.findByText('You have 2 pending bookings');
  expect(pending.firstRequestId).toBe('2');
});

// Each page brings 100 pending bookings and promises another. Ten requests make 1000, and without
// a limit the counting would not end.
test('stops after a thousand bookings', async () => {
  const { asked } = await open(() => page(100, true));
  await screen.findByText('You have 1000 pending bookings');
  expect(asked()).toBe(10);
});

// The promise that never settles keeps the first count open for the whole test, so the room stays;
// the rejected one has to end the waiting.
test.each([
  ['on its way', () => new Promise(() => {}), true],
  ['failed', () => Promise.reject(new Error('The bookings are out swimming.')), false],
])('with the first count %s, the banner keeps its room or gives it up', async (_state, answer, isAwaited) => {
  await open(answer);
  await waitFor(() => expect(pending.isAwaited).toBe(isAwaited));
});

test('asks a host without requests only when told to', async () => {
  const { asked } = await open(() => page(1));
  await screen.findByText('You have 1 pending booking');
  await act(async () => hasPending(false));
  expect(screen.queryByTestId('PendingRequestsBanner')).toBeNull();

  // Measured after the banner has gone, so the plain call must add no request, while `force` asks
  // in spite of the user's flag.
  const before = asked();
  await act(() => fetchPendingCount());
  expect(asked()).toBe(before);
  await act(() => fetchPendingCount({ force: true }));
  expect(screen.getByText('You have 1 pending booking')).toBeOnTheScreen();
});

test('a slow, old count does not bring back requests that are answered, and a failure keeps the last', async () => {
  let answerSlowly = (_page: object) => {};
  const slow = new Promise<object>((resolve) => {
    answerSlowly = resolve;
  });
  // The first count gets the promise that is still open, the forced one gets 1. When the old
  // answer of 3 arrives last, it has to be dropped, or the banner would go from 1 back to 3.
  const answers = [slow, page(1)];
  const { marketplace } = await open(() => answers.shift());
  await act(() => fetchPendingCount({ force: true }));
  await act(async () => answerSlowly(page(3)));
  expect(screen.getByText('You have 1 pending booking')).toBeOnTheScreen();

  marketplace.faults.fail({ operation: 'pendingHostBookings', message: 'The bookings are out swimming.' });
  await act(() => fetchPendingCount({ force: true }));
  expect(screen.getByText('You have 1 pending booking')).toBeOnTheScreen();
});

// A later count is compared with the lowest one since closing, not with the 3 at which it was
// closed. Falling to 2 keeps the banner hidden, but 3 after that 2 is a rise and shows it, as does
// 1 after 0.
test.each([
  { counts: [2], isShown: false },
  { counts: [2, 3], isShown: true },
  { counts: [4], isShown: true },
  { counts: [0, 1], isShown: true },
])('closed at 3 requests, then $counts: shown $isShown', async ({ counts, isShown }) => {
  const { rerender } = render(<PendingRequestsBanner pendingCount={3} onPress={() => {}} />);
  await userEvent.press(screen.getByRole('button', { name: 'Dismiss pending bookings banner' }));
  expect(screen.queryByTestId('PendingRequestsBanner')).toBeNull();

  // One render per count, since the banner must have seen the fall to 2 before the 3 can be a
  // rise.
  for (const count of counts) rerender(<PendingRequestsBanner pendingCount={count} onPress={() => {}} />);
  expect(screen.queryByTestId('PendingRequestsBanner') !== null).toBe(isShown);
});

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * The destinations draw nothing, as only the current route and its params are checked.
 */
const Blank = () => null;

test('a press opens the request that expires first, or all bookings while nobody could count them', async () => {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={Blank} />
      <Stack.Screen name="HostView" component={HostHomeScreen as ComponentType} />
      <Stack.Screen name="ReservationDetails" component={Blank} />
      <Stack.Screen name="HostAllReservationsScreen" component={Blank} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world, faults } = marketplace;
  const [sooner, older] = bookingsOfHost(world, demoUser(world, 'host').id)
    .filter(({ status }) => status === BookingStatus.Pending)
    .sort((one, other) => one.start.getTime() - other.start.getTime());
  if (!sooner || !older) throw new Error('The demo host has two requests.');
  // `sooner` starts first, but `older` is now created an hour earlier. The two orders disagree, so
  // the last expectation tells expiry from start time.
  older.createdAt = shifted(sooner.createdAt, -HOUR);
  const press = async (name: RegExp) => userEvent.press(await screen.findByRole('button', { name }));

  // Set before the screen opens, so its first count fails. The banner then has neither a number
  // nor a request to open, and the press leads to the whole list.
  faults.fail({ operation: 'pendingHostBookings' });
  await act(async () => navigation.navigate('HostView'));
  await press(/^You have pending bookings/);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'HostAllReservationsScreen',
    params: { status: 'Upcoming' },
  });

  faults.clear();
  await act(async () => navigation.goBack());
  await press(/^You have 2 pending bookings/);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'ReservationDetails',
    params: { bookingId: String(older.id), isHost: true },
  });
});
