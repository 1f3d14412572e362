/*
 * Runs the refund steps from the first screen to the last against the demo marketplace, as guest
 * and as host. `open` renders a small stack whose neighbouring screens are stubs, finds a recent
 * completed stay and builds the reservation that the routes carry. The tests then press their way
 * through and check three things: what the marketplace has recorded, which analytics events went
 * out and which routes are left. Faults are set on the marketplace right before the press that
 * should meet them.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { BookingStatus } from '../../../../sandbox/data/Booking';
import type { DemoRole } from '../../../../sandbox/demoAccounts';
import { messagesOf } from '../../../../sandbox/messages/Message';
import { renderRefundStack } from './renderRefundStack';

const NOW = new Date('2031-07-02T19:10:00Z');
const Stack = createNativeStackNavigator<RootStackParamList>();

// Microtasks and `nextTick` stay real, so that promises relying on them still settle while the
// clock stands still.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** The demo guest was at the demo host's two days ago. */
async function open(as: DemoRole) {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="ReservationDetails">
        {({ route: { params } }) => <Text>{`The booking, ${JSON.stringify(params)}`}</Text>}
      </Stack.Screen>
      <Stack.Screen name="EditBookingScreen">{() => <Text>The change</Text>}</Stack.Screen>
      <Stack.Screen name="ConversationScreen">{() => null}</Stack.Screen>
      {renderRefundStack(Stack)}
    </Stack.Navigator>,
    { as, now: () => NOW },
  );
  // 47 hours before `NOW` is 2031-06-30T20:10Z, so only a completed stay of guest 1 that ended
  // after that will do.
  const stay = marketplace.world.bookings.find(
    ({ guestId, status, end }) =>
      guestId === 1 && status === BookingStatus.Completed && end.getTime() > NOW.getTime() - 47 * 3600_000,
  );
  if (!stay) throw new Error('There was no such stay.');
  // The stay is known only after rendering, so the first screen gets its id afterwards. That makes
  // it the reservation the steps can return to.
  act(() => navigation.dispatch(CommonActions.setParams({ bookingId: stay.id })));
  const reservation = {
    id: String(stay.id),
    status: stay.status,
    status_name: 'Completed',
    // Ids are numbers here and texts there.
    user: { id: 1, firstname: 'Maya' },
    poolPrivate: { id: String(stay.listingId), country_code: 'US', user: { id: '2', firstname: 'Diego' } },
  };
  // `more` is spread last, so a test can replace the reservation itself and not only add params.
  const show = async (route: 'InitiateRefund' | 'RefundDetails', more: object = {}) => {
    act(() => navigation.navigate(route, { reservation, ...more }));
    await settleSheets();
    await settleSheets();
  };
  // The names from the bottom of the stack to its top.
  const routes = () => (navigation.getRootState()?.routes ?? []).map(({ name }) => name);
  return { marketplace, navigation, stay, reservation, show, routes };
}

const button = (name: string) => screen.getByRole('button', { name });
async function press(name: string) {
  fireEvent.press(button(name));
  await settleSheets();
  // A button that moves money takes no double tap.
  await settleSheets();
}

test('a guest asks the host, in the words that stand there at the press', async () => {
  const events = watchEvents();
  const { marketplace, stay, show, routes } = await open('guest');
  await show('InitiateRefund');
  await press('Request Refund from Host');
  expect(screen.getByText('Why are you asking for a refund?')).toBeTruthy();
  // No reason is chosen yet, so there is nothing to go on with.
  expect(button('Next')).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'Poor Host behavior' }));
  await press('Next');

  const submit = 'Submit Request to Host';
  const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Your request'), text);
  expect(button(submit)).toBeDisabled();
  expect(screen.getByText(/^Up to 160 characters\./)).toBeTruthy();
  // The pause that follows lets the debounced button notice the text and become enabled.
  write('Cold');
  await settleSheets();
  marketplace.faults.fail({ operation: 'submitRefundRequest', times: 1, message: 'The server sleeps.' });
  await press(submit);
  // A failed request shows the server's message and reports nothing.
  expect([screen.getByText('The server sleeps.'), events.mock.calls]).toEqual([expect.anything(), []]);

  // The press comes without a pause, while the button still stands enabled from 'Cold'. The new
  // words must go out even so, because the press reads the text itself and not the delayed state.
  write('Cold water, no towels');
  await press(submit);
  // One request makes two messages: the reason, then the guest's own words.
  const sent = messagesOf(marketplace.world).slice(-2);
  expect(sent.map(({ text }) => text)).toEqual([
    'Maya requested a refund: Poor Host behavior',
    'Cold water, no towels',
  ]);
  // Exactly one event for two presses. The host's id goes out as the number 2, though the
  // reservation holds the text '2'.
  expect(events.mock.calls).toEqual([
    [
      'guestSubmittedRefundRequest',
      {
        bookingId: stay.id,
        bookingStatus: 'Completed',
        hostId: 2,
        refundMessage: 'Cold water, no towels',
        refundReason: 'Poor Host behavior',
      },
    ],
  ]);
  // All the refund steps are gone from the stack.
  expect(routes()).toEqual(['ReservationDetails']);
  expect(screen.getByText(/^The booking.*"isHost":false/)).toBeTruthy();
});

test('a host refunds all of it once, though the answer gets lost', async () => {
  const events = watchEvents();
  const { marketplace, stay, show, routes } = await open('host');
  await show('InitiateRefund');
  await press('Full Refund');
  expect(screen.getByText('Why are you refunding?')).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  await press('Next');
  expect(screen.getByText('You will fully refund Maya for their reservation.')).toBeTruthy();

  // First the plain failure: the server answers 503, nothing is refunded, and the host may press
  // again.
  marketplace.faults.fail({ operation: 'fullRefund', times: 1, status: 503 });
  await press('Confirm Full Refund');
  expect([screen.getByText('Error refunding. Please try again.'), stay.refund]).toEqual([
    expect.anything(),
    undefined,
  ]);
  // Now the refund is made but its answer never arrives. The host must still end up with a single
  // refund of the full price.
  marketplace.faults.lose({ operation: 'fullRefund', times: 1 });
  await press('Confirm Full Refund');
  expect(stay.refund?.money).toBe(stay.price.total);
  // `hostSubmittedRefund` is there once, so the attempt that met the 503 was not reported.
  expect(events.mock.calls.map(([name]) => name)).toEqual([
    'hostPressedInitiateFullRefund',
    'hostSubmittedRefund',
  ]);
  expect(routes()).toEqual(['ReservationDetails']);
});

test('whoever has followed a link meanwhile stays there, and finds only these steps ended on the way back', async () => {
  const { marketplace, navigation, reservation, show, routes } = await open('host');
  // The stack now holds the first step of another booking below the last step of this one.
  await show('InitiateRefund', { reservation: { ...reservation, id: 'another' } });
  await show('RefundDetails', { reason: 'Other' });
  // The answer is held back until `clear`, which leaves time to go elsewhere while the refund is
  // under way.
  marketplace.faults.stall({ operation: 'fullRefund' });
  await press('Confirm Full Refund');
  act(() => navigation.navigate('ConversationScreen', {} as never));
  marketplace.faults.clear();
  await settleSheets();
  // The success arrives while another screen is in front, and must not pull the host away from it.
  expect(routes().at(-1)).toBe('ConversationScreen');
  act(() => navigation.goBack());
  await settleSheets();
  // Only on the way back do the steps of this booking end. The step of the other booking stays
  // where it was, and the reservation takes the place of `RefundDetails`.
  expect(routes()).toEqual(['ReservationDetails', 'InitiateRefund', 'ReservationDetails']);
});

test('a host refunds a part by the change that makes the stay cheaper', async () => {
  const { navigation, stay, reservation, show, routes } = await open('host');
  // Either change alone rules out a partial refund: a cancelled booking, or a listing without an
  // id. The full refund is offered in both cases.
  for (const without of [
    { status: BookingStatus.Cancelled },
    { poolPrivate: { ...reservation.poolPrivate, id: '' } },
  ]) {
    await show('InitiateRefund', { reservation: { ...reservation, ...without } });
    expect(button('Full Refund')).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'Partial Refund' })).toBeNull();
  }
  await show('InitiateRefund');
  await press('Partial Refund');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ bookingId: stay.id, isFromRefund: true });

  // Watching starts only here, so the press on "Partial Refund" is not among the calls checked
  // below.
  const events = watchEvents();
  const { start, end, party, price } = stay;
  const change = { booking_id: stay.id, start_datetime: start.toISOString(), adult_guests: party.adults };
  // Goes straight to the last step with the kind of change the editor would hand over. Only the
  // end of the stay differs from the booking as it is.
  const ask = (end_datetime: Date, refundAmount: number) =>
    show('RefundDetails', {
      reason: null,
      refundAmount,
      changeInput: { ...change, end_datetime: end_datetime.toISOString() },
    });

  // An hour more would make the stay dearer. The screen names the amount it was given, but the
  // server refuses the change, and price and route stay as they were.
  await ask(new Date(end.getTime() + 3600_000), 25.5);
  expect(screen.getByText('You will refund $25.50 to Maya.')).toBeTruthy();
  await press('Confirm Refund');
  expect(screen.getByText('A refund can only take away from the stay.')).toBeTruthy();
  expect([stay.price, routes().at(-1)]).toEqual([price, 'RefundDetails']);

  // An hour less does lower the price. `price` was taken before the change and serves as the old
  // value.
  await ask(new Date(end.getTime() - 3600_000), 49.5);
  await press('Confirm Refund');
  expect(stay.price.total).toBeLessThan(price.total);
  // Both attempts are reported, the refused one included. No message was typed, so `refundMessage`
  // is null and not an empty text.
  expect(events.mock.calls.map(([, payload]) => payload)).toEqual([
    expect.objectContaining({ fullOrPartial: 'Partial', refundAmount: 25.5 }),
    expect.objectContaining({ fullOrPartial: 'Partial', refundAmount: 49.5, refundMessage: null }),
  ]);
  expect(routes()).toEqual(['ReservationDetails']);
});
