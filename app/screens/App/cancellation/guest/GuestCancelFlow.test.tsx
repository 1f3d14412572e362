/*
 * Walks through the guest's cancellation sheet as a user would, from the reason to the outcome.
 * Each test opens a sheet on a prepared booking, presses its way through the steps, then checks
 * the texts, the requests sent and, where it matters, the booking's status and the guest's credit.
 * The cases differ in the hours left before the booking, how it was paid, and whether it was paid
 * at all. `calls` records what the sheet asked of its surroundings, while `sent()` holds what went
 * to the server.
 */
import {
  approved,
  calls,
  NOW,
  openSheet,
  pass,
  pick,
  press,
  REASON,
  request,
} from '@testing/openCancellation';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { BookingStatus } from '../../../../../sandbox/data/Booking';

// The clock stands at `NOW`, so the hours left before a booking do not depend on when the tests
// run. The three excluded functions stay real, so that pending promises can still settle while the
// timers are faked.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test.each([
  {
    method: 'credits',
    change: {},
    // Credits are preselected here, so no radio is pressed, but this way needs a second press to
    // accept the credits.
    choose: () => press('Confirm cancellation').then(() => press('Accept Lagunex Credits Refund')),
    refund_type: { refund_type: 'Credits' },
    refundAmount: 236.5,
    outcome: 'A total of $236.50 will be refunded in credits.',
  },
  {
    method: 'cash',
    change: {},
    choose() {
      // The pattern is case-sensitive: it fits the title "Partial cash refund" but not "Cash
      // refund".
      fireEvent.press(screen.getByRole('radio', { name: /cash refund/ }));
      return press('Confirm cancellation');
    },
    refund_type: {},
    refundAmount: 236.5,
    outcome: 'A total of $215.00 will be refunded in cash and $21.50 in credits immediately.',
  },
  {
    method: 'cash, less what Klarna keeps',
    change: { cardId: 'klarna' },
    choose() {
      // The credit option must be disabled with Klarna. Cash is already selected, so confirming is
      // enough.
      expect(screen.getByRole('radio', { name: /^Credit refund/, disabled: true })).toBeTruthy();
      return press('Confirm cancellation');
    },
    refund_type: {},
    refundAmount: 224.67,
    outcome: 'A total of $224.67 will be refunded in cash.',
  },
])('in time, everything comes back as $method', async ({ method, choose, refund_type, outcome, ...way }) => {
  // Watching starts before the sheet opens, so the event sent when the refund step mounts is
  // counted as well.
  const track = watchEvents();
  const { booking, sent } = await openSheet({ change: way.change });
  await pick(REASON);
  await pick(/^Continue with refund/);
  await choose();

  expect(screen.getByText('Your booking has been canceled.')).toBeTruthy();
  expect(screen.getByText(outcome)).toBeTruthy();
  expect(booking.status).toBe(BookingStatus.Cancelled);
  expect(calls).toEqual(['cancelled']);
  // Exactly one request may go out, and it names a refund type only when credits were chosen.
  expect(sent()).toEqual([
    { booking_id: booking.id, cancel_reason: REASON, cancel_reason_message: '', ...refund_type },
  ]);
  expect(track).toHaveBeenCalledWith(
    'guestPressedToConfirmCancellation',
    expect.objectContaining({
      isCredit: method === 'credits',
      refundAmount: way.refundAmount,
      isWithinPolicy: true,
    }),
  );
  // The refund step sends one event for its preselected option. Only the plain cash case switches
  // from credits, which adds a second; Klarna starts on cash and stays at one.
  expect(track.mock.calls.filter(([name]) => name === 'guestSelectedRefundType')).toHaveLength(
    method === 'cash' ? 2 : 1,
  );
});

test('too late, the service fee alone comes back, and the host reads why', async () => {
  const { booking, guest, sent } = await openSheet({ hoursAhead: 23 });
  // The balance is kept as a number up front, because the cancellation changes it on `guest`
  // itself.
  const before = guest.credit;
  // Pressing on without a reason, and then with "Other" but no explanation, must each show an
  // error instead of moving on.
  await press('Next');
  expect(screen.getByText('Please select a reason')).toBeTruthy();
  await pick('Other');
  expect(screen.getByText('Please provide a reason')).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Please explain why you are canceling'), 'My car broke down.');
  await press('Next');

  expect(screen.getByText('This booking is ineligible for a refund.')).toBeTruthy();
  await pick(/^Continue without refund/);
  expect(screen.getByText('You paid $236.50 in cash')).toBeTruthy();
  await press('Confirm cancellation');
  expect(screen.getByText(/^A total of \$21\.50 will be refunded in credits/)).toBeTruthy();
  // The balance counts in cents: 2150 is the $21.50 of the message above.
  expect(guest.credit - before).toBe(2150);
  // Nobody has chosen credits here.
  expect(sent()).toEqual([
    { booking_id: booking.id, cancel_reason: 'Other', cancel_reason_message: 'My car broke down.' },
  ]);
});

test('once the listing is gone, the guest reads what the server gives back, and nothing of a policy', async () => {
  const { sent } = await openSheet({ hoursAhead: 5, isUnlisted: true });
  await pick('Host asked us to cancel');
  expect(screen.getByText('Your credit balance will increase by $21.50!')).toBeTruthy();
  // None of these words may appear, so a text on the policy, rescheduling or a full refund would
  // fail the test.
  expect(screen.queryByText(/policy|another day|full/i)).toBeNull();
  await press('Confirm cancellation');
  await press('Accept Lagunex Credits Refund');
  expect(screen.getByText(/^A total of \$21\.50 will be refunded in credits/)).toBeTruthy();
  expect(sent()).toHaveLength(1);
});

test('an approved booking that nobody has paid for costs nothing, and gives back the credits that it took', async () => {
  // Prices are in cents: of 21650 in total, 2000 was covered by credits, which the step below
  // shows as $20.00.
  const { booking, guest, sent } = await openSheet({
    hoursAhead: 5,
    change: { ...approved, ...pass },
    price: { total: 21650, credits: 2000 },
  });
  const before = guest.credit;
  await pick('Host asked us to cancel');
  expect(screen.getByText("Your booking will be cancelled and you won't be charged")).toBeTruthy();
  expect(screen.getByText('The $20.00 in credits that you used come back immediately')).toBeTruthy();
  expect(screen.getByText('2 hours will be refunded to your Pass.')).toBeTruthy();
  // The single match is the sentence on the Pass hours. A second one would mean that the step
  // speaks of a refund or a payment that never took place.
  expect(screen.queryAllByText(/refund|You paid/i)).toHaveLength(1);
  await press('Confirm cancellation');
  expect(screen.getByText('You have not been charged.')).toBeTruthy();
  expect(screen.getByText(/^Hours have been refunded to your Pass\./)).toBeTruthy();
  expect(screen.getByText('A total of $20.00 will be refunded in credits immediately.')).toBeTruthy();
  expect([booking.status, guest.credit - before]).toEqual([BookingStatus.Cancelled, 2000]);
  // `expect.anything()` matches whatever is not null or undefined, so the negated matcher demands
  // a request without a refund type.
  expect(sent()).toEqual([expect.not.objectContaining({ refund_type: expect.anything() })]);
});

// `paid` is the number of "You paid" lines expected on the charge step: one for a paid booking,
// none for a request.
test.each([
  { from: 'a refund', change: {}, go: () => pick(/^Continue without refund/), paid: 1 },
  { from: 'a request', change: request, go: async () => {}, paid: 0 },
])('what cancelling costs is shown before it is done, from $from', async ({ change, go, paid }) => {
  const { sent, booking } = await openSheet({ hoursAhead: 5, change, cancelCharges: 48 });
  await pick(REASON);
  await go();
  await press('Confirm cancellation');
  expect(screen.getByText('You will be charged $48')).toBeTruthy();
  expect(screen.queryAllByText(/^You paid/)).toHaveLength(paid);
  // The first confirmation only leads to the charge of $48. Nothing may have been sent until the
  // second one.
  expect(sent()).toEqual([]);
  await press('Confirm cancellation');
  expect(booking.status).toBe(BookingStatus.Cancelled);
});

test('who needs another day, or was asked by the host, cancels nothing', async () => {
  const { sent } = await openSheet();
  await pick(REASON);
  // With a reason picked, "Next" without choosing a refund leads to rescheduling.
  await press('Next');
  expect(calls).toEqual(['reschedule']);
  await press('Go back');
  await pick('Host asked us to cancel');
  await press('Contact host');
  expect(calls).toEqual(['reschedule', 'contact']);
  // Contacting the host also closes the sheet, so its button has to be gone.
  expect(screen.queryByRole('button', { name: 'Contact host' })).toBeNull();
  expect(sent()).toEqual([]);
});

test('who booked a court reads of a space, and the server hears the reason that it knows', async () => {
  const { sent } = await openSheet({ change: { ...request, listingId: 2 } });
  await pick('I booked this space by accident');
  await press('Confirm cancellation');
  // The guest picks the wording with "space", while the request must carry the one with "pool". An
  // array given to `toMatchObject` also fixes the length, so this proves that one request was
  // sent.
  expect(sent()).toMatchObject([{ cancel_reason: 'I booked this pool by accident' }]);
});
