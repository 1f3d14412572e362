import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useEffect, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { GuestRefund } from '@/screens/App/refunds/choice/GuestRefund';
import { enterFor } from '../../../../../sandbox/booking/enterFor';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { cancelBooking, confirmBooking } from '../../../../../sandbox/booking/moveBooking';
import { planGuestCancellation } from '../../../../../sandbox/booking/planRefund';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { HOUR } from '../../../../../sandbox/data/time';
import type { World } from '../../../../../sandbox/data/World';
import { startTrial } from '../../../../../sandbox/passes/trialPass';
import { GuestCancelFlow, type GuestCancelFlowProps } from './GuestCancelFlow';

const NOW = new Date('2031-07-02T19:10:00Z');
/** Its host has not answered yet. */
const request = { status: BookingStatus.Pending, createdAt: NOW, confirmedAt: undefined };
/** Its host has agreed, and nobody has paid. */
const approved = { ...request, status: BookingStatus.Approved };

beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();
const calls: string[] = [];
const sheet = createRef<SheetHandle>();

type Opening = Omit<Partial<GuestCancelFlowProps>, 'reservation'> & {
  /** How long it still is to the start. */
  hoursAhead?: number;
  change?: Partial<Booking>;
  price?: Partial<Booking['price']>;
  answers?: SandboxOptions['answers'];
  isUnlisted?: boolean;
  /** The server doesn't name how the booking was paid. */
  isTacit?: boolean;
  /** A pass began with the booking. */
  hasTrial?: boolean;
  isMember?: boolean;
};

const page: { load?: (bookingId: number) => Promise<unknown> } = {};

function ReservationPage({ isTacit, ...props }: Opening) {
  const client = useApolloClient();
  const [reservation, setReservation] = useState<Reservation>();

  async function load(bookingId: number) {
    const told = await fetchReservation(client, bookingId);
    const latest = told && isTacit ? { ...told, paymentBreakdown: [] } : told;
    if (latest) setReservation(latest);
    return latest;
  }
  useEffect(() => {
    page.load = load;
  });

  if (!reservation) return null;
  const refresh = () => load(Number(reservation.id));
  return (
    <GuestCancelFlow
      sheetRef={sheet}
      reservation={reservation}
      onReschedule={() => calls.push('reschedule')}
      onContactHost={() => calls.push('contact')}
      refresh={refresh}
      onCancelled={() => {
        calls.push('cancelled');
        void refresh();
      }}
      {...props}
    />
  );
}

const settle = async () => {
  await settleSheets();
  // The button takes no second tap at first.
  await act(() => jest.advanceTimersByTimeAsync(200));
};

/** Over the demo guest's booking of $236.50, of which $21.50 are the service fee. Free until a day before. */
async function openSheet(opening: Opening = {}) {
  const { hoursAhead = 200, change, price, answers, isUnlisted, hasTrial, isMember, ...props } = opening;
  calls.length = 0;
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="ReservationDetails">{() => <ReservationPage {...props} />}</Stack.Screen>
      <Stack.Screen name="GuestRefund" component={GuestRefund} />
    </Stack.Navigator>,
    { as: 'guest', now: () => new Date(), answers, isTerse: isUnlisted },
  );
  if (isMember) act(() => userStore.getState().updateUser({ premium_state: 'ACTIVE' }));
  const { world, requests } = app.marketplace;
  const booking = world.bookings.find(({ price, guestId }) => guestId === 1 && price.total === 23650);
  if (!booking) throw new Error('The demo guest has no such booking.');
  const start = new Date(Date.now() + hoursAhead * HOUR);
  Object.assign(booking, { start, end: new Date(start.getTime() + 2 * HOUR) }, change);
  Object.assign(booking.price, price);
  if (isUnlisted) listingById(world, booking.listingId).status = ListingStatus.Rejected;
  const [hostPass] = world.passes;
  if (hasTrial && hostPass) startTrial(world, hostPass, booking);
  for (const { price: amount, cardId: paidWith } of booking.services ?? [])
    enterFor(world, booking, { kind: 'charge', purpose: 'service', amount, paidWith, at: NOW });
  await act(async () => page.load?.(booking.id));
  act(() => sheet.current?.present());
  await settle();

  return {
    ...app,
    booking,
    guest: demoUser(world, 'guest'),
    sent: () =>
      requests
        .filter(({ operationName }) => operationName === 'cancelReservation')
        .map(({ variables }) => (variables as { data: object }).data),
  };
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}
async function pick(name: RegExp | string) {
  fireEvent.press(screen.getByRole('radio', { name }));
  await press('Next');
}

const REASON = "This day didn't work out";

test.each([
  {
    method: 'credits',
    change: {},
    choose: () => press('Confirm cancellation').then(() => press('Accept Lagunex Credits Refund')),
    refund_type: { refund_type: 'Credits' },
    refundAmount: 236.5,
    outcome: 'A total of $236.50 will be refunded in credits.',
  },
  {
    method: 'cash',
    change: {},
    choose() {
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
      expect(screen.getByRole('radio', { name: /^Credit refund/, disabled: true })).toBeTruthy();
      return press('Confirm cancellation');
    },
    refund_type: {},
    refundAmount: 224.67,
    outcome: 'A total of $224.67 will be refunded in cash.',
  },
])('in time, everything comes back as $method', async ({ method, choose, refund_type, outcome, ...way }) => {
  const track = watchEvents();
  const { booking, sent } = await openSheet({ change: way.change });
  await pick(REASON);
  await pick(/^Continue with refund/);
  await choose();

  expect(screen.getByText('Your booking has been canceled.')).toBeTruthy();
  expect(screen.getByText(outcome)).toBeTruthy();
  expect(booking.status).toBe(BookingStatus.Cancelled);
  expect(calls).toEqual(['cancelled']);
  expect(sent()).toEqual([
    { booking_id: booking.id, cancel_reason: REASON, cancel_reason_message: REASON, ...refund_type },
  ]);
  expect(track).toHaveBeenCalledWith(
    'guestPressedToConfirmCancellation',
    expect.objectContaining({
      isCredit: method === 'credits',
      refundAmount: way.refundAmount,
      isWithinPolicy: true,
    }),
  );
  expect(track.mock.calls.filter(([name]) => name === 'guestSelectedRefundType')).toHaveLength(
    method === 'cash' ? 2 : 1,
  );
});

test('too late, the service fee alone comes back, and the host reads why', async () => {
  const { booking, guest, sent } = await openSheet({ hoursAhead: 23 });
  const before = guest.credit;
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
  expect(screen.queryByText(/policy|another day|full/i)).toBeNull();
  await press('Confirm cancellation');
  await press('Accept Lagunex Credits Refund');
  expect(screen.getByText(/^A total of \$21\.50 will be refunded in credits/)).toBeTruthy();
  expect(sent()).toHaveLength(1);
});

test('an approved booking that nobody has paid for costs nothing, and gives back the credits that it took', async () => {
  const { booking, guest, sent } = await openSheet({
    hoursAhead: 5,
    change: { ...approved, ...pass },
    price: { total: 21650, credits: 2000 },
  });
  const before = guest.credit;
  await pick('Host asked us to cancel');
  expect(screen.getByText("Your booking will be cancelled and you won't be charged")).toBeTruthy();
  expect(screen.getByText('The $20.00 in credits that you used come back immediately')).toBeTruthy();
  expect(screen.getByText(BACK)).toBeTruthy();
  expect(screen.queryAllByText(/refund|You paid/i)).toHaveLength(1);
  await press('Confirm cancellation');
  expect(screen.getByText('You have not been charged.')).toBeTruthy();
  expect(screen.getByText(/^Hours have been refunded to your Pass\./)).toBeTruthy();
  expect(screen.getByText('A total of $20.00 will be refunded in credits immediately.')).toBeTruthy();
  expect([booking.status, guest.credit - before]).toEqual([BookingStatus.Cancelled, 2000]);
  expect(sent()).toEqual([expect.not.objectContaining({ refund_type: expect.anything() })]);
});

const lifeguard = {
  id: 1,
  kind: 'lifeguard',
  providerId: 1,
  providerName: 'Ana',
  price: 7000,
  cardId: 'card_1_visa',
} as const;
const pass = { guestPassId: 1, passHours: 2 };

test.each([
  {
    paid: 'a card, and a lifeguard',
    change: { services: [lifeguard] },
    price: {},
    read: ['Your credit balance will increase by $21.50!', 'You will receive a refund of $70.00'],
    outcome: 'A total of $70.00 will be refunded in cash and $21.50 in credits immediately.',
    back: { refund: 7000, credit: 2150, hours: 0 },
  },
  {
    paid: 'a pass, and a lifeguard',
    change: { ...pass, services: [lifeguard] },
    price: { total: 0, serviceFee: 0 },
    read: ['You will receive a refund of $70.00', 'Additionally, 2 hours will be refunded to your Pass.'],
    outcome: 'A total of $70.00 will be refunded in cash.',
    back: { refund: 7000, credit: 0, hours: 2 },
  },
  {
    paid: 'a pass, and credits for the rest',
    change: pass,
    price: { total: 0, serviceFee: 400, credits: 4400 },
    read: [
      'Your credit balance will increase by $4.00!',
      /^You've spent 2 Pass hours .* forfeit these hours\.$/,
    ],
    outcome: 'A total of $4.00 will be refunded in credits immediately.',
    back: { refund: 0, credit: 400, hours: 0 },
  },
])('too late, who paid with $paid reads what still comes back', async ({ read, outcome, back, ...way }) => {
  const { marketplace, booking } = await openSheet({ hoursAhead: 23, ...way });
  const { world } = marketplace;
  const hoursLeft = () => world.guestPasses.find(({ id }) => id === pass.guestPassId)?.hoursLeft ?? 0;
  const before = hoursLeft();
  await pick(REASON);
  await pick(/^Continue/);
  const cash = screen.queryByRole('radio', { name: /^Cash refund/ });
  if (cash) fireEvent.press(cash);
  for (const text of read) expect(screen.getByText(text)).toBeTruthy();
  await press('Confirm cancellation');

  expect(screen.getByText(outcome)).toBeTruthy();
  const sumOf = (kind: string) =>
    ledgerOf(world).reduce(
      (sum, entry) => (entry.bookingId === booking.id && entry.kind === kind ? sum + entry.amount : sum),
      0,
    );
  expect({ refund: sumOf('refund'), credit: sumOf('credit'), hours: hoursLeft() - before }).toEqual(back);
});

test.each([
  {
    what: 'whose membership has waived the fee reads of none',
    price: { total: 21500, serviceFee: 0 },
    cash: /^Cash refund/,
    notes: 0,
  },
  {
    what: 'who paid it all the same reads that it comes back as credits',
    price: {},
    cash: /^Partial cash refund/,
    notes: 1,
  },
])('a member $what', async ({ price, cash, notes }) => {
  await openSheet({ isMember: true, price });
  await pick(REASON);
  expect(screen.queryAllByText(/Service fees are refunded in credits/)).toHaveLength(notes);
  await pick(/^Continue with refund/);
  expect(screen.getByRole('radio', { name: cash })).toBeTruthy();
});

test('a member who is too late reads of no fee beside what the lifeguard cost', async () => {
  await openSheet({ hoursAhead: 5, isMember: true, price: noFee, change: { services: [lifeguard] } });
  await pick(REASON);
  await pick(/^Continue without refund/);
  expect(screen.getByText('You will receive a refund of $70.00')).toBeTruthy();
  expect(screen.queryByText(/service fee is refundable/)).toBeNull();
});

const FREE = 'No charges were made for this reservation.';
const LOST = /^You've spent 2 Pass hours .* forfeit these hours\.$/;
const BACK = '2 hours will be refunded to your Pass.';
const UNKNOWN = /whether they come back/;
const NOTHING = 'You are not eligible for a refund from the host.';
const noFee = { total: 21500, serviceFee: 0 };

test.each<{
  what: string;
  opening: Opening;
  read: (string | RegExp)[];
  hours?: number;
  namesPrice?: boolean;
}>([
  { what: 'a code paid for it', opening: { price: { total: 0, serviceFee: 0 } }, read: [FREE] },
  {
    what: 'a pass paid for it',
    opening: { change: pass, price: { total: 0, serviceFee: 0 } },
    read: [FREE, BACK],
    hours: 2,
  },
  {
    what: 'a pass paid for a part, in time',
    opening: { hoursAhead: 200, change: pass },
    read: [BACK],
    hours: 2,
  },
  { what: 'a pass paid for a part, too late', opening: { change: pass }, read: [LOST] },
  {
    what: 'a pass paid for all but the fee, which comes back in any case',
    opening: { change: pass, price: { total: 2150 } },
    read: [UNKNOWN],
  },
  { what: 'a pass began with it', opening: { hasTrial: true }, read: ['Your Pass will be canceled'] },
  { what: 'a member, who pays no fee, is too late', opening: { price: noFee }, read: [NOTHING] },
  {
    what: 'a pass paid for a part of what a member loses',
    opening: { change: pass, price: noFee },
    read: [NOTHING, LOST],
  },
  {
    what: 'nobody names what a member has paid',
    opening: { change: pass, price: noFee, isTacit: true },
    read: [NOTHING, LOST],
  },
  {
    what: 'nobody names the credits that were paid beside a pass',
    opening: { change: pass, price: { total: 0, serviceFee: 400, credits: 4400 }, isTacit: true },
    read: [UNKNOWN],
    namesPrice: false,
  },
])('once the listing is gone, and $what, the guest reads what becomes of it', async (row) => {
  const { opening, read, hours = 0, namesPrice = !read.includes(FREE) } = row;
  const { marketplace, booking, sent } = await openSheet({ hoursAhead: 5, isUnlisted: true, ...opening });
  const hoursLeft = () =>
    marketplace.world.guestPasses.find(({ id }) => id === pass.guestPassId)?.hoursLeft ?? 0;
  const before = hoursLeft();
  await pick(REASON);
  for (const text of read) expect(screen.getByText(text)).toBeTruthy();
  const hasChoice = !read.includes(FREE) && !read.includes(NOTHING);
  expect(screen.queryAllByRole('radio', { name: /refund/ })).toHaveLength(hasChoice ? 2 : 0);
  expect(screen.queryAllByText(/credit/i).length > 0).toBe(hasChoice);
  expect(screen.queryAllByText(/^You paid/)).toHaveLength(namesPrice ? 1 : 0);
  await press('Confirm cancellation');
  if (hasChoice) await press('Accept Lagunex Credits Refund');
  expect([booking.status, hoursLeft() - before]).toEqual([BookingStatus.Cancelled, hours]);
  expect(sent()).toEqual([
    hasChoice
      ? expect.objectContaining({ refund_type: 'Credits' })
      : expect.not.objectContaining({ refund_type: expect.anything() }),
  ]);
});

test('a refund that ends while the sheet is open is told before anything is cancelled', async () => {
  const { sent } = await openSheet({ hoursAhead: 25 });
  await pick(REASON);
  await pick(/^Continue with refund/);
  jest.setSystemTime(Date.now() + 2 * HOUR);
  await press('Confirm cancellation');
  await press('Accept Lagunex Credits Refund');

  expect(screen.getByText('Your refund has changed')).toBeTruthy();
  expect(screen.getByText('This booking is ineligible for a refund.')).toBeTruthy();
  expect(sent()).toEqual([]);
});

test.each([
  { before: 'a request', change: request, told: 'Your host has accepted your request' },
  { before: 'an approved booking', change: approved, told: 'Your booking has been paid for' },
])('nobody is told that $before costs nothing once it is paid', async ({ change, told }) => {
  const { marketplace, booking, sent } = await openSheet({ hoursAhead: 5, change });
  await pick('Host asked us to cancel');
  expect(screen.getByText(/ will be cancelled and you won't be charged$/)).toBeTruthy();
  confirmBooking(marketplace.world, booking, NOW);
  await press('Confirm cancellation');
  expect(screen.getByText(told)).toBeTruthy();
  expect(screen.getByRole('radio', { name: /^Continue without refund/ })).toBeTruthy();
  expect(sent()).toEqual([]);
});

test('who has read what comes back of a booking that was just paid for is not stopped again', async () => {
  const { marketplace, booking, sent } = await openSheet({
    hoursAhead: 5,
    change: approved,
    isUnlisted: true,
  });
  await pick(REASON);
  confirmBooking(marketplace.world, booking, NOW);
  await press('Confirm cancellation');
  expect(screen.getByText('Your booking has been paid for')).toBeTruthy();
  expect(screen.getByText('Your credit balance will increase by $21.50!')).toBeTruthy();
  await press('Confirm cancellation');
  await press('Accept Lagunex Credits Refund');
  expect(screen.queryByText('Your refund has changed')).toBeNull();
  expect(sent()).toHaveLength(1);
});

test('what comes back is unknown until the server tells it', async () => {
  const offer = { operation: 'reservationRefundDetails', message: 'The server sleeps.' };
  const { marketplace } = await openSheet();
  marketplace.faults.fail(offer);
  act(() => sheet.current?.dismiss());
  await settle();
  act(() => sheet.current?.present());
  await settle();
  await pick(REASON);
  expect(screen.queryByRole('radio', { name: /^Continue/ })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();

  marketplace.faults.clear();
  await press('Try again');
  expect(screen.getByRole('radio', { name: /^Continue with refund/ })).toBeTruthy();
});

test('a paid booking without a refund is not called free', async () => {
  const nothing = {
    alreadyRefunded: { chargesRefundAmount: 0, creditsRefundAmount: 0 },
    availableRefund: {
      chargesToRefund: 0,
      creditsToRefund: 0,
      fullRefund: false,
      refundAmount: 0,
      klarnaFees: 0,
      serviceFeesInCredits: 0,
    },
  };
  await openSheet({ hoursAhead: 5, answers: { reservationRefundDetails: nothing } });
  await pick(REASON);
  expect(screen.getByRole('radio', { name: /^Continue without refund/ })).toBeTruthy();
  expect(screen.queryByText('No charges were made for this reservation.')).toBeNull();
});

test('a refusal is told, and a lost answer looked up', async () => {
  const { marketplace, booking, sent } = await openSheet({ hoursAhead: 5 });
  await pick(REASON);
  await pick(/^Continue without refund/);
  const operation = 'cancelReservation';
  marketplace.faults.fail({ operation, times: 1, message: 'The books are being closed.' });
  await press('Confirm cancellation');
  expect(screen.getByText('There was an error cancelling the reservation')).toBeTruthy();
  expect(screen.getByText('The books are being closed.')).toBeTruthy();
  expect(calls).toEqual([]);

  marketplace.faults.lose({ operation });
  await press('Confirm cancellation');
  expect(screen.getByText('Your booking has been canceled.')).toBeTruthy();
  expect(booking.status).toBe(BookingStatus.Cancelled);
  expect(calls).toEqual(['cancelled']);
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
const choose = (refund: RegExp) => async () => {
  await pick(REASON);
  await pick(/^Continue/);
  const method = screen.queryByRole('radio', { name: refund });
  if (method) fireEvent.press(method);
};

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
    meanwhile: (booking, world) => confirmBooking(world, booking, NOW),
    told: [
      'Your booking had been paid for by then. You paid $236.50 in cash.',
      'A total of $215.00 will be refunded in cash and $21.50 in credits immediately.',
    ],
  },
  {
    what: 'the free period ends',
    meanwhile: () => jest.setSystemTime(Date.now() + 2 * HOUR),
    told: [
      'The free cancellation period was over by then. You paid $236.50 in cash.',
      'A total of $21.50 will be refunded in credits immediately.',
    ],
  },
  {
    what: 'Klarna keeps its fee',
    change: { cardId: 'klarna' },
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
  const { marketplace, booking } = await openSheet({ hoursAhead: what.includes('request') ? 5 : 25, change });
  await read();
  marketplace.faults.stall({ operation: 'cancelReservation' });
  await press('Confirm cancellation');
  meanwhile(booking, marketplace.world);
  marketplace.faults.clear();
  await settle();
  expect(screen.getByText('Your booking has been canceled.')).toBeTruthy();
  for (const text of told) expect(screen.getByText(text)).toBeTruthy();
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
  expect(sent()).toEqual([]);
  await press('Confirm cancellation');
  expect(booking.status).toBe(BookingStatus.Cancelled);
});

test('who needs another day, or was asked by the host, cancels nothing', async () => {
  const { sent } = await openSheet();
  await pick(REASON);
  await press('Next');
  expect(calls).toEqual(['reschedule']);
  await press('Go back');
  await pick('Host asked us to cancel');
  await press('Contact host');
  expect(calls).toEqual(['reschedule', 'contact']);
  expect(screen.queryByRole('button', { name: 'Contact host' })).toBeNull();
  expect(sent()).toEqual([]);
});

test('who booked a court reads of a space, and the server hears the reason that it knows', async () => {
  const { sent } = await openSheet({ change: { ...request, listingId: 2 } });
  await pick('I booked this space by accident');
  await press('Confirm cancellation');
  expect(sent()).toMatchObject([{ cancel_reason: 'I booked this pool by accident' }]);
});
