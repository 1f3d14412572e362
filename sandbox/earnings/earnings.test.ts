/*
 * Plays stays, cancellations, refunds, withheld deposits and passes through the marketplace's
 * queries, and checks what the host is then said to have earned. setUp builds a world whose clock
 * stands still until a test moves it, and returns helpers that book, read the list and add up the
 * chart. The helpers cancel, refund and withhold set the clock themselves before they act, so
 * their order matters. Tests also change the world's objects directly where a query would be a
 * detour.
 */
import type { Booking } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, instantIn, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const POOL = 1;
/**
 * In days since 1970, as instantIn takes them.
 */
const NEW_YEAR = Date.UTC(2028, 0) / DAY;

/** The demo host's pool at $60 an hour, of which 15% are the marketplace's. */
function setUp(start: Date) {
  // Bookings are made ten days ahead unless a test moves the clock first. The marketplace asks for
  // the time through a function, so a later change of this variable reaches it.
  let now = shifted(start, -10 * DAY);
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const pool = listingById(world, POOL);
  // Without extras and discounts the price follows from the hours alone: two hours cost $120, and
  // 85% of that are the $102 expected below.
  Object.assign(pool, { amenities: [], dayDiscounts: {}, promotions: {}, instantUpTo: 20 });
  Object.assign(pool.availability, { opens: 9, closes: 24, days: [1, 2, 3, 4, 5, 6, 7], season: null });
  // Each query names its field "answer", so one type and one return fit them all.
  const send = async <Answer>(query: string, as: DemoRole) => {
    const { data, error } = await ask<{ answer: Answer }>(marketplace, query, {
      token: marketplace.signIn(as),
    });
    // A refused query throws with its own message, which the test of impossible dates relies on.
    if (!data || error) throw new Error(error ?? 'No data.');
    return data.answer;
  };
  return {
    world,
    pool,
    send,
    moveTo(instant: Date) {
      now = instant;
    },
    // The hours go into the query as they are written, with the names of their arguments. What
    // comes back is the object in the world's own list, so a test that changes it changes the stay
    // itself.
    async book(date: string, hours: string): Promise<Booking> {
      const { booking_id } = await send<{ booking_id: number }>(
        `mutation { answer: bookPool(data: { pool_id: ${POOL}, date: "${date}", ${hours}, adult_guests: 2,
          payment_source_id: "card_1_visa", use_premium_amenities: [] }) { booking_id message } }`,
        'guest',
      );
      return world.bookings.find(({ id }) => id === booking_id) as Booking;
    },
    /** In cents, as the chart has it, for all of the host's listings. */
    async charted() {
      // The chart is asked for one listing at a time but the list covers all of the host's, so the
      // charts are added up before the two can be compared.
      const bars = await Promise.all(
        world.listings
          .filter(({ hostId }) => hostId === demoUser(world, 'host').id)
          .map(({ id }) =>
            send<{ data_points: { value: number }[] }>(
              `{ answer: earningsInsights(data: { pool_id: ${id}, period: YEARLY }) { data_points { value } } }`,
              'host',
            ),
          ),
      );
      // Dollars times 100 can miss a whole cent by a fraction, hence the rounding.
      return Math.round(
        bars.flatMap(({ data_points }) => data_points).reduce((sum, { value }) => sum + value * 100, 0),
      );
    },
    // The default dates and the high limit are meant to take in everything the demo host has
    // earned, not just the stay under test.
    async listed(from = '2020-01-01', to = '2040-01-01') {
      const { data } = await send<{ data: { id: string; amount: number }[] }>(
        `{ answer: completedTransactionsV2(data: { start_date: "${from}", end_date: "${to}" }, first: 500) { data { id amount } } }`,
        'host',
      );
      return data;
    },
  };
}

type Shop = ReturnType<typeof setUp>;
/**
 * Takes who cancels and when, and returns the step that a row of the table runs. The 200 hours of
 * a timely one still lie after the booking, which was made about 240 hours ahead.
 */
const cancel =
  (as: DemoRole, hoursBefore: number) =>
  ({ send, moveTo }: Shop, { id, start }: Booking) => {
    moveTo(shifted(start, -hoursBefore * HOUR));
    return send(
      `mutation { answer: cancelReservation(data: { booking_id: ${id}, cancel_reason: "Rain" }) { status } }`,
      as,
    );
  };
/**
 * A day after the end the stay has already been earned, so this takes back money that was in the
 * list.
 */
const refund = ({ send, moveTo }: Shop, { id, end }: Booking) => {
  moveTo(shifted(end, DAY));
  return send(
    `mutation { answer: fullRefund(data: { booking_id: ${id}, reason: "Other" }) { succeeded } }`,
    'host',
  );
};
const withhold = ({ send, moveTo }: Shop, { id, end, price }: Booking) => {
  // The deposit of $150 is written straight into the booking, so that there is something to
  // withhold the $45.50 from.
  price.deposit = 15000;
  moveTo(end);
  return send(
    `mutation { answer: submitHostClaim(data: { booking_id: ${id}, amount_minor: 4550, reason: "A stain." }) { succeeded } }`,
    'host',
  );
};

test.each<[name: string, earned: number, act: (shop: Shop, booking: Booking) => unknown]>([
  ['a stay', 102, () => {}],
  [
    'a stay from before the price was raised',
    102,
    ({ send }) =>
      send('mutation { answer: saveDailyPricing(data: { listing_id: 1, daily_price: 900 }) { id } }', 'host'),
  ],
  [
    'a stay with a monitor, whom the host pays,',
    82,
    (_shop, booking) => {
      // Only the monitor's $20 come off the host's share: 102 - 20 = 82. The lifeguard's $90 must
      // leave it as it is.
      booking.services = [
        { id: 1, kind: 'monitor', providerId: 1, providerName: 'Sam', price: 2000 },
        { id: 2, kind: 'lifeguard', providerId: 2, providerName: 'Kim', price: 9000 },
      ];
    },
  ],
  ['a stay cancelled in time', 0, cancel('guest', 200)],
  ['a stay cancelled too late', 102, cancel('guest', 1)],
  ['a stay that the host called off', 0, cancel('host', 1)],
  ['a stay refunded afterwards', 0, refund],
  ['a stay of which $45.50 of the deposit are withheld', 147.5, withhold],
  [
    'a refunded one of which they are withheld',
    45.5,
    async (shop, booking) => {
      // Withholding comes first because it sets the clock to the end of the stay, and the refund
      // to a day later. The refund takes the $102 but leaves the $45.50.
      await withhold(shop, booking);
      await refund(shop, booking);
    },
  ],
])('%s earns $%d in the list and the chart', async (_name, earned, act) => {
  const start = new Date('2027-07-01T17:00:00Z');
  const shop = setUp(start);
  const booking = await shop.book('2027-07-01', 'from: "10:00", to: "12:00"');
  await act(shop, booking);
  // Late enough for the stay to be over and for each step above to lie in the past, as earnings
  // count as completed only from the end of a stay.
  shop.moveTo(shifted(start, 3 * DAY));
  const rows = await shop.listed();
  // A stay that earned nothing has no row at all, which counts as 0 here.
  expect(rows.find(({ id }) => id === `booking-${booking.id}`)?.amount ?? 0).toBe(earned);
  expect(await shop.charted()).toBe(Math.round(100 * rows.reduce((sum, { amount }) => sum + amount, 0)));
});

test('averages are of the stays that took place, and a guest who comes again is a repeat guest', async () => {
  const start = new Date('2027-07-01T17:00:00Z');
  const shop = setUp(start);
  const { world, send, moveTo } = shop;
  // The demo stays move to another listing and the held passes go, so the pool's figures start
  // from nothing.
  for (const booking of world.bookings) booking.listingId = 3;
  world.guestPasses.length = 0;
  const overview = () =>
    send(
      '{ answer: performanceOverview(data: { pool_id: 1, period: ALL_TIME }) { bookings earnings unique_guests repeat_guests } }',
      'host',
    );
  await shop.book('2027-07-01', 'from: "10:00", to: "12:00"');
  moveTo(shifted(start, DAY / 2));
  expect(await overview()).toEqual({ bookings: 1, earnings: 102, unique_guests: 1, repeat_guests: 0 });

  await shop.book('2027-07-03', 'from: "10:00", to: "14:00"');
  // Cancelled an hour before it starts, this stay is forfeited and its $102 remain with the host.
  await cancel('guest', 1)(shop, await shop.book('2027-07-04', 'from: "10:00", to: "12:00"'));
  moveTo(shifted(start, 5 * DAY));
  // The forfeited stay counts here: 102 + 204 + 102 = 408.
  expect(await overview()).toEqual({ bookings: 3, earnings: 408, unique_guests: 1, repeat_guests: 1 });
  expect(
    await send(
      `{ answer: earningsSummary(data: { pool_id: 1 }) { completed_bookings earnings_per_booking earnings_per_hour
        average_booking_duration_hours earnings_per_guest average_guest_count } }`,
      'host',
    ),
  ).toEqual({
    completed_bookings: 2,
    earnings_per_booking: 153,
    earnings_per_hour: 51,
    average_booking_duration_hours: 3,
    earnings_per_guest: 76.5,
    average_guest_count: 2,
  });
});

test("New Year's Eve belongs to the old year everywhere, by the listing's clock", async () => {
  // This marketplace only tells the time zone, which is needed before setUp can be given a start.
  const { timeZone } = listingById(createMarketplace().world, POOL);
  const midnight = instantIn(timeZone, NEW_YEAR, 0);
  const shop = setUp(midnight);
  // The stay ends at the very instant the new year begins, yet its earning belongs to the day on
  // which it started.
  const { id } = await shop.book('2027-12-31', 'from: "22:00", to: "00:00"');
  shop.moveTo(shifted(midnight, HOUR));
  const { earnings } = await shop.send<{ earnings: number }>(
    '{ answer: performanceOverview(data: { pool_id: 1, period: YEAR }) { earnings } }',
    'host',
  );
  const { data_points } = await shop.send<{ data_points: object[] }>(
    '{ answer: earningsInsights(data: { pool_id: 1, period: YEARLY }) { data_points { date value } } }',
    'host',
  );
  expect([earnings, data_points.at(-1)]).toEqual([0, { date: '2028-01-01', value: 0 }]);
  const thatDay = await shop.listed('2027-12-31', '2027-12-31');
  expect(thatDay).toContainEqual({ id: `booking-${id}`, amount: 102 });
});

test('a pass is paid out once nobody can have its month back, and a refunded one never', async () => {
  const bought = new Date('2027-07-01T17:00:00Z');
  const shop = setUp(bought);
  const { world, send, moveTo } = shop;
  moveTo(bought);
  const pass = world.passes.find(({ listingId, state }) => listingId === POOL && state === 'ACTIVE');
  // Half of what it costs with the guest's fee of 10%. The host bears their part of that.
  const offer = { amount: 110_00, until: shifted(bought, DAY) };
  // The guest pays 110 of 200 + 20, which is a share of one half. The host gets that half of 200 -
  // 30, so 85.
  Object.assign(pass ?? {}, { ownPrice: 200_00, offer });
  await send(
    `mutation { answer: purchaseFullPass(input: { passId: ${pass?.id}, paymentSourceId: "card_1_visa" }) { __typename } }`,
    'guest',
  );
  // The pass just bought is the last in the list.
  const held = world.guestPasses.at(-1);
  const read = async () => {
    const { data } = await send<{
      data: { guest_pass_id: string; amount: number; paid_out_at: string | null }[];
    }>(
      `{ answer: completedTransactionsV2(data: { start_date: "2027-07-01", end_date: "2027-07-01" }, first: 50) {
        data { guest_pass_id amount paid_out_at } } }`,
      'host',
    );
    // The demo world may have other earnings on that day, so only this pass is kept.
    return data.filter(({ guest_pass_id }) => guest_pass_id === String(held?.id));
  };
  moveTo(shifted(bought, 20 * DAY));
  // The month is listed from its start but paid out at its end, which is still ahead after 20
  // days.
  expect(await read()).toEqual([expect.objectContaining({ amount: 85, paid_out_at: null })]);
  await send(
    `mutation { answer: cancelPass(input: { guestPassId: "${held?.id}", cancelReason: "Rain" }) { __typename } }`,
    'guest',
  );
  expect(await read()).toEqual([]);
});

// A day that does not exist, words that are no date, and an end before the start.
test.each([
  ['2031-02-30', '2031-12-01'],
  ['soon', 'later'],
  ['2031-07-02', '2031-07-01'],
])('there is no time from %s to %s', async (from, to) => {
  await expect(setUp(new Date('2031-07-02T17:00:00Z')).listed(from, to)).rejects.toThrow(/day must/);
});
