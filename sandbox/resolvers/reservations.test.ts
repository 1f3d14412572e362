/*
 * Takes a reservation through its steps over the GraphQL API: approval, decline, check-in and
 * cancellation, and what guest and host may each read about it. Every test opens a new marketplace
 * whose clock stands at NOW and bends one demo booking into the state it needs. Refusals are
 * checked for leaving no trace, and successes for their ledger entries and messages.
 */
import { enterFor } from '../booking/enterFor';
import { ledgerOf } from '../booking/ledger';
import { type Booking, BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const NOW = new Date('2027-06-21T19:00:00Z');
const CREDITS = 2000;

/** The demo guest's at the demo host's. */
function openBooking(change: Partial<Booking> = {}) {
  const marketplace = createMarketplace({ now: () => NOW });
  const { world } = marketplace;
  const hostId = demoUser(world, 'host').id;
  const booking = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === demoUser(world, 'guest').id &&
      status === BookingStatus.Confirmed &&
      listingById(world, listingId).hostId === hostId,
  );
  if (!booking) throw new Error('The demo guest has no booking at the demo host.');
  // The change is written into the world's own booking, so the API sees it and later changes show
  // on the same object.
  return { marketplace, world, booking: Object.assign(booking, change) };
}

/**
 * The mutations share one shape, except that a cancellation carries a reason as well.
 */
const act = async ({ marketplace, booking }: ReturnType<typeof openBooking>, field: string, as: DemoRole) => {
  const reason = field === 'cancelReservation' ? 'cancel_reason: "Rain"' : '';
  const query = `mutation { answer: ${field}(data: { booking_id: ${booking.id} ${reason} }) { status message } }`;
  return (await ask<{ answer: object }>(marketplace, query, { token: marketplace.signIn(as) })).data?.answer;
};

/**
 * An open request: the booking is still pending and was made at this very moment.
 */
const request = { status: BookingStatus.Pending, createdAt: NOW };

// Several rows sit on the edge: a stay that starts now has already begun, one that ends now is
// over, and check-in is still closed at one more than a day ahead.
test.each<[string, string, DemoRole, Partial<Booking>]>([
  ['Only the host', 'approveReservation', 'guest', request],
  ['Only the host', 'declineReservation', 'guest', request],
  ["can't be cancelled", 'cancelReservation', 'host', { status: BookingStatus.Completed }],
  ['already begun', 'cancelReservation', 'guest', { start: NOW }],
  ['Only your guest', 'checkInBooking', 'host', { start: shifted(NOW, HOUR) }],
  ["can't be checked in", 'checkInBooking', 'guest', { ...request, start: shifted(NOW, HOUR) }],
  ['stay is over', 'checkInBooking', 'guest', { start: shifted(NOW, -HOUR), end: NOW }],
  ['opens 24 hours', 'checkInBooking', 'guest', { start: shifted(NOW, DAY + 1) }],
])('refused with "%s", and nothing happens: %s by the %s', async (words, field, as, state) => {
  const opened = openBooking(state);
  // Kept as text, because the booking is changed in place and a reference would equal itself
  // whatever happened.
  const before = JSON.stringify(opened.booking);
  expect(await act(opened, field, as)).toEqual({
    status: expect.stringMatching('FAILED'),
    message: expect.stringContaining(words),
  });
  expect([JSON.stringify(opened.booking), ledgerOf(opened.world)]).toEqual([before, []]);
});

// Accepting turns the held amount into a charge and declining releases it, in both cases for the
// full total.
test.each([
  ['approveReservation', BookingStatus.Confirmed, 'charge', 'Daniel accepted the request'],
  ['declineReservation', BookingStatus.Declined, 'release', 'Daniel declined the request'],
])('a host answers a request once: %s', async (field, status, ending, words) => {
  const opened = openBooking(request);
  const { marketplace, world, booking } = opened;
  const amount = booking.price.total;
  // The hold has to exist first, as it is what the host's answer settles.
  enterFor(world, booking, { kind: 'hold', purpose: 'booking', amount, at: NOW });
  // Watched from here on, so the calls counted below come from the host's two answers.
  const publish = jest.spyOn(marketplace.channels, 'publish');
  expect(await act(opened, field, 'host')).toMatchObject({ status: expect.stringMatching('SUCCESSFUL') });
  expect(await act(opened, field, 'host')).toMatchObject({
    message: expect.stringMatching('no longer open'),
  });
  // Two entries and no more: the second answer, which was refused, moved no money.
  expect([booking.status, ledgerOf(world)]).toMatchObject([
    status,
    [
      { kind: 'hold', amount },
      { kind: ending, amount },
    ],
  ]);
  const message = expect.objectContaining({ message: expect.stringContaining(words), sender_id: 2 });
  // Also the full list, so the refused answer published nothing. The booking's update goes to the
  // host's channel, and the message to both sides.
  expect(publish.mock.calls).toEqual([
    ['private-reservation.2', 'booking.updated.host', { booking_id: booking.id }],
    ['private-chat.2', 'message.created', { message }],
    ['private-chat.1', 'message.created', { message }],
  ]);
});

test.each([
  'reservationDetails(id: $id) { id }',
  'listingDetailsByBooking(bookingId: $id) { __typename }',
  'bookingSpecialOffer(booking_id: $id) { id }',
])('somebody else’s booking is not to be found: %s', async (field) => {
  const { marketplace, world, booking } = openBooking();
  const read = (id: number) =>
    ask(marketplace, `{ ${field.replace('$id', `${id}`)} }`, { token: marketplace.signIn('guest') });
  const other = world.bookings.find(({ guestId }) => guestId !== booking.guestId);
  // The guest's own booking can be read, so the error below comes from whose booking it is and not
  // from the query.
  expect((await read(booking.id)).error).toBeUndefined();
  expect((await read(other?.id ?? 0)).error).toMatch("couldn't find this reservation");
});

test('the guest is told what paid how much, after a refund too, and the host is not', async () => {
  const { marketplace, world, booking } = openBooking({ cardId: 'card_1_visa' });
  // The credits are not part of the total: 20000 less Google Pay's 5000 leaves 15000 for the Visa
  // card, and the 2000 come on top.
  Object.assign(booking.price, { total: 20000, credits: CREDITS });
  enterFor(world, booking, {
    kind: 'charge',
    purpose: 'booking',
    amount: 5000,
    paidWith: 'google_pay',
    at: NOW,
  });
  const query = `{ answer: reservationDetails(id: ${booking.id}) { paymentBreakdown { displayLine } } }`;
  const read = async (as: DemoRole) =>
    (
      await ask<{ answer: { paymentBreakdown: { displayLine: string }[] } }>(marketplace, query, {
        token: marketplace.signIn(as),
      })
    ).data?.answer.paymentBreakdown.map(({ displayLine }) => displayLine);
  const paid = [
    expect.stringMatching(/^\$150\.00 paid with visa ending in 4242$/i),
    '$50.00 paid with Google Pay',
    '$20.00 paid with Lagunex credits',
  ];
  expect(await read('guest')).toEqual(paid);
  const { confirmedAt, status } = booking;
  // Back to an unanswered request, for which the whole total is told as held on the card and the
  // Google Pay line is gone. The credits line stays.
  Object.assign(booking, { ...request, confirmedAt: null });
  expect(await read('guest')).toEqual(['$200.00 held with Visa ending in 4242', ...paid.slice(-1)]);
  // Confirmed again, so that the cancellation below works on a paid booking.
  Object.assign(booking, { status, confirmedAt });
  const cancel = `mutation { cancelReservation(data: { booking_id: ${booking.id}, cancel_reason: "" }) { status } }`;
  await ask(marketplace, cancel, { token: marketplace.signIn('guest') });
  // A number in the refund shows that the cancellation gave something back, and still the lines
  // tell what was paid, unchanged.
  expect([booking.refund?.credits, await read('guest')]).toEqual([expect.any(Number), paid]);
  // The host gets an empty list rather than an error, whereas the refund offer below is refused
  // outright.
  expect(await read('host')).toEqual([]);
  const offer = `{ reservationRefundDetails(booking_id: ${booking.id}) { availableRefund { refundAmount } } }`;
  const { error } = await ask(marketplace, offer, { token: marketplace.signIn('host') });
  expect(error).toBe('Only the guest can see this refund.');
});

test('no refund is told of before the guest has chosen one', async () => {
  // The host has cancelled and the guest has not yet decided, so there is no amount that could be
  // told.
  const cancellation = { by: 'host', at: NOW, reason: '', compensation: 'NotSelected' } as const;
  const { marketplace, booking } = openBooking({ status: BookingStatus.Cancelled, cancellation });
  const query = `{ answer: reservationDetails(id: ${booking.id}) { cancelRefund { canceledAt } } }`;
  const { data } = await ask(marketplace, query, { token: marketplace.signIn('guest') });
  expect(data).toEqual({ answer: { cancelRefund: null } });
});

test('that the credits of a declined request are back is told to its guest alone', async () => {
  const opened = openBooking({ ...request, confirmedAt: null });
  const { marketplace, booking } = opened;
  // Set before the host declines, so there are credits to give back.
  booking.price.credits = CREDITS;
  await act(opened, 'declineReservation', 'host');
  const query = `{ answer: reservationDetails(id: ${booking.id}) { cancelRefund { creditsRefundAmount } } }`;
  const read = async (as: DemoRole) =>
    (await ask(marketplace, query, { token: marketplace.signIn(as) })).data;
  // A declined request is told under cancelRefund like a cancellation, with the credits in cents.
  expect(await read('guest')).toEqual({ answer: { cancelRefund: { creditsRefundAmount: CREDITS } } });
  expect(await read('host')).toEqual({ answer: { cancelRefund: null } });
});
