/*
 * Follows a monthly pass that starts along with a booking, from the cheaper visit to the day when
 * the pass is paid for, turned down or ended. Each test opens a market of its own and books with
 * upsell_pass_id 2; most then move the clock with advance before they look at the pass. Payments
 * are compared as movements of kind, purpose and amount, in the order in which they happened, so a
 * test that adds a step also shifts the positions that others are read from.
 */
import { bookOn, card, MONDAY, openMarket, POOL, priceOn } from '../../testing/bookStays';
import type { Booking } from '../data/Booking';
import { isOffered } from '../data/Listing';
import { bookingById } from '../data/lookups';
import { readDay } from '../data/readDay';
import { DAY, dayIn, HOUR, instantIn, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { messagesOf } from '../messages/Message';
import { keepRates } from '../pricing/keepRates';

/**
 * With the pass the visit costs 7920 instead of 13200, which saves 5280. What is then left to pay
 * of the month is 39600 - 7920 = 31680.
 */
const [VISIT, FULL_VISIT, MONTH] = [7920, 13200, 39600];

test.each<[string, string, [kind: string, purpose: string, amount: number]]>([
  ['is paid for on the day after', 'PAID', ['charge', 'pass', MONTH - VISIT]],
  ['is turned down for what it saved', 'CANCELED', ['charge', 'booking', FULL_VISIT - VISIT]],
  ['saves nothing if its card is gone', 'ACTIVATION_FAILED', ['charge', 'booking', FULL_VISIT - VISIT]],
])('a pass that begins with a booking %s', async (_what, state, payment) => {
  const { marketplace, book, world, guest, advance, statusOf, movements } = openMarket();
  const send = (query: string) => ask(marketplace, query, { token: marketplace.signIn('guest') });
  const { booking_id } = await book({ ...card, upsell_pass_id: 2 });
  const pass = world.guestPasses.at(-1);
  expect(pass).toMatchObject({ state: 'PENDING', hoursLeft: 6 });
  // The clock hasn't moved here, so the pass is turned down while it is still pending.
  if (state === 'CANCELED')
    await send(`mutation { cancelPass(input: { guestPassId: "${pass?.id}", paymentSourceId: "card_1_mc" }) {
      ... on MutationResult { succeeded } } }`);
  else {
    // The card goes only after the booking, which needs one, and before the days in which the pass
    // would be charged.
    if (state === 'ACTIVATION_FAILED') guest.cards = [];
    advance(11 * DAY);
  }
  await statusOf(null);
  expect(pass?.state).toBe(state);
  if (state === 'ACTIVATION_FAILED')
    expect(messagesOf(world).some(({ text }) => text.includes("couldn't be paid"))).toBe(true);
  // The saved 5280 is held with the visit's charge and released before the last payment. That is
  // 31680 for the pass if it begins, or the same 5280 for the booking if it doesn't.
  expect(movements()).toEqual([
    ['charge', 'booking', VISIT],
    ['hold', 'pass', FULL_VISIT - VISIT],
    ['release', 'pass', FULL_VISIT - VISIT],
    payment,
  ]);
  if (state !== 'CANCELED') return;

  // The visit is like any other now, and so is its refund: the fee comes as credits.
  await send(
    `mutation { cancelReservation(data: { booking_id: ${booking_id}, cancel_reason: "" }) { status } }`,
  );
  // The first four movements were compared above. What follows must add up to 13200, the 7920 and
  // the 5280 that were charged for the visit, however the refund is split.
  const back = movements().slice(4);
  expect(back.reduce((sum, [, , amount]) => sum + Number(amount), 0)).toBe(FULL_VISIT);
});

/**
 * The visit takes two hours, so an end one hour after its start halves it.
 */
const HOUR_LESS = ({ start }: Booking) => ({ end_datetime: shifted(start, HOUR).toISOString() });
const NO_EXTRA = { pool_premium_amenity_ids: [] };
const EXTRA = 2200;

// The month's last charge depends on what is refunded. Without the extra, the full 2200 still
// comes off: 39600 - 7920 - 2200 = 29480. With an hour less, only half of the visit and its extra
// does: 39600 - 5060 = 34540. With both, it is half of the visit but all of the extra: 39600 -
// 3960 - 2200 = 33440.
test.each<[string, (visit: Booking) => object, month: number]>([
  ['an extra, which its month costs no more for', () => NO_EXTRA, MONTH - VISIT - EXTRA],
  ['an hour, which the pass gets back', HOUR_LESS, MONTH - (VISIT + EXTRA) / 2],
  ['both at once', (visit) => ({ ...HOUR_LESS(visit), ...NO_EXTRA }), MONTH - VISIT / 2 - EXTRA],
])('a host refunds of the visit that begins a pass %s', async (_what, change, month) => {
  const { marketplace, book, world, pool, advance, statusOf, movements } = openMarket();
  const extra = pool.amenities.find((offer) => isOffered(offer) && offer.price > 0 && !offer.noticeHours);
  // A price per hour makes the extra shrink with the visit, which the case of the lost hour counts
  // on.
  Object.assign(extra ?? {}, { price: 1000, priceType: 'PerHour' });
  const { booking_id } = await book({ ...card, upsell_pass_id: 2, use_premium_amenities: [`${extra?.id}`] });
  const visit = bookingById(world, booking_id ?? 0);
  expect(visit.price.total).toBe(VISIT + EXTRA);
  // advance takes a span of time, so this is the way from MONDAY to one hour after the visit's
  // end. The pass isn't charged until the further day below, and the refund has to come before
  // that.
  advance(visit.end.getTime() + HOUR - MONDAY.getTime());
  const refund = { booking_id, is_from_refund_flow: true, ...change(visit) };
  const { error } = await ask(
    marketplace,
    'mutation ($data: EditBookingInput!) { editBooking(data: $data) { status } }',
    { token: marketplace.signIn('host'), variables: { data: refund } },
  );
  expect(error).toBeUndefined();
  advance(DAY);
  await statusOf(null);
  expect(movements().at(-1)).toEqual(['charge', 'pass', month]);
});

test('a host who refunds all of the visit ends the pass that it began, and its guest reads that', async () => {
  const { marketplace, book, world, advance } = openMarket();
  const { booking_id } = await book({ ...card, upsell_pass_id: 2 });
  advance(bookingById(world, booking_id ?? 0).end.getTime() + HOUR - MONDAY.getTime());
  const query = `mutation { fullRefund(data: { booking_id: ${booking_id}, reason: "Rain" }) { succeeded } }`;
  await ask(marketplace, query, { token: marketplace.signIn('host') });
  // The request names only the booking, yet the pass has to end with it.
  expect(world.guestPasses.at(-1)?.state).toBe('CANCELED');
  expect(messagesOf(world).at(-1)?.text).toMatch(/^Daniel canceled the monthly pass/);
});

test('a pass that begins with a booking is named at once, and pays for others once its month has begun', async () => {
  const { marketplace, book, world, pool, priceOf, advance } = openMarket();
  await book({ ...card, upsell_pass_id: 2 });
  const id = world.guestPasses.at(-1)?.id;
  // Day 17 is still ahead after the eleven days below, so the same hours can be asked about before
  // and after the pass is paid for.
  const start = instantIn(pool.timeZone, dayIn('UTC', MONDAY) + 17, 10);
  const next = { start, end: shifted(start, 2 * HOUR) };
  // Reads the pass in three ways at one moment: as the listing names it, as cover for these hours,
  // and as the price that results.
  const read = async () => {
    const { data } = await ask(
      marketplace,
      `query ($input: GetGuestPassPricingInput!) {
        listing: listingPassesForGuestV2(listingId: ${POOL}) {
          ... on ListingPassesForGuestOutput { guestPass { id state } } }
        cover: guestPassPricing(input: $input) {
          ... on GetGuestPassPricingResponse { pricingStatus guestPassDateRangeStatus } } }`,
      {
        token: marketplace.signIn('guest'),
        variables: { input: { guestPassId: id, adultGuests: 2, from: next.start, to: next.end } },
      },
    );
    return { ...data, price: await priceOf({ ...priceOn(pool, next), adult_guests: 2, guest_pass_id: id }) };
  };
  const paidWith = { ...card, ...bookOn(pool, next), guest_pass_id: id };

  // While the pass is pending it is already named, but it covers nothing, so the price is the full
  // 13200 / 100 = 132.
  expect(await read()).toEqual({
    listing: { guestPass: { id: `${id}`, state: 'PENDING' } },
    cover: { pricingStatus: 'NotCovered', guestPassDateRangeStatus: 'FULLY_OUTSIDE' },
    price: FULL_VISIT / 100,
  });
  expect((await book(paidWith)).message).toMatch(/doesn't cover/);

  advance(11 * DAY);
  expect(await read()).toEqual({
    listing: { guestPass: { id: `${id}`, state: 'PAID' } },
    cover: { pricingStatus: 'FullyCovered', guestPassDateRangeStatus: 'FULLY_COVERED' },
    price: 0,
  });
  expect((await book(paidWith)).status).toBe('BOOKING_SUCCESSFUL');
});

test.each<[string, string, [kind: string, purpose: string, amount: number][]]>([
  ['begins as they open again', 'PAID', [['charge', 'pass', MONTH - VISIT]]],
  ['can be turned down', 'CANCELED', [['charge', 'booking', FULL_VISIT - VISIT]]],
  ['comes to nothing after two weeks', 'CANCELED', []],
])('a pass whose hours are closed on the day of its first charge %s', async (what, state, payment) => {
  const { marketplace, book, world, pool, advance, statusOf, movements } = openMarket();
  // Passes that the guest already holds would otherwise renew as the days go by, and their charges
  // would stand among the movements compared below.
  for (const held of world.guestPasses) held.autoRenew = false;
  await book({ ...card, upsell_pass_id: 2 });
  const pass = world.guestPasses.at(-1);
  const { opens } = pool.availability;
  pool.availability.opens = 23;
  advance(11 * DAY);
  await statusOf(null);
  // After the same eleven days the pass with open hours was PAID; this one waits and keeps its
  // hours.
  expect(pass).toMatchObject({ state: 'PENDING', hoursLeft: 6 });
  if (what === 'can be turned down')
    await ask(
      marketplace,
      `mutation { cancelPass(input: { guestPassId: "${pass?.id}", paymentSourceId: "card_1_mc" }) {
        ... on MutationResult { succeeded } } }`,
      { token: marketplace.signIn('guest') },
    );
  else {
    // The case with a payment waits one more day with the hours still closed. The one without
    // waits 15 days, past the two weeks, so opening the hours again comes too late for it.
    advance((payment.length > 0 ? 1 : 15) * DAY);
    await statusOf(null);
  }
  pool.availability.opens = opens;
  advance(DAY);
  await statusOf(null);
  expect(pass?.state).toBe(state);
  // Without the releases, the first two movements are the visit's charge and the hold that came
  // with the booking. Only what was charged later is left to compare.
  const [, , ...later] = movements().filter(([kind]) => kind !== 'release');
  expect(later).toEqual(payment);
});

// A move from 25 August to 10 July lands ten days before the pause that starts on 20 July, and is
// answered with the season's end. A visit that was on 10 July already may move to 12 July,
// although that is closer still.
test.each([
  ['to the last days before a long off season', '2027-08-25', '2027-07-10', /season ends soon/],
  ['within them, which the host has announced since', '2027-07-10', '2027-07-12', /has been updated/],
  ['to them where full-day prices end the pass anyway', '2027-08-25', '2027-07-10', /has been updated/],
])('a visit with which a pass begins is moved %s', async (where, date, day, answer) => {
  const { marketplace, book, pool, world } = openMarket();
  const { booking_id } = await book({ ...card, date, upsell_pass_id: 2 });
  // The pause is set after the booking, so the booking itself was made without it.
  pool.availability.pause = { from: '2027-07-20', to: '2027-08-19' };
  if (where.includes('full-day')) {
    // keepRates has to run while the pool still has its old pricing, which the next line replaces.
    keepRates(world, pool);
    pool.pricing = { scheme: 'DAILY', daily: 40000 };
  }
  const start = instantIn(pool.timeZone, readDay(day), 10);
  const { data } = await ask<{ editBooking: { message: string | null } }>(
    marketplace,
    'mutation ($data: EditBookingInput!) { editBooking(data: $data) { message } }',
    {
      token: marketplace.signIn('guest'),
      variables: { data: { booking_id, start_datetime: start, end_datetime: shifted(start, 2 * HOUR) } },
    },
  );
  expect(data?.editBooking.message).toMatch(answer);
});
