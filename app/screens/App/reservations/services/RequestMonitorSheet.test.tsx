/*
 * Follows one booking through the monitor sheet as its host, against a sandbox marketplace whose
 * faults can be set per operation. The steps build on each other: a refusal, a changed price, a
 * lost answer, a success, and at last a booking without its monitor. Each leaves the sheet or page
 * in the state that the next one starts from, so their order matters.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { storage } from '@/platform/storage';
import { ReservationDetails } from '@/screens/App/reservations/reservation-details/ReservationDetails';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';

/**
 * Serves as both the fake clock's start and the marketplace's time, so the two agree on which
 * bookings lie ahead.
 */
const NOW = new Date('2027-06-21T19:00:00Z');
const Stack = createNativeStackNavigator<RootStackParamList>();

beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * Takes the last match if several buttons share the name. Repeated presses hit the same element
 * with no wait between them, like a double tap.
 */
async function press(name: string | RegExp, times = 1) {
  const button = (await screen.findAllByRole('button', { name, disabled: false })).at(-1);
  for (let time = 0; button && time < times; time++) fireEvent.press(button);
  await settleSheets();
}

test('a host requests a monitor, again after a failure, and the booking then tells who comes', async () => {
  const afterChange = jest.fn();
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      <Stack.Screen name="ReservationDetails" component={ReservationDetails} />
    </Stack.Navigator>,
    { as: 'host', now: () => NOW },
  );
  const { world, requests, faults } = marketplace;
  const visit = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === 1 && status === BookingStatus.Confirmed && listingById(world, listingId).hostId === 2,
  );
  if (!visit) throw new Error('The demo host has no visit of the demo guest.');
  visit.party = { adults: 9, children: 2, infants: 0, pets: 0 };
  // The country makes the button's price read "CAD $".
  listingById(world, visit.listingId).address.country = 'CA';
  const bookingId = visit.id;
  await act(async () => navigation.navigate('ReservationDetails', { bookingId, isHost: true, afterChange }));

  await press('Request a monitor');
  faults.fail({ operation: 'bookMonitor', times: 1, message: 'Nobody is free.' });
  await press('Request a monitor for CAD $84');
  expect(screen.getByText(/You will not be charged for your request/)).toBeOnTheScreen();
  // A refused request must leave nothing on the device and, below, must not tell the opener of a
  // change.
  expect(await storage.getItem(`${bookingId}`)).toBeNull();
  await press('Okay');
  expect(afterChange).not.toHaveBeenCalled();

  // Meanwhile the guest stays an hour longer.
  await press('Request a monitor');
  // The sheet still shows 84 while the longer stay costs 112, so the press must end in a notice
  // and not in a request.
  visit.end = new Date(visit.end.getTime() + 3_600_000);
  await press('Request a monitor for CAD $84');
  expect(screen.getByRole('alert')).toHaveTextContent(/^The price has just changed/);

  // Booked, which nobody can tell.
  faults.lose({ operation: 'bookMonitor', times: 1 });
  // With this failing as well, the outcome stays unknown: the sheet may claim neither success nor
  // that nothing is charged.
  faults.fail({ operation: 'bookedServices', times: 1 });
  await press('Request a monitor for CAD $112');
  expect(screen.getByText(/^We lost the connection/)).toBeOnTheScreen();
  expect(screen.queryByText(/You will not be charged/)).toBeNull();

  // Two presses in a row must send a single request, which the count below proves.
  await press('Request a monitor for CAD $112', 2);
  expect(screen.getByText('Meet your monitor, Jamal !')).toBeOnTheScreen();
  // One refused, one lost and one that succeeded. The press at the old price and the second half
  // of the double press added none.
  expect(requests.filter(({ operationName }) => operationName === 'bookMonitor')).toHaveLength(3);
  // By then the page below knows it, too.
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await press('Sounds great');
  expect(screen.getByText('Meet your Monitor, Jamal!')).toBeOnTheScreen();
  expect([afterChange.mock.calls.length, await storage.getItem(`${bookingId}`)]).toEqual([
    1,
    expect.stringContaining('Jamal'),
  ]);

  // A booking that has moved has lost whoever was to come.
  visit.services = [];
  // The page is already open, so refresh is what makes it load the booking without its services.
  await act(async () =>
    navigation.navigate('ReservationDetails', { bookingId, isHost: true, refresh: true }),
  );
  expect(await screen.findByRole('button', { name: 'Request a monitor' })).toBeOnTheScreen();
});
