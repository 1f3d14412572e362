/*
 * Runs the three declining screens in a real stack against the sandbox marketplace, as a host and
 * as a guest. openDecline renders the app, finds a booking with an open change, puts it into the
 * context and only then opens the first step. The tests press through the steps and check the
 * screen, the sandbox's booking, the recorded requests and the tracked events. They cover a
 * refusal that succeeds, one that the server turns down and one whose answer never arrives.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import {
  ReservationDetailsContext,
  type ReservationDetailsValue,
} from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import type { ReservationRoutes } from '@/screens/App/reservations/reservation-details/ReservationRoutes';
import { acceptChange } from '../../../../../../sandbox/booking/moveChange';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import type { World } from '../../../../../../sandbox/data/World';
import { ReservationDetailsDeclineChanges } from './ReservationDetailsDeclineChanges';
import { ReservationDetailsDeclineMessage } from './ReservationDetailsDeclineMessage';
import { ReservationDetailsDeclineOther } from './ReservationDetailsDeclineOther';

const Stack = createNativeStackNavigator<ReservationRoutes>();
/**
 * Shared by all tests in the module, so its calls are cleared after each one; the counts below
 * rely on that.
 */
const afterChange = jest.fn();
const SEND = 'Decline reservation change';

afterEach(() => afterChange.mockClear());

/** A change that this side has yet to answer. */
function findChange(world: World, isHost: boolean) {
  // The comparison picks the side. For a guest, isHost is false and the booking must be the demo
  // guest's own; for a host, it must be someone else's.
  const isOwn = ({ guestId }: { guestId: number }) => guestId === demoUser(world, 'guest').id;
  const booking = world.bookings.find((each) => each.change && isOwn(each) !== isHost);
  if (!booking) throw new Error('Nobody asks for a change.');
  return booking;
}

async function openDecline(as: 'guest' | 'host') {
  // The booking is known only once the app and its world exist, so this object starts incomplete
  // and is filled in below.
  const value = { isHost: as === 'host', bookingId: 0, afterChange } as unknown as ReservationDetailsValue;
  const app = await renderWithApp(
    <ReservationDetailsContext value={value}>
      <Stack.Navigator {...stackDefaults}>
        <Stack.Screen name="Details">
          {({ route }) => (
            <Text>{`The reservation, ${route.params?.refresh ? 'refreshed' : 'as it was'}`}</Text>
          )}
        </Stack.Screen>
        <Stack.Screen name="DeclineChanges" component={ReservationDetailsDeclineChanges} />
        <Stack.Screen name="DeclineOther" component={ReservationDetailsDeclineOther} />
        <Stack.Screen name="SendDeclineMessage" component={ReservationDetailsDeclineMessage} />
      </Stack.Navigator>
    </ReservationDetailsContext>,
    { as },
  );
  const booking = findChange(app.marketplace.world, as === 'host');
  // Must happen before the navigation. The declining screens mount only then and read these values
  // from the same object; without a reservation, submitting would do nothing.
  value.bookingId = booking.id;
  value.reservation = await fetchReservation(app.client, booking.id);
  // The amenity id enters here and has to survive every step to turn up in the host's last event.
  await act(async () =>
    app.navigation.dispatch(CommonActions.navigate('DeclineChanges', { addedAmenityIds: ['5'] })),
  );
  return { ...app, booking };
}

const press = (name: string) =>
  act(async () => {
    // Asking for an enabled button makes the query throw on a disabled one, so a press can't
    // silently do nothing.
    fireEvent.press(screen.getByRole('button', { name, disabled: false }));
  });
const write = (title: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(title), text);

test('a host says why in private, tells the guest something kinder, and returns to the reservation', async () => {
  const track = watchEvents();
  const { booking, marketplace } = await openDecline('host');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();

  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  await press('Next');
  // A single space is no reason, so the button has to stay disabled.
  write(/tell us why/, ' ');
  expect(screen.getByRole('button', { name: SEND })).toBeDisabled();
  write(/tell us why/, 'They were loud');
  await press(SEND);
  write(/message to your guest/, 'So sorry!');
  await press(SEND);

  expect(await screen.findByText('The reservation, refreshed')).toBeOnTheScreen();
  expect(booking.change).toBeUndefined();
  // The private words replace the label "Other" as the reason, and the kinder ones travel apart
  // from them as the message.
  expect(
    marketplace.requests.find(({ operationName }) => operationName === 'declineEditReservation'),
  ).toMatchObject({
    variables: {
      data: { booking_id: booking.id, decline_reason: 'They were loud', cancel_chat_message: 'So sorry!' },
    },
  });
  expect(afterChange).toHaveBeenCalledTimes(1);
  // Compares the whole list of calls, so an extra event or another order fails too.
  expect(track.mock.calls).toEqual([
    ['hostSelectedDeclineReason', expect.objectContaining({ reasonSelected: 'Other' })],
    [
      'hostRespondedReservationAdjustmentRequest',
      expect.objectContaining({ isAccepted: false, amenitiesAdded: ['5'] }),
    ],
  ]);
});

test('a refusal is told, and the words stay', async () => {
  const track = watchEvents();
  const { booking, marketplace } = await openDecline('guest');
  fireEvent.press(screen.getByRole('radio', { name: 'Not my ideal booking' }));
  await press('Next');
  write(/message to your host/, 'That is too late for us');
  // The change vanishes from the sandbox while the words are being written, so the server has
  // nothing left to decline.
  booking.change = undefined;
  await press(SEND);

  expect(await screen.findByRole('alert')).toHaveTextContent(/no longer/);
  expect(screen.getByDisplayValue('That is too late for us')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: SEND })).toBeEnabled();
  expect(afterChange).not.toHaveBeenCalled();
  // The screens call trackHost whoever declines; for a guest no event may come of it, not even for
  // the picked reason.
  expect(track).not.toHaveBeenCalled();
  // Shows that the refusal did reach the server and was turned down there, not held back by the
  // screen.
  expect(marketplace.requests.at(-1)?.variables).toMatchObject({
    data: { decline_reason: 'Not my ideal booking' },
  });
});

test.each([
  ['has been sent', false],
  ['is told to have come too late where the change holds by now', true],
])('a refusal of the change that got no answer %s', async (_, isAccepted) => {
  const { booking, marketplace } = await openDecline('guest');
  const { world, faults } = marketplace;
  fireEvent.press(screen.getByRole('radio', { name: 'Not my ideal booking' }));
  await press('Next');
  write(/message to your host/, 'That is too late for us');
  // Both cases leave the app without an answer, and only the state of the booking tells them
  // apart. Accepted meanwhile, the change can't have been declined. Otherwise the request is
  // carried out and just its answer is lost, so the change is gone.
  if (isAccepted && booking.change) {
    // On another phone.
    acceptChange(world, booking, booking.change, new Date());
    faults.cut({ operation: 'declineEditReservation' });
  } else faults.lose({ operation: 'declineEditReservation', times: 1 });
  await press(SEND);
  if (isAccepted) {
    // The alert has to state the outcome, since the user would otherwise not know whether the
    // refusal counted.
    expect(await screen.findByRole('alert')).toHaveTextContent(/^The changes were not declined/);
    expect(afterChange).not.toHaveBeenCalled();
    return;
  }
  expect(await screen.findByText('The reservation, refreshed')).toBeOnTheScreen();
  // A lost answer must not look like a failure once the change turns out to be declined.
  expect(screen.queryByRole('alert')).toBeNull();
  expect(booking.change).toBeUndefined();
  expect(afterChange).toHaveBeenCalledTimes(1);
});
