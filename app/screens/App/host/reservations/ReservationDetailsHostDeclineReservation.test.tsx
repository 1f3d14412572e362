/*
 * Drives the decline flow as the demo host against the sandbox server, mounted in a small stack
 * whose other screens only print text. `open` builds that stack and returns the sandbox's booking,
 * which the tests both change and read to see what the server did. One test walks through refusal,
 * a stalled answer and success, the other checks where "Nevermind" leads.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList, RouteName } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { bookingById } from '../../../../../sandbox/data/lookups';
import { messagesOf } from '../../../../../sandbox/messages/Message';
import { ReservationDetailsHostDeclineReservation } from './ReservationDetailsHostDeclineReservation';

/** What the demo guest asks of the demo host. */
const REQUEST = 2;

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Shared by the tests, so `open` clears its calls before each use.
 */
const afterChange = jest.fn();

/**
 * `beneath` names the screen that the flow is opened on top of. Left out, the flow is the first
 * screen of the stack and there is nothing to go back to.
 */
async function open(beneath?: RouteName) {
  afterChange.mockClear();
  const params = {
    reservation: {
      id: REQUEST,
      status: BookingStatus.Pending,
      host_will_earn: 85,
      poolPrivate: { id: 2, country_code: 'US' },
      user: { id: 1, firstname: 'Maya', formatted_name: 'Maya A.' },
    },
    afterChange,
  };
  const app = await renderWithApp(
    <Stack.Navigator
      {...stackDefaults}
      initialRouteName={beneath ?? 'ReservationDetailsHostDeclineReservation'}
    >
      <Stack.Screen name="HostView">{() => <Text>The host's tabs</Text>}</Stack.Screen>
      <Stack.Screen name="ReservationDetails">
        {({ route }) => <Text>{`Reservation ${route.params.bookingId}, host: ${route.params.isHost}`}</Text>}
      </Stack.Screen>
      <Stack.Screen
        name="ReservationDetailsHostDeclineReservation"
        component={ReservationDetailsHostDeclineReservation}
        initialParams={params}
      />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // Navigating from the first screen, rather than starting on the flow, is what gives the outer
  // stack a way back.
  if (beneath) {
    await act(async () => app.navigation.navigate('ReservationDetailsHostDeclineReservation', params));
  }
  return { ...app, request: bookingById(app.marketplace.world, REQUEST) };
}

/**
 * Asks for an enabled button, so a press on a disabled one fails the test instead of passing
 * without effect.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name, disabled: false })));

test('a request is declined once the server says so, and the host comes to the bookings', async () => {
  const events = watchEvents();
  const { marketplace, request } = await open('HostView');
  // The amount comes from `host_will_earn: 85`, formatted for the pool's country, US.
  screen.getByText(/^You will miss out on \$85 from this reservation\./);
  await press('Decline');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Poor weather conditions' }));
  // Two reasons were tapped, and the later one must be the one that is kept after stepping forward
  // and back.
  await press('Next');
  await press('Go back');
  expect(screen.getByRole('radio', { name: 'Poor weather conditions' })).toBeChecked();
  await press('Next');
  screen.getByText('0 / 300');
  // A lone space trims to nothing, so Decline has to stay disabled.
  fireEvent.changeText(screen.getByLabelText('Your message'), ' ');
  expect(screen.getByRole('button', { name: 'Decline' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Your message'), 'A storm is coming.');

  // The server refuses without an error.
  request.status = BookingStatus.Cancelled;
  await press('Decline');
  // The button being enabled again shows that sending has ended. The text must still be there,
  // with neither the callback nor the event fired.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Decline' })).toBeEnabled());
  screen.getByDisplayValue('A storm is coming.');
  expect(afterChange).not.toHaveBeenCalled();
  expect(events).not.toHaveBeenCalledWith('hostSubmittedDecline', expect.anything());

  request.status = BookingStatus.Pending;
  // Holds the answer back so that "Go back" is pressed in the middle of sending. The message still
  // being on screen shows that the press did not leave the step.
  marketplace.faults.stall({ operation: 'declineReservation', times: 1 });
  await press('Decline');
  await press('Go back');
  screen.getByDisplayValue('A storm is coming.');
  marketplace.faults.clear();
  await screen.findByText("The host's tabs");
  expect(screen.queryByText('Decline request')).toBeNull();
  expect(request.status).toBe(BookingStatus.Declined);
  expect(messagesOf(marketplace.world).at(-1)?.text).toBe('A storm is coming.');
  // Decline was pressed twice, but only the accepted attempt may count.
  expect(afterChange).toHaveBeenCalledTimes(1);
  expect(events).toHaveBeenCalledWith(
    'hostSubmittedDecline',
    expect.objectContaining({ bookingId: REQUEST, reasonSelected: 'Poor weather conditions' }),
  );
});

// Each row holds the end of the test's name, the screen beneath and the text expected after
// leaving. `undefined` makes the flow replace itself with the reservation.
test.each([
  ['leads back to where the host came from', 'HostView', "The host's tabs"],
  ['opens the reservation where there is no way back', undefined, `Reservation ${REQUEST}, host: true`],
] as const)('"Nevermind" in the middle %s', async (_, beneath, text) => {
  const { request } = await open(beneath);
  await press('Decline');
  await press('Nevermind');
  screen.getByText(text);
  expect(request.status).toBe(BookingStatus.Pending);
});
