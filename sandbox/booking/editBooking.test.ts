import { type Booking, BookingStatus } from '../data/Booking';
import { isOffered } from '../data/Listing';
import { demoUser, listingById } from '../data/lookups';
import { HOUR, MINUTE, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';
import { startTrial, trialOf } from '../passes/trialPass';
import { priceBooking } from '../pricing/priceBooking';
import { ledgerOf } from './ledger';
import { paymentIntentsOf, settlePayment } from './paymentIntents';

// Monday noon in Los Angeles.
let now: Date;
let marketplace: Marketplace;
/** Of the demo guest: one runs, one is still ahead, and one is at the demo host's. */
let running: Booking;
let ahead: Booking;
let between: Booking;

beforeEach(() => {
  now = new Date('2027-06-21T19:00:00Z');
  marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  const find = (test: (booking: Booking) => boolean) => {
    const found = world.bookings.find(
      (booking) =>
        booking.guestId === guest.id && booking.status === BookingStatus.Confirmed && test(booking),
    );
    if (!found) throw new Error('There is no such booking.');
    return found;
  };
  const isAtDemoHost = ({ listingId }: Booking) => listingById(world, listingId).hostId === 2;
  running = find(({ start, end }) => start < now && now < end);
  between = find(isAtDemoHost);
  ahead = find((each) => each.start > shifted(now, 48 * HOUR) && !isAtDemoHost(each) && !each.change);
});

interface Answer {
  status: string;
  message: string | null;
  payment_client_secret?: string | null;
}

async function send(field: string, data: object, as: DemoRole = 'guest') {
  const input = {
    editBooking: 'EditBookingInput',
    approveEditReservation: 'ApproveEditReservationInput',
    declineEditReservation: 'DeclineEditReservationTypeInput',
    cancelEditReservationRequest: 'CancelEditReservationRequestInput',
    cancelReservation: 'CancelReservationInput',
  }[field];
  const secret = /^(edit|approve)/.test(field) ? 'payment_client_secret' : '';
  const { data: answer, error } = await ask<{ answer: Answer }>(
    marketplace,
    `mutation ($data: ${input}!) { answer: ${field}(data: $data) { status message ${secret} } }`,
    { token: marketplace.signIn(as), variables: { data } },
  );
  return answer?.answer ?? { status: 'ERROR', message: error ?? null };
}

const movements = () => ledgerOf(marketplace.world).map(({ kind, amount }) => [kind, amount]);
const shortened = ({ start, end }: Booking) => ({
  start_datetime: start.toISOString(),
  end_datetime: shifted(end, -HOUR).toISOString(),
});
const cardOf = () => demoUser(marketplace.world, 'guest').cards[0]?.id;

test('a stay that runs goes on for an hour, which is paid once however often it is asked for', async () => {
  const before = running.price.total;
  listingById(marketplace.world, running.listingId).instantUpTo = 0;
  const wish = {
    booking_id: running.id,
    end_datetime: shifted(running.end, HOUR).toISOString(),
    payment_source_id: cardOf(),
    // Only a host sets these.
    special_offer_price: 1,
    host_discount: 100,
  };
  expect(await send('editBooking', wish)).toMatchObject({ status: 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL' });
  expect(await send('editBooking', wish)).toMatchObject({ status: 'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL' });
  expect(running.price.total).toBeGreaterThan(before);
  expect(movements()).toEqual([['charge', running.price.total - before]]);
  expect(running.former?.terms.price.total).toBe(before);
});

test('a payment on the phone decides whether the change comes about', async () => {
  const wish = { booking_id: running.id, adult_guests: running.party.adults + 3, is_apple_google_pay: true };
  const pay = async (outcome: 'approved' | 'declined') => {
    const { status, payment_client_secret: secret } = await send('editBooking', wish);
    expect([status, settlePayment(marketplace, secret ?? '', outcome)]).toEqual([
      'WAITING_FOR_GOOGLE_APPLE_PAYMENT',
      true,
    ]);
    expect(settlePayment(marketplace, secret ?? '', outcome)).toBe(false);
  };
  const before = running.price.total;
  await pay('declined');
  expect([running.party.adults, running.change, movements()]).toEqual([2, undefined, []]);
  const { payment_client_secret: former } = await send('editBooking', wish);
  await send('editBooking', wish);
  expect(settlePayment(marketplace, former ?? '', 'approved')).toBe(false);
  now = shifted(now, 10 * MINUTE);
  await send('cancelEditReservationRequest', { booking_id: running.id });
  expect([running.party.adults, running.change, movements()]).toEqual([2, undefined, []]);
  await pay('approved');
  expect(running.party.adults).toBe(5);
  expect(movements()).toEqual([['charge', running.price.total - before]]);
  expect(paymentIntentsOf(marketplace.world).at(-1)?.amount).toBe(running.price.total - before);
});

test('the other side answers a change, and nobody their own', async () => {
  const total = between.price.total;
  const wish = { booking_id: between.id, adult_guests: 14, payment_source_id: cardOf() };
  expect((await send('editBooking', wish)).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  expect(movements()).toEqual([['hold', expect.any(Number)]]);
  const yes = { booking_id: between.id };
  expect((await send('approveEditReservation', yes)).status).toBe('APPROVE_BOOKING_FAILED');
  expect((await send('cancelEditReservationRequest', yes, 'host')).status).toBe(
    'CANCEL_BOOKING_UPDATE_FAILED',
  );

  now = shifted(now, HOUR);
  expect((await send('declineEditReservation', yes, 'host')).status).toBe('EDIT_BOOKING_DECLINED_SUCCESSFUL');
  expect([between.price.total, movements().at(-1)?.[0]]).toEqual([total, 'release']);

  const { payment_client_secret: secret } = await send('editBooking', { ...wish, is_apple_google_pay: true });
  expect((await send('approveEditReservation', yes, 'host')).message).toMatch(/no longer open/);
  expect(settlePayment(marketplace, secret ?? '', 'approved')).toBe(true);
  expect(settlePayment(marketplace, secret ?? '', 'declined')).toBe(false);
  expect((await send('approveEditReservation', yes, 'host')).status).toBe('APPROVE_BOOKING_SUCCESSFUL');
  expect(movements().at(-1)).toEqual(['charge', between.price.total - total]);
  expect((await send('approveEditReservation', yes, 'host')).message).toMatch(/no longer open/);

  const fewer = { booking_id: between.id, adult_guests: 2 };
  expect((await send('editBooking', fewer, 'host')).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  expect(between.party.adults).toBe(14);
  expect((await send('editBooking', fewer)).message).toMatch(/already waiting/);
  expect((await send('approveEditReservation', yes)).status).toBe('APPROVE_BOOKING_SUCCESSFUL');
  expect(between.party.adults).toBe(2);

  await send('editBooking', { booking_id: between.id, adult_guests: 14 }, 'host');
  const unpaid = { ...yes, payment_source_id: 'made-up' };
  expect((await send('approveEditReservation', unpaid)).message).toMatch(/saved cards/);
  expect(between.party.adults).toBe(2);
});

test('a change that nobody answers is forgotten after a day, and its money released', async () => {
  await send('editBooking', { booking_id: between.id, adult_guests: 14, payment_source_id: cardOf() });
  now = shifted(now, 24 * HOUR);
  const late = await send('approveEditReservation', { booking_id: between.id }, 'host');
  expect(late.message).toMatch(/no longer open/);
  expect(movements().map(([kind]) => kind)).toEqual(['hold', 'release']);
});

test('a shorter stay gives the difference back, and the clock answers for hosts who are not there', async () => {
  const total = ahead.price.total;
  // So late, a guest can still add to a stay without asking.
  now = shifted(ahead.start, -20 * HOUR);
  const wish = { booking_id: ahead.id, ...shortened(ahead) };
  listingById(marketplace.world, ahead.listingId).availability.minHours = 1;
  listingById(marketplace.world, ahead.listingId).instantUpTo = 0;
  expect((await send('editBooking', wish)).status).toBe('EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL');
  now = shifted(now, MINUTE);
  await send('cancelEditReservationRequest', { booking_id: ahead.id });
  expect(ahead.price.total).toBeLessThan(total);
  expect(movements()).toEqual([['refund', total - ahead.price.total]]);
});

test('a change keeps what was taken off the booking, and the extras that it has', async () => {
  const { world } = marketplace;
  const listing = listingById(world, between.listingId);
  const extra = listing.amenities.find((offer) => isOffered(offer) && offer.price > 0);
  const pass = world.passes.find(({ listingId }) => listingId === listing.id);
  if (!extra || !pass) throw new Error('The pool has no extras, or no pass.');
  between.amenityIds = [extra.id];
  const { createdAt: bookedAt } = between;
  between.price = priceBooking(listing, { ...between, bookedAt, hostDiscount: 20, upsell: pass });
  startTrial(world, pass, between);
  extra.enabled = false;

  expect((await send('editBooking', { booking_id: between.id, ...shortened(between) })).status).toMatch(
    'INSTANT',
  );
  expect(between.price.extras).toMatchObject([{ title: extra.amenity.name }]);
  expect(between.price.cuts.map(({ kind }) => kind)).toEqual(expect.arrayContaining(['host', 'upsell']));
  expect(trialOf(world, between)?.paid).toBe(between.price.total);
});

/** Of the one that runs, unless it names another. */
test.each<[string, (booking: Booking) => object, DemoRole]>([
  ['up to', () => ({ adult_guests: 200 }), 'guest'],
  ['cannot be negative', () => ({ adult_guests: 9, pet_guests: -1 }), 'guest'],
  ['already begun', ({ start }) => ({ start_datetime: shifted(start, HOUR).toISOString() }), 'guest'],
  ['only add to it', ({ end }) => ({ end_datetime: shifted(end, -HOUR / 2).toISOString() }), 'guest'],
  ['end must be after', ({ start }) => ({ end_datetime: start.toISOString() }), 'guest'],
  [
    'no longer free',
    ({ end, listingId }) => {
      Object.assign(ahead, { listingId, guestId: 77, start: end, end: shifted(end, 2 * HOUR) });
      return { end_datetime: shifted(end, HOUR).toISOString() };
    },
    'guest',
  ],
  ['Choose one of your saved cards', () => ({ adult_guests: 6, payment_source_id: 'made-up' }), 'guest'],
  ['no longer offered', () => ({ pool_premium_amenity_ids: [99999] }), 'guest'],
  [
    "can't be changed",
    (booking) => Object.assign(booking, { status: BookingStatus.Cancelled }) && {},
    'guest',
  ],
  ['stay is over', (booking) => Object.assign(booking, { end: now }) && {}, 'guest'],
  ["couldn't find this reservation", () => ({ adult_guests: 3 }), 'host'],
  ['price cannot be negative', () => ({ booking_id: between.id, special_offer_price: -1 }), 'host'],
  ['between 0 and 100', () => ({ booking_id: between.id, host_discount: 101 }), 'host'],
  [
    'answer the request first',
    () => {
      Object.assign(between, { status: BookingStatus.Pending, createdAt: now });
      return { booking_id: between.id, adult_guests: 1 };
    },
    'host',
  ],
])('refuses a change with "%s", and keeps nothing of it', async (words, wish, as) => {
  const data = { booking_id: running.id, payment_source_id: cardOf(), ...wish(running) };
  const before = JSON.stringify([running, between]);
  expect(await send('editBooking', data, as)).toMatchObject({
    status: 'EDIT_BOOKING_FAILED',
    message: expect.stringContaining(words),
  });
  expect([JSON.stringify([running, between]), movements()]).toEqual([before, []]);
});
