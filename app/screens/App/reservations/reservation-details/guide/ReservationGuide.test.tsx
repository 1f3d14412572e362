/*
 * Runs the whole guide inside a real two-screen stack: a card on the Details screen opens the
 * guide, and finishing the guide returns to that card. One provider wraps both screens, so the
 * state the guide sets on its last page is what the card reads afterwards. The tests cover both
 * roles, the booker against an invited friend, and the bookings for which no card appears.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { ReservationDetailsProvider } from '@/screens/App/reservations/reservation-details/ReservationDetailsProvider';
import { ReservationDetailsReadGuide } from './ReservationDetailsReadGuide';
import { ReservationGuide } from './ReservationGuide';
import type { ReservationGuideParams } from './ReservationGuideParams';

const Stack = createNativeStackNavigator<{ Details: undefined; ReservationGuide: ReservationGuideParams }>();

/**
 * The pickleball listing has no water, and the reservation has no end time unless `changes` gives
 * one. `changes` is spread last, so it can replace any of the defaults.
 */
const show = (isHost: boolean, changes: Partial<Reservation> = {}, bookerId = '1') => {
  const poolPrivate = { listingType: { name: 'pickleball' } };
  const reservation = {
    id: '7',
    status: BookingStatuses.Confirmed,
    poolPrivate,
    user: { id: bookerId },
    ...changes,
  } as Reservation;
  return renderWithApp(
    <ReservationDetailsProvider params={{ bookingId: 7, isHost }}>
      <Stack.Navigator>
        <Stack.Screen name="Details">
          {() => <ReservationDetailsReadGuide isHost={isHost} reservation={reservation} />}
        </Stack.Screen>
        <Stack.Screen name="ReservationGuide" component={ReservationGuide} />
      </Stack.Navigator>
    </ReservationDetailsProvider>,
    { as: 'guest' },
  );
};

const press = async (name: string) => {
  // Timers are faked, so time moves only here. A second passes before each press, which lets
  // timers started by the previous step fire first.
  await act(async () => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByRole('button', { name }));
};

// Microtasks and `nextTick` stay real, because awaited promises would otherwise hang while the
// clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each([
  ['guest', false, 'Host rules'],
  ['host', true, '$10,000 property damage insurance'],
])('a %s reads the guide to its end, is thanked, and closes the card', async (role, isHost, words) => {
  const track = watchEvents();
  await show(isHost);
  await press('Read guide');
  // The host's first tip opens with "Clean water" and must give way to its dry wording here.
  expect(screen.queryByText(/water/)).toBeNull();
  await press('Next');
  expect(screen.getByText(words)).toBeOnTheScreen();
  await press('Next');
  await press('Awesome, thanks!');
  expect(await screen.findByText('Thanks for reading!')).toBeOnTheScreen();
  await press('Close');
  expect(screen.queryByText('Thanks for reading!')).toBeNull();

  const bookingId = 7;
  // Comparing the full list of calls checks order and number too. The page number is that of the
  // page being left, so two turns report 1 and then 2.
  expect(track.mock.calls).toEqual([
    [`${role}PressedReadGuideButton`, { bookingId }],
    [`${role}PressedNextPageTrustAndSafety`, { bookingId, currentPageNumber: 1 }],
    [`${role}PressedNextPageTrustAndSafety`, { bookingId, currentPageNumber: 2 }],
    [`${role}PressedAwesomeThanksButton`, { bookingId }],
    [`${role}PressedCloseThanksForReading`, { bookingId }],
  ]);
});

test.each([
  ['has booked can ask for changes from the guide', '1', 1],
  ['was invited by a friend cannot', '5', 0],
])('who %s', async (_, bookerId, count) => {
  await show(false, {}, bookerId);
  await press('Read guide');
  await press('Next');
  expect(screen.getByText('Check out on time')).toBeOnTheScreen();
  // `queryAllByText` gives an empty list when nothing matches, so the friend's case can expect a
  // length of 0 without throwing.
  expect(screen.queryAllByText('request changes to your reservation.')).toHaveLength(count);
});

test.each([
  ['is over', { end_datetime_utc: '2024-07-04 19:00:00' }],
  ['was not confirmed', { status: BookingStatuses.Approved }],
])('nobody is invited to the guide of a visit that %s', async (_, changes) => {
  await show(true, changes);
  // The wait comes before the check, so a card that shows up late would still be caught.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Read guide')).toBeNull();
});
