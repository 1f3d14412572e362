/*
 * Drives the guest's cancellation sheet against a sandbox marketplace while the server refuses,
 * delays or loses its answer, or while somebody else changes the booking. A test opens the sheet,
 * makes the guest's choices, sets a fault, presses confirm and reads the screen. `calls` shows
 * whether the sheet reported a cancellation, and `sent` how many requests for one went out.
 */
import {
  approved,
  calls,
  choose,
  NOW,
  openSheet,
  pick,
  press,
  REASON,
  request,
  settle,
} from '@testing/openCancellation';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { cancelBooking, confirmBooking } from '../../../../../sandbox/booking/moveBooking';
import { planGuestCancellation } from '../../../../../sandbox/booking/planRefund';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { HOUR } from '../../../../../sandbox/data/time';
import type { World } from '../../../../../sandbox/data/World';

// The clock starts at NOW and moves with the fake timers, while the three functions left real let
// promise work finish in between.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('a refusal is told, and a lost answer looked up', async () => {
  const { marketplace, booking, sent } = await openSheet({ hoursAhead: 5 });
  await pick(REASON);
  await pick(/^Continue without refund/);
  const operation = 'cancelReservation';
  // The fault covers one request, so the second press gets through to the server.
  marketplace.faults.fail({ operation, times: 1, message: 'The books are being closed.' });
  await press('Confirm cancellation');
  expect(screen.getByText('There was an error cancelling the reservation')).toBeTruthy();
  expect(screen.getByText('The books are being closed.')).toBeTruthy();
  expect(calls).toEqual([]);

  // This time the server does cancel and just the answer is dropped, so the success on screen has
  // to come from looking the booking up.
  marketplace.faults.lose({ operation });
  await press('Confirm cancellation');
  expect(screen.getByText('Your booking has been canceled.')).toBeTruthy();
  expect(booking.status).toBe(BookingStatus.Cancelled);
  expect(calls).toEqual(['cancelled']);
  // One request for each press: looking the booking up sends no further cancellation.
  expect(sent()).toHaveLength(2);
});

/** On another phone of the guest's. */
const cancelForCredits = (booking: Booking, world: World) =>
  cancelBooking(
    world,
    booking,
    { by: 'guest', at: NOW, reason: REASON },
    planGuestCancellation(booking, { world, now: NOW, asCredits: true }),
  );

/**
 * `change` shapes the booking before the sheet opens, `read` takes the steps up to the confirm
 * button, `meanwhile` runs while the request is held back, and `told` lists texts that must be on
 * screen.
 */
type Surprise = {
  what: string;
  change?: Partial<Booking>;
  read?: () => Promise<void>;
  meanwhile(booking: Booking, world: World): void;
  told: string[];
};

test.each<Surprise>([
  {
    what: 'the host accepts the request',
    change: request,
    // Nobody has paid yet, so there is a reason to pick but no refund method.
    read: () => pick(REASON),
    meanwhile: (booking, world) => confirmBooking(world, booking, NOW),
    told: [
      'Your host had accepted your request by then. You paid $236.50 in cash.',
      'A total of $21.50 will be refunded in credits immediately.',
    ],
  },
  {
    what: 'nothing happens to the request',
    change: request,
    read: () => pick(REASON),
    meanwhile() {},
    told: ['You have not been charged.'],
  },
  {
    what: 'the approved booking is paid for on another phone',
    change: approved,
    read: () => pick(REASON),
    // The visit is 25 hours away, so everything comes back: 215.00 in cash and 21.50 in credits
    // make up the 236.50 paid.
    meanwhile: (booking, world) => confirmBooking(world, booking, NOW),
    told: [
      'Your booking had been paid for by then. You paid $236.50 in cash.',
      'A total of $215.00 will be refunded in cash and $21.50 in credits immediately.',
    ],
  },
  {
    what: 'the free period ends',
    // The visit is 25 hours away when the sheet opens. Two more hours leave about 23, and the free
    // period is over.
    meanwhile: () => jest.setSystemTime(Date.now() + 2 * HOUR),
    told: [
      'The free cancellation period was over by then. You paid $236.50 in cash.',
      'A total of $21.50 will be refunded in credits immediately.',
    ],
  },
  {
    what: 'Klarna keeps its fee',
    change: { cardId: 'klarna' },
    // Nothing needs to happen meanwhile: the fee alone makes the refund 11.83 less than the 236.50
    // paid.
    meanwhile() {},
    told: ['You paid $236.50 in cash.', 'A total of $224.67 will be refunded in cash.'],
  },
  {
    what: 'another phone cancels for credits',
    meanwhile: cancelForCredits,
    told: ['A total of $236.50 will be refunded in credits immediately.'],
  },
])('while the cancellation is on its way, $what: the guest reads what came of it', async (surprise) => {
  const { what, change, read = choose(/^Partial cash refund/), meanwhile, told } = surprise;
  // The title sets the start: rows with "request" in it open 5 hours ahead, the others 25.
  // Rewording a title can therefore change what its row tests.
  const { marketplace, booking } = await openSheet({ hoursAhead: what.includes('request') ? 5 : 25, change });
  await read();
  // The stall must be set before the press and cleared after `meanwhile`. That way the sheet's own
  // checks still see the old booking, and the change lands before the server handles the
  // cancellation.
  marketplace.faults.stall({ operation: 'cancelReservation' });
  await press('Confirm cancellation');
  meanwhile(booking, marketplace.world);
  marketplace.faults.clear();
  await settle();
  expect(screen.getByText('Your booking has been canceled.')).toBeTruthy();
  for (const text of told) expect(screen.getByText(text)).toBeTruthy();
  // The refund is told once, or not at all in the row where nothing was charged.
  expect(screen.queryAllByText(/^A total of/)).toHaveLength(
    told.some((text) => /^A total/.test(text)) ? 1 : 0,
  );
});

test('who tries again with the other method, after an answer that got lost, reads what the first try gives back', async () => {
  const { marketplace, sent } = await openSheet();
  const { faults } = marketplace;
  await choose(/^Credit refund/)();
  await press('Confirm cancellation');
  faults.stall({ operation: 'cancelReservation', ms: 10_000 });
  faults.lose({ operation: 'cancelReservation', hangUp: true });
  await press('Accept Lagunex Credits Refund');
  // The lookup after the lost answer fails too, so the sheet can't know that the first try worked
  // and shows an error.
  faults.fail({ operation: 'newReservationDetails' });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('There was an error cancelling the reservation')).toBeTruthy();

  fireEvent.press(screen.getByRole('radio', { name: /^Partial cash refund/ }));
  await press('Confirm cancellation');
  // Nothing is on offer for it any more, but what was read stays until the guest hears what came of it.
  expect(screen.getByRole('radio', { name: /^Partial cash refund/ })).toBeTruthy();

  faults.clear();
  await press('Confirm cancellation');
  expect(screen.getByText('Your booking has been canceled.')).toBeTruthy();
  expect(screen.getByText(/^A total of \$236\.50 will be refunded in credits/)).toBeTruthy();
  // The second method was never sent: once the booking can be read again, it turns out to be
  // cancelled already.
  expect(sent()).toHaveLength(1);
});

test.each([
  { when: 'before', isOnItsWay: false },
  { when: 'while', isOnItsWay: true },
])('a guest whose host cancels $when they do is led to the refund', async ({ isOnItsWay }) => {
  const { marketplace, booking } = await openSheet();
  const cancelAsHost = () =>
    cancelBooking(marketplace.world, booking, { by: 'host', at: NOW, reason: 'Repairs' });
  await choose(/^Partial cash refund/)();
  // If the host cancels before the press, reloading the booking reveals it and no request is
  // needed. Otherwise the request is already waiting when the host cancels. Both must end in the
  // same notice.
  if (isOnItsWay) marketplace.faults.stall({ operation: 'cancelReservation' });
  else cancelAsHost();
  await press('Confirm cancellation');
  if (isOnItsWay) cancelAsHost();
  marketplace.faults.clear();
  await settle();

  expect(screen.getByText('Your host has already canceled this booking.')).toBeTruthy();
  expect(screen.queryByText(/error/i)).toBeNull();
  await press('Choose a refund option');
  expect(screen.getByRole('button', { name: 'Accept Credits Refund' })).toBeTruthy();
});
