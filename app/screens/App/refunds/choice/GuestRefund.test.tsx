/*
 * Drives the refund screen against a sandbox marketplace, and checks both what the guest reads and
 * what the marketplace has recorded. `start` renders a small stack, finds a fitting booking and
 * returns `open`, which goes to the screen with the params of the test. Between the two a test can
 * still change the booking, the price or the payments, and the screen then loads the changed
 * state. Sandbox amounts are in cents, while texts, analytics and the user's balance are in whole
 * currency units, hence the divisions by 100.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { enterFor } from '../../../../../sandbox/booking/enterFor';
import { compensate } from '../../../../../sandbox/booking/moveBooking';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { describePaid } from './describePaid';
import { GuestRefund } from './GuestRefund';

/**
 * Jest's clock and the sandbox's both start from this moment, so a booking is equally far away for
 * the screen and for the server.
 */
const NOW = new Date('2031-07-02T19:10:00Z');

// The three functions left real let promises and the sandbox's answers come through while the
// clock itself stands still.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
// The region is global state. Without the reset, a test that sets Canada or New Zealand would
// change the suggested refund in the tests after it.
afterEach(() => {
  jest.useRealTimers();
  Localization().setGlobalRegion(Region.US);
});

const Stack = createNativeStackNavigator<RootStackParamList>();

/**
 * The first screen, `Dips`, gives `goBack` somewhere to land, and its text is how tests see that
 * the refund screen has closed. A missing booking throws here, so that a change in the sandbox's
 * data isn't mistaken for a failure of the screen.
 */
async function start(fits: (booking: Booking) => boolean, options: SandboxOptions = {}) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="Dips">
      <Stack.Screen name="Dips">{() => <Text>Your bookings</Text>}</Stack.Screen>
      <Stack.Screen name="GuestRefund" component={GuestRefund} />
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW, ...options },
  );
  const booking = app.marketplace.world.bookings.find((each) => each.guestId === 1 && fits(each));
  const reservation = booking && (await fetchReservation(app.client, booking.id));
  if (!booking || !reservation) throw new Error('There is no such booking.');
  // `params` are spread last, so a test can also replace the reservation.
  const open = (params: object) =>
    act(async () => app.navigation.navigate('GuestRefund', { reservation, ...params } as never));
  return { ...app, booking, open };
}

/**
 * A booking that wasn't cancelled has no `cancellation`, and so doesn't match.
 */
const awaitsChoice = ({ cancellation }: Booking) => cancellation?.compensation === 'NotSelected';
/**
 * Asking for an enabled button makes this wait until the offers have loaded, since a press on a
 * disabled one would do nothing.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name, disabled: false });
  await act(async () => fireEvent.press(button));
};
/** The question that follows takes no double tap. */
const openQuestion = async (name: string) => {
  // The clock is fake, so the time has to be moved on by hand before the question accepts a press.
  await press(name);
  await settleSheets();
  await act(() => jest.advanceTimersByTimeAsync(100));
};
/**
 * Finds an option by the start of its name, as the rest of it holds amounts that differ by
 * booking.
 */
const choose = async (name: RegExp) => {
  const option = await screen.findByRole('radio', { name });
  await act(async () => fireEvent.press(option));
};

// The deposit is added to the cash and never to the credits: 60 and a deposit of 50 make $110.00,
// and 40 in credits beside them stay $40.00.
test.each([
  [{ money: 60, credits: 0, deposit: 0 }, 'You paid $60.00'],
  [{ money: 60, credits: 40, deposit: 0 }, 'You paid $40.00 in credits and $60.00 in cash'],
  [{ money: 60, credits: 0, deposit: 50 }, /^You paid \$110\.00, including a \$50\.00 security deposit\. In/],
  [
    { money: 60, credits: 40, deposit: 50 },
    /^You paid \$40\.00 in credits and \$110\.00 in cash, including a/,
  ],
])('the deposit is part of the money: %j', (paid, text) => {
  expect(describePaid(paid)).toMatch(text);
});

// Walks the whole way through credits: the question is dismissed once, opened again and then
// accepted. The compensation has to be untouched until that last press, which shows that opening
// the question sends nothing.
test('a guest whose host has cancelled takes credits, once asked again', async () => {
  const track = watchEvents();
  const handleRefresh = jest.fn();
  const { booking, open, marketplace } = await start(awaitsChoice);
  const before = userStore.getState().user?.credit_balance ?? 0;
  // The lifeguard's money, which went back at once.
  enterFor(marketplace.world, booking, { kind: 'refund', purpose: 'service', amount: 7000, at: NOW });
  await open({ handleRefresh });
  // Credits come with 10% on top. The price is in cents, so a total of 20000 would read
  // `$220.00!`.
  await screen.findByText(`$${((booking.price.total * 1.1) / 100).toFixed(2)}!`);
  expect(screen.getByText(/^You paid .* \$70\.00 is already on its way back to your card$/)).toBeTruthy();

  await openQuestion('Accept Credits Refund');
  await press('Nevermind');
  await settleSheets();
  await openQuestion('Accept Credits Refund');
  expect(booking.cancellation?.compensation).toBe('NotSelected');
  await press('Accept Lagunex Credits Refund');

  await screen.findByText('Your bookings');
  expect(booking.cancellation?.compensation).toBe('Credits110');
  expect(handleRefresh).toHaveBeenCalledWith(true);
  const grown = before + (booking.price.total * 1.1) / 100;
  // The screen starts the refresh of the user without waiting for it, so the new balance can
  // arrive after the screen has closed.
  await waitFor(() => expect(userStore.getState().user?.credit_balance).toBeCloseTo(grown));
  // Even with credits chosen, the event carries the money that the cash option would have
  // returned. The $70.00 that went back earlier is no part of it.
  expect(track).toHaveBeenCalledWith(
    'guestSelectedRefundType',
    expect.objectContaining({ isCredit: true, cashRefundAmount: booking.price.total / 100 }),
  );
});

// The booking is one that is offered credits first under the US region, so the phone's region
// alone turns the suggestion to money. The option that isn't suggested has to remain open to
// choice.
test('a Canadian who paid US dollars is offered the money first, and can still take the credits', async () => {
  Localization().setGlobalRegion(Region.CA);
  const { open } = await start(awaitsChoice);
  await open({});
  await screen.findByRole('button', { name: 'Accept Original Payment Refund', disabled: false });
  expect(screen.getByRole('radio', { name: /^Cash refund/ })).toBeChecked();
  expect(screen.queryByText(/Recommended|10%/)).toBeNull();
  await choose(/^Credits refund/);
  expect(screen.getByRole('button', { name: 'Accept Credits Refund' })).toBeTruthy();
});

// The region speaks against credits here, but nothing was paid in money, and that alone is enough
// to bring the bonus back.
test('a Canadian who paid in credits is offered them with their bonus', async () => {
  Localization().setGlobalRegion(Region.CA);
  const { booking, open } = await start(awaitsChoice);
  // Moves the full price from money to credits before the screen loads its offers.
  Object.assign(booking.price, { credits: booking.price.total, total: 0 });
  await open({});
  await screen.findByRole('button', { name: 'Accept Credits Refund', disabled: false });
  const credits = screen.getByRole('radio', { name: /^Credits refund/ });
  expect(credits).toBeChecked();
  expect(credits).toHaveTextContent(/Recommended.*10% credit bonus/);
});

// The card paid 7000 cents for the lifeguard and has them back already. They still count in the
// sentence on what was paid, as $70.00 in cash, but not in what is left to refund: the event
// reports 0 in cash and the visit's price in credits.
test('who paid for the visit in credits, and for a lifeguard by card, is offered the credits alone', async () => {
  const track = watchEvents();
  const { booking, open, marketplace } = await start(awaitsChoice);
  const { price } = booking;
  Object.assign(price, { credits: price.total, total: 0 });
  booking.services = [
    { id: 1, kind: 'lifeguard', providerId: 1, providerName: 'Ana', price: 7000, cardId: 'card_1_visa' },
  ];
  enterFor(marketplace.world, booking, { kind: 'refund', purpose: 'service', amount: 7000, at: NOW });
  await open({});
  await choose(/^Cash refund/);
  expect(screen.getByText(/^You paid .* and \$70\.00 in cash/)).toBeTruthy();
  await press('Accept Original Payment Refund');
  await screen.findByText('Your bookings');
  expect(track).toHaveBeenCalledWith(
    'guestSelectedRefundType',
    expect.objectContaining({ cashRefundAmount: 0, creditRefundAmount: price.credits / 100 }),
  );
});

// A refusal must leave no trace: no refresh, no event, and a button that can be pressed again.
test('a refused choice of money stays open, says why, and goes out at the next press', async () => {
  const track = watchEvents();
  const handleRefresh = jest.fn();
  const answer = { status: '0', message: 'The refund desk is closed.' };
  const answers: SandboxOptions['answers'] = { selectHostCancellationCompensation: answer };
  const { booking, open } = await start(awaitsChoice, { answers });
  await open({ handleRefresh });

  await choose(/^Cash refund/);
  await press('Accept Original Payment Refund');
  await screen.findByText('The refund desk is closed.');
  expect(
    screen.getByRole('button', { name: 'Accept Original Payment Refund', disabled: false }),
  ).toBeTruthy();
  expect(handleRefresh).not.toHaveBeenCalled();
  expect(track).not.toHaveBeenCalledWith('guestSelectedRefundType', expect.anything());

  // The sandbox reads this same object at each request, so removing the entry lets the next press
  // through to the marketplace.
  delete answers.selectHostCancellationCompensation;
  await press('Accept Original Payment Refund');
  await screen.findByText('Your bookings');
  expect(booking.cancellation?.compensation).toBe('FullRefund');
});

// The other phone is played by changing the marketplace directly, after the screen has loaded its
// offers. The press for money is then refused, the reloaded offer shows the booking as paid back,
// and the screen leaves by itself.
test('who has chosen on another phone is told, and led back to what came of it', async () => {
  const handleRefresh = jest.fn();
  const { booking, open, marketplace } = await start(awaitsChoice);
  await open({ handleRefresh });
  await choose(/^Cash refund/);

  compensate(marketplace.world, booking, 'Credits110', NOW);
  await press('Accept Original Payment Refund');
  await screen.findByText('Your bookings');
  await screen.findByText('This booking has already been refunded.');
  // The earlier choice of credits stands, and `handleRefresh` has run exactly once, so the refused
  // press and the departure don't both call it.
  expect([booking.cancellation?.compensation, handleRefresh.mock.calls]).toEqual(['Credits110', [[true]]]);
  const { credit } = demoUser(marketplace.world, 'guest');
  await waitFor(() => expect(userStore.getState().user?.credit_balance).toBe(credit / 100));
});

// The third case touches no option: under New Zealand's region cash is selected from the start,
// and confirming has to send that default.
test.each([
  ['credits', true, Region.US],
  ['cash', false, Region.US],
  // Its own dollars aren't America's.
  ['what a phone in New Zealand suggests', false, Region.NZ],
])('a guest who cancels for %s tells the server so', async (_kind, isCredit, region) => {
  Localization().setGlobalRegion(region);
  // The bound is nearly 53 hours after `NOW`, which keeps bookings that start sooner out of this
  // test of cancelling in time.
  const { booking, open, marketplace } = await start(
    ({ status, start, price }) =>
      status === BookingStatus.Confirmed && price.total > 0 && start > new Date('2031-07-05'),
  );
  const { total, serviceFee } = booking.price;
  const credit = marketplace.world.users.find(({ id }) => id === 1)?.credit ?? 0;
  // One list collects both callbacks, so the assertion below also checks their order: leaving
  // comes first, tracking second.
  const heard: unknown[] = [];
  await open({
    isBeingCancelledByGuest: true,
    cancelReservationVariables: {
      booking_id: booking.id,
      cancel_reason: 'Other',
      cancel_reason_message: 'x',
    },
    onCompleted: () => heard.push('completed'),
    trackCancellation: (...told: unknown[]) => heard.push(told),
  });

  if (!isCredit && region === Region.US) await choose(/^Cash refund/);
  // Credits are confirmed in a second question, while cash goes out at the first press.
  if (isCredit) {
    await openQuestion('Confirm cancellation');
    await press('Accept Lagunex Credits Refund');
  } else await press('Confirm cancellation');
  await waitFor(() => expect(heard).toEqual(['completed', [isCredit, total / 100]]));
  const now = marketplace.world.users.find(({ id }) => id === 1)?.credit ?? 0;
  // Cancelling by oneself earns no 10%. With a total of 10000 and a fee of 1500, choosing credits
  // adds 10000, and choosing cash adds just the 1500 of the service fee.
  expect(now - credit).toBe(isCredit ? total : serviceFee);
  await waitFor(() => expect(userStore.getState().user?.credit_balance).toBeCloseTo(now / 100));
});
