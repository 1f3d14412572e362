/*
 * Drives the guest's cancellation sheet against the sandbox's world. Each test opens the sheet for
 * a booking paid in some way, picks a reason and mostly goes on to a confirmation, then compares
 * what the guest reads with what was sent, or with what the ledger and the pass show afterwards.
 * The clock stands at NOW, so hoursAhead decides on which side of the policy a booking falls.
 * Prices are in cents: 2150 is read as $21.50.
 */
import {
  approved,
  lifeguard,
  NOW,
  type Opening,
  openSheet,
  pass,
  pick,
  press,
  REASON,
  request,
  settle,
  sheet,
} from '@testing/openCancellation';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { userStore } from '@/core/stores/userStore';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { confirmBooking } from '../../../../../sandbox/booking/moveBooking';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { HOUR } from '../../../../../sandbox/data/time';

// The three functions left real let promises settle while the clock stands still. Otherwise
// awaiting the sheet could hang.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

// Each row pairs the texts with the amounts that must really move. In the last one, 4400 was paid
// in credits but just the fee of 400 comes back, and the 2 Pass hours are lost. An empty price
// keeps the default of openSheet.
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
  // Looks the pass up anew at each call, since the cancellation changes it in the world. Without a
  // pass it gives 0 before and after, and so a difference of 0.
  const hoursLeft = () => world.guestPasses.find(({ id }) => id === pass.guestPassId)?.hoursLeft ?? 0;
  const before = hoursLeft();
  await pick(REASON);
  // Holds for the row paid by the pass as well, whichever of the box's two sentences it gets.
  expect(screen.queryByText(/within the grace period/)).toBeNull();
  await pick(/^Continue/);
  // The radio exists just where a method can be chosen. There cash has to be pressed, because
  // credits would bring up another sheet before the cancellation.
  const cash = screen.queryByRole('radio', { name: /^Cash refund/ });
  if (cash) fireEvent.press(cash);
  for (const text of read) expect(screen.getByText(text)).toBeTruthy();
  await press('Confirm cancellation');

  expect(screen.getByText(outcome)).toBeTruthy();
  // Adds up entries of this booking and this kind, so a refund split over several entries still
  // counts as one sum, and other bookings in the world don't disturb it.
  const sumOf = (kind: string) =>
    ledgerOf(world).reduce(
      (sum, entry) => (entry.bookingId === booking.id && entry.kind === kind ? sum + entry.amount : sum),
      0,
    );
  // Comparing the three together also proves that what must not come back is 0.
  expect({ refund: sumOf('refund'), credit: sumOf('credit'), hours: hoursLeft() - before }).toEqual(back);
});

// The fee decides, not the membership: with a fee of 0 the whole price can go back as cash, while
// a paid fee returns as credits and makes the cash refund partial.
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
  // Both patterns are anchored at the start, so "Partial cash refund" can't pass for "Cash
  // refund".
  expect(screen.getByRole('radio', { name: cash })).toBeTruthy();
});

test('a member who is too late reads of no fee beside what the lifeguard cost', async () => {
  // noFee is declared further down, which works because this body runs after the whole module has
  // been evaluated.
  await openSheet({ hoursAhead: 5, isMember: true, price: noFee, change: { services: [lifeguard] } });
  await pick(REASON);
  await pick(/^Continue without refund/);
  expect(screen.getByText('You will receive a refund of $70.00')).toBeTruthy();
  expect(screen.queryByText(/service fee is refundable/)).toBeNull();
});

/**
 * The rows below must use these constants and not equal literals: the test asks
 * read.includes(...), which compares a regular expression by identity.
 */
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
  /**
   * Pass hours that come back, 0 where a row leaves it out.
   */
  hours?: number;
  /**
   * Whether a line with the paid price is expected. Left out, it follows from the texts: yes,
   * unless the booking was free.
   */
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
  // The row is spread last, so its hoursAhead of 200 wins over the 5 given here. Without a listing
  // there is no step for another day, and the reason leads straight to the confirmation.
  const { marketplace, booking, sent } = await openSheet({ hoursAhead: 5, isUnlisted: true, ...opening });
  const hoursLeft = () =>
    marketplace.world.guestPasses.find(({ id }) => id === pass.guestPassId)?.hoursLeft ?? 0;
  const before = hoursLeft();
  await pick(REASON);
  for (const text of read) expect(screen.getByText(text)).toBeTruthy();
  // A free booking and one that returns nothing offer no method, so there must be neither refund
  // radios nor a word about credits.
  const hasChoice = !read.includes(FREE) && !read.includes(NOTHING);
  expect(screen.queryAllByRole('radio', { name: /refund/ })).toHaveLength(hasChoice ? 2 : 0);
  expect(screen.queryAllByText(/credit/i).length > 0).toBe(hasChoice);
  expect(screen.queryAllByText(/^You paid/)).toHaveLength(namesPrice ? 1 : 0);
  await press('Confirm cancellation');
  // Credits are preselected in these rows, and confirming them takes a second sheet.
  if (hasChoice) await press('Accept Lagunex Credits Refund');
  expect([booking.status, hoursLeft() - before]).toEqual([BookingStatus.Cancelled, hours]);
  // expect.anything() matches neither null nor undefined, so the negated form accepts a request
  // whose refund_type is missing or empty. The array with one entry also rules out a second
  // request.
  expect(sent()).toEqual([
    hasChoice
      ? expect.objectContaining({ refund_type: 'Credits' })
      : expect.not.objectContaining({ refund_type: expect.anything() }),
  ]);
});

test('on a Canadian phone, US dollars go back as money unless the guest takes credits', async () => {
  // The region is global and outlives this test, so it is set back below before the next ones run.
  Localization().setGlobalRegion(Region.CA);
  const { sent } = await openSheet();
  await pick(REASON);
  await pick(/^Continue with refund/);
  // Without its first letter the pattern fits both "Cash refund" and "Partial cash refund".
  const money = screen.getByRole('radio', { name: /ash refund/ });
  expect(money).toBeChecked();
  // The credits count as Canadian dollars from now on.
  expect(money).toHaveTextContent(/USD \$215\.00 refunded to .*\. \$21\.50 refunded in credits/);
  expect(screen.getByRole('radio', { name: /^Credit refund/ })).not.toHaveTextContent(/Recommended/);
  await press('Confirm cancellation');
  Localization().setGlobalRegion(Region.US);
  // Money is what a request without a refund_type asks for here.
  expect(sent()).toEqual([expect.not.objectContaining({ refund_type: expect.anything() })]);
});

test('whom the host has blocked is offered no other day', async () => {
  const { booking, marketplace, sent } = await openSheet();
  const { hostId } = listingById(marketplace.world, booking.listingId);
  // The block comes after the sheet has opened, so it also shows that the steps follow the store.
  // act lets the components render with it before the reason is picked.
  act(() => userStore.getState().updateUser({ blocked_by_user_ids: [hostId] }));
  await pick(REASON);
  expect(screen.queryByText('Reschedule')).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: /ash refund/ }));
  await press('Confirm cancellation');
  expect(sent()).toHaveLength(1);
});

test('a refund that ends while the sheet is open is told before anything is cancelled', async () => {
  const { sent } = await openSheet({ hoursAhead: 25 });
  await pick(REASON);
  await pick(/^Continue with refund/);
  // Moves the clock without firing timers. The booking was 25 hours ahead and is now 23, which is
  // past the limit, while the sheet still holds the terms it loaded earlier.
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
  // For an unpaid booking this reason leads to the notice about the request, and not to the step
  // that suggests contacting the host.
  await pick('Host asked us to cancel');
  expect(screen.getByText(/ will be cancelled and you won't be charged$/)).toBeTruthy();
  // Pays in the sandbox behind the sheet's back: the app still holds the old status until it tries
  // to cancel.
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
  // The first confirmation comes from the notice for unpaid bookings, which showed no refund, and
  // so it is stopped. The second comes after the amounts were read and must go through, with one
  // request in total.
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
  // openSheet has already presented the sheet. Closing and presenting it again makes it ask for
  // the terms while the fault is set.
  act(() => sheet.current?.dismiss());
  await settle();
  act(() => sheet.current?.present());
  await settle();
  await pick(REASON);
  expect(screen.queryByRole('radio', { name: /^Continue/ })).toBeNull();
  // Without terms there must be no way on, or the guest could confirm unseen amounts.
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();

  marketplace.faults.clear();
  await press('Try again');
  expect(screen.getByRole('radio', { name: /^Continue with refund/ })).toBeTruthy();
});

test('a paid booking without a refund is not called free', async () => {
  // Every amount is 0, just as for a free booking. What tells them apart is that something was
  // paid, so the step must offer to go on "without refund".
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
