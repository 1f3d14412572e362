/*
 * Checks which hours of a visit a pass pays for, and what returns to the pass, the card or the
 * credits when the visit is moved, shortened, refunded or called off. `openPool` builds a fresh
 * marketplace, buys the pass and hands out helpers that send real requests as guest or host, next
 * to the live records of `world`. Tests set the time with `moveTo`, act through the helpers and
 * then compare `passHours`, `price`, `standing` and the ledger. A visit's price covers just the
 * hours that the pass does not.
 */
import { ledgerOf } from '../booking/ledger';
import { type Booking, BookingStatus } from '../data/Booking';
import { bookingById, demoUser, listingById } from '../data/lookups';
import { dayIn, dayText } from '../data/time';
import { nextId } from '../data/World';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';
import { chargesOf } from './cancelPass';

const POOL = 1;
const dayOf = ({ start }: Booking) => start.toISOString().slice(0, 10);

/** The demo guest has just bought "Family & Friends" at the demo pool: 8 hours, for visits of 3, two ahead at once. */
async function openPool() {
  // The marketplace reads this variable through its `now` function, so assigning to it in `moveTo`
  // takes effect at the next request. Times are given in the pool's own offset.
  let now = new Date('2027-06-16T12:00-07:00');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const pool = listingById(world, POOL);
  // Frees the pool of the bookings that the demo data brings, which could otherwise take the times
  // used below.
  for (const booking of world.bookings)
    if (booking.listingId === POOL) booking.status = BookingStatus.Declined;
  function findSold(name: string) {
    const pass = world.passes.find((each) => each.listingId === POOL && each.name === name);
    if (!pass) throw new Error('The pool sells no such pass.');
    return pass;
  }
  const sold = findSold('Family & Friends');
  const paymentSourceId = demoUser(world, 'guest').cards[0]?.id;
  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };

  async function send<Answer>(
    field: string,
    type: string,
    input: object,
    fields: string,
    as: DemoRole = 'guest',
  ) {
    // The mutations name their argument differently, and a wrong name would fail the query.
    // `CancelPassInput` goes in as `input`, but `CancelReservationInput` as `data`, hence the
    // longer prefix.
    const argument = type.startsWith('Purchase') || type.startsWith('CancelPass') ? 'input' : 'data';
    const { data, error } = await ask<{ answer: Answer }>(
      marketplace,
      `mutation ($input: ${type}!) { answer: ${field}(${argument}: $input) { ${fields} } }`,
      { token: tokens[as], variables: { input } },
    );
    // A refused request ends the test here with its reason, so helpers that return nothing useful
    // still need to be awaited.
    if (!data) throw new Error(error);
    return data.answer;
  }
  const buy = (name = sold.name) =>
    send<{ id: string }>(
      'purchaseFullPass',
      'PurchasePassInput',
      { passId: findSold(name).id, paymentSourceId },
      '... on GuestPass { id }',
    );
  const { id } = await buy();
  // This is the stored record and no copy: tests read later changes from it and also set its
  // fields. `standing` and `cancel` keep to this `id` as well, and the tests rely on a later `buy`
  // going on under it.
  const held = world.guestPasses.find((each) => each.id === Number(id));
  if (!held) throw new Error('The guest has not got the pass.');

  return {
    world,
    pool,
    sold,
    held,
    buy,
    moveTo(time: string) {
      now = new Date(`${time}-07:00`);
    },
    async book(date: string, from: string, to: string) {
      const input = { pool_id: POOL, date, from, to, adult_guests: 2, guest_pass_id: held.id };
      const { booking_id, message } = await send<{ booking_id: number; message: string }>(
        'bookPool',
        'BookPoolInput',
        { ...input, payment_source_id: paymentSourceId },
        'booking_id message',
      );
      if (!booking_id) throw new Error(message);
      // Gives back the stored booking, so a test sees the outcome of a later `change` in the same
      // object.
      return bookingById(world, booking_id);
    },
    // Takes local times such as 2027-07-17T14:00 and adds seconds and offset. When the host sends
    // it, it counts as a partial refund of a stay, which is how visits are shortened after they
    // took place.
    change: (bookingId: number, from: string, to: string, as: DemoRole = 'guest') =>
      send(
        'editBooking',
        'EditBookingInput',
        {
          booking_id: bookingId,
          start_datetime: `${from}:00-07:00`,
          end_datetime: `${to}:00-07:00`,
          payment_source_id: paymentSourceId,
          is_from_refund_flow: as === 'host',
        },
        'status',
        as,
      ),
    refundStay: (bookingId: number) =>
      send('fullRefund', 'FullRefundInput', { booking_id: bookingId, reason: '' }, 'refund_amount', 'host'),
    withdraw: (bookingId: number) =>
      send(
        'cancelEditReservationRequest',
        'CancelEditReservationRequestInput',
        { booking_id: bookingId },
        'status',
      ),
    accept: (bookingId: number) =>
      send(
        'approveEditReservation',
        'ApproveEditReservationInput',
        { booking_id: bookingId },
        'status',
        'host',
      ),
    /** As "Cancel Pass" reads it. */
    async standing() {
      const { data } = await ask<{ guestPass: { hoursLeft: number; bookingStats: object } }>(
        marketplace,
        `{ guestPass(guestPassId: ${id}) { hoursLeft bookingStats { guestCanCancel upcomingBookings } } }`,
        { token: tokens.guest },
      );
      return { hoursLeft: data?.guestPass.hoursLeft, ...data?.guestPass.bookingStats };
    },
    cancel: () => send('cancelPass', 'CancelPassInput', { guestPassId: id }, '__typename'),
    callOff: (bookingId: number) =>
      send(
        'cancelReservation',
        'CancelReservationInput',
        { booking_id: bookingId, cancel_reason: '' },
        'status',
      ),
    block: () =>
      send('blockUser', 'BlockUserInput', { block_user_id: held.guestId }, 'meUser { id }', 'host'),
    /** That were spent on bookings, or came back. */
    credits: () =>
      ledgerOf(world).flatMap(({ kind, purpose, amount }) =>
        kind === 'credit' && purpose === 'booking' ? amount : [],
      ),
    // Whole entries, since tests compare the amount and also the moment. Money for the pass itself
    // is kept apart from the credits above, which belong to bookings.
    refunds: () => ledgerOf(world).filter(({ kind, purpose }) => kind === 'refund' && purpose === 'pass'),
  };
}

test('a visit that was moved to a day without the pass is none of its visits, until it comes back', async () => {
  const { held, pool, book, buy, change, withdraw, accept, standing, cancel, refunds } = await openPool();
  const { id } = await book('2027-07-01', '10:00', '12:00');
  expect(await standing()).toEqual({ hoursLeft: 6, guestCanCancel: false, upcomingBookings: 1 });
  // July 4 is a holiday in the list for the US, so the pass does not pay and its two hours return.
  // That it is a Sunday is no obstacle, as June 20 is one too and is paid for below.
  await change(id, '2027-07-04T10:00', '2027-07-04T12:00');
  const unused = { hoursLeft: 8, guestCanCancel: true, upcomingBookings: 0 };
  expect(await standing()).toEqual(unused);

  // While its host is asked, the way back holds the hours.
  pool.instantUpTo = 0;
  await change(id, '2027-07-01T10:00', '2027-07-01T12:00');
  // The hours are not yet spent, so 8 are left, but the open request counts as a visit ahead and
  // keeps the guest from cancelling. Only `accept` takes the two hours.
  expect(await standing()).toEqual({ hoursLeft: 8, guestCanCancel: false, upcomingBookings: 1 });
  pool.instantUpTo = 10;
  await withdraw(id);
  expect(await standing()).toEqual(unused);
  await cancel();
  expect(refunds()).toMatchObject([{ amount: held.paid }]);

  await buy();
  pool.instantUpTo = 0;
  await change(id, '2027-07-01T10:00', '2027-07-01T12:00');
  expect(await standing()).toEqual({ hoursLeft: 8, guestCanCancel: false, upcomingBookings: 1 });
  await accept(id);
  expect(await standing()).toEqual({ hoursLeft: 6, guestCanCancel: false, upcomingBookings: 1 });
});

test.each<[string, (pool: Awaited<ReturnType<typeof openPool>>) => unknown]>([
  [
    'it renews on other terms',
    ({ world, sold }) => world.passes.push({ ...sold, id: nextId(world, 'pass'), days: [1, 2, 3, 4] }),
  ],
  [
    'its guest buys another',
    async ({ cancel, buy }) => {
      await cancel();
      await buy('Early Bird');
    },
  ],
])('what a pass has paid for on its last day stays paid for when %s', async (_what, happen) => {
  // The visit is on July 17, the last day of the first month. Both ways to change the terms happen
  // on July 16, so the old terms must still hold for it.
  const pool = await openPool();
  const { held, moveTo, book, change } = pool;
  const visit = await book('2027-07-17', '14:00', '16:00');
  expect([visit.passHours, visit.price.total]).toEqual([2, 0]);

  moveTo('2027-07-16T13:00');
  await happen(pool);
  // The pass pays for 3 hours of a visit at most, so of these 4 hours one is charged, and `total`
  // is the price of that hour.
  await change(visit.id, '2027-07-17T14:00', '2027-07-17T18:00');
  expect([visit.passHours, visit.price.hours]).toEqual([3, 4]);
  const { total } = visit.price;

  moveTo('2027-07-18T09:00');
  // These two use up the visits that may be ahead at once and belong to the new month. The
  // correction below must still go by the month that has passed.
  await book('2027-07-20', '10:00', '11:00');
  await book('2027-07-21', '10:00', '11:00');
  expect(held.pastMonths).toHaveLength(1);
  // Half an hour less comes off the one hour that was charged, so the total halves and the pass
  // keeps its 3 hours.
  await change(visit.id, '2027-07-17T14:00', '2027-07-17T17:30', 'host');
  expect([visit.passHours, visit.price.total]).toEqual([3, total / 2]);
});

test('a visit as short as its host allows is paid for whole, and stays so once shorter ones are allowed', async () => {
  const { pool, book, change, moveTo, standing } = await openPool();
  pool.availability.minHours = 4;
  const visit = await book('2027-06-20', '14:00', '18:00');
  // The limit of 3 hours a visit gives way to the host's minimum of 4, as the guest could not book
  // less.
  expect([visit.passHours, visit.price.total, (await standing()).hoursLeft]).toEqual([4, 0, 4]);

  pool.availability.minHours = 1;
  // A minimum of 1 would bring the limit back to 3. The 4 hours already granted stay, and just the
  // fifth is charged.
  await change(visit.id, '2027-06-20T14:00', '2027-06-20T19:00');
  expect([visit.passHours, visit.price.hours]).toEqual([4, 5]);
  const { total } = visit.price;
  moveTo('2027-06-20T20:00');
  await change(visit.id, '2027-06-20T14:00', '2027-06-20T18:30', 'host');
  expect([visit.passHours, visit.price.total]).toEqual([4, total / 2]);
});

test.each<[string, (pool: Awaited<ReturnType<typeof openPool>>) => Promise<{ id: number }>]>([
  [
    'the last hour of its month',
    async ({ held, book, moveTo }) => {
      // One hour is left for a visit of three, so two are charged. By the time of the refund the
      // pass has a new month with hours to spare.
      held.hoursLeft = 1;
      const visit = await book('2027-07-17', '14:00', '17:00');
      moveTo('2027-07-18T09:00');
      return visit;
    },
  ],
  [
    'nothing, as two others were ahead',
    async ({ book, change, moveTo }) => {
      const visit = await book('2027-07-01', '14:00', '15:00');
      // On the holiday the visit leaves the pass, and the next two bookings take both places
      // ahead. Moved to June 23 it therefore pays for itself, although both others are over by the
      // evening of the refund.
      await change(visit.id, '2027-07-04T14:00', '2027-07-04T15:00');
      await book('2027-06-20', '10:00', '11:00');
      await book('2027-06-21', '10:00', '11:00');
      await change(visit.id, '2027-06-23T14:00', '2027-06-23T17:00');
      moveTo('2027-06-23T18:00');
      return visit;
    },
  ],
])('a refund of half an hour takes no hours of a pass that has paid for %s', async (_what, visitPool) => {
  const pool = await openPool();
  const { id } = await visitPool(pool);
  const { hoursLeft } = await pool.standing();
  const visit = bookingById(pool.world, id);
  // Read before the change, which gives the visit a new price object, so this one keeps the old
  // total to compare with.
  const { passHours = 0, price } = visit;
  const paidHours = 3 - passHours;
  await pool.change(id, `${dayOf(visit)}T14:00`, `${dayOf(visit)}T16:30`, 'host');
  // With one hour from the pass, 2 were charged and 1.5 remain, three quarters of the total. With
  // none, 2.5 of 3 remain.
  expect(visit.price.total).toBe((price.total * (paidHours - 0.5)) / paidHours);
  expect([visit.passHours, (await pool.standing()).hoursLeft]).toEqual([passHours, hoursLeft]);
});

test('a visit goes by the better of two passes on its day, and by the present one on any other', async () => {
  const { book, buy, cancel, change } = await openPool();
  // Cancelling a pass that has paid for nothing refunds it, so one visit is paid for first. That
  // leaves the cancelled pass good for June 25.
  await book('2027-06-20', '10:00', '11:00');
  await cancel();
  await buy('Early Bird');
  const visit = await book('2027-06-25', '09:00', '10:00');
  await cancel();
  await buy();
  await change(visit.id, '2027-06-25T14:00', '2027-06-25T16:00');
  expect([visit.passHours, visit.price.total]).toEqual([2, 0]);

  await cancel();
  await buy('Early Bird');
  // "Early Bird" is the present pass, but the month of the other one still covers June 25 and pays
  // for the afternoon in full. On July 23 that month is over, and the present pass alone pays
  // nothing.
  await change(visit.id, '2027-06-25T14:00', '2027-06-25T16:30');
  expect([visit.passHours, visit.price.total]).toEqual([2.5, 0]);
  await change(visit.id, '2027-07-23T14:00', '2027-07-23T16:30');
  expect(visit.passHours).toBe(0);
});

test('a cancelled pass is good until the end of its last day', async () => {
  const { moveTo, book, cancel, standing } = await openPool();
  await book('2027-06-20', '10:00', '12:00');
  await cancel();
  // An hour past 31 full days from the purchase at noon. The pass lasts until midnight, not until
  // the hour it was bought.
  moveTo('2027-07-17T13:00');
  expect(await standing()).toMatchObject({ hoursLeft: 6 });
  const { price } = await book('2027-07-17', '16:00', '18:00');
  expect(price.total).toBe(0);
  moveTo('2027-07-18T00:00');
  expect(await standing()).toMatchObject({ hoursLeft: 0 });
});

test('a pass that has paid for nothing since its purchase gives back its latest month, and no hours of earlier ones', async () => {
  const { held, moveTo, book, change, standing, cancel, refunds, world } = await openPool();
  const { id } = await book('2027-07-01', '10:00', '12:00');
  await change(id, '2027-07-04T10:00', '2027-07-04T12:00');
  expect(chargesOf(world, held)).toMatchObject({ isRefundable: true, hoursForfeited: 0 });
  // One renewal later there are 16 hours. The refund covers the latest 8, so the 8 carried over
  // from the first month are forfeited.
  moveTo('2027-07-20T12:00');
  expect(await standing()).toEqual({ hoursLeft: 16, guestCanCancel: true, upcomingBookings: 0 });
  expect(chargesOf(world, held)).toMatchObject({ isRefundable: true, hoursForfeited: 8 });
  await cancel();
  expect(refunds().map(({ amount }) => amount)).toEqual([held.paid]);
  expect(await standing()).toMatchObject({ hoursLeft: 0 });
});

test('a stay that its host refunds leaves the pass unused, and gives nothing to one bought since', async () => {
  const { held, moveTo, book, buy, change, refundStay, standing } = await openPool();
  const unused = { hoursLeft: 8, guestCanCancel: true, upcomingBookings: 0 };
  const first = await book('2027-06-20', '10:00', '14:00');
  moveTo('2027-06-20T15:00');
  // Of the 4 hours the pass has paid 3, so 5 are left. The refund gives them back and makes the
  // pass count as unused again.
  expect(await standing()).toMatchObject({ hoursLeft: 5, guestCanCancel: false });
  await refundStay(first.id);
  expect(await standing()).toEqual(unused);

  held.autoRenew = false;
  const last = await book('2027-07-17', '14:00', '18:00');
  moveTo('2027-07-18T12:30');
  await buy();
  await change(last.id, '2027-07-17T14:00', '2027-07-17T16:00', 'host');
  // The pass paid for 3 of the 4 hours and now for 2. The hour set free belongs to the month that
  // ended, so the new one stays at 8 and not 9.
  expect([last.passHours, await standing()]).toEqual([2, unused]);
  await refundStay(last.id);
  expect(await standing()).toEqual(unused);
});

test.each<[string, (pool: Awaited<ReturnType<typeof openPool>>) => unknown, backOn: string]>([
  ['has no visit ahead', ({ block }) => block(), '2027-06-16'],
  [
    'has let the pass end, and still comes once',
    async ({ book, cancel, block }) => {
      await book('2027-07-01', '10:00', '12:00');
      await cancel();
      await block();
    },
    '2027-07-02',
  ],
  [
    'calls the last visit off',
    async ({ book, block, callOff, moveTo }) => {
      const { id } = await book('2027-07-10', '10:00', '12:00');
      await block();
      moveTo('2027-06-26T12:00');
      await callOff(id);
    },
    '2027-07-02',
  ],
  [
    'stays until the month is over, and has that visit refunded',
    async ({ pool, book, block, refundStay, moveTo }) => {
      // Lets the visit last until midnight, the very end of the pass's last day.
      pool.availability.closes = 24;
      const { id, passHours } = await book('2027-07-17', '22:00', '00:00');
      expect(passHours).toBe(2);
      await block();
      moveTo('2027-07-18T09:00');
      await refundStay(id);
    },
    '2027-07-17',
  ],
])('a blocked member who %s gets the month back once', async (_who, live, backOn) => {
  const pool = await openPool();
  const { held, moveTo, standing, refunds, credits } = pool;
  const { paid } = held;
  await live(pool);
  // Three looks, in the first month, after its end and another month later. A refund given anew at
  // any of them would show as a second entry.
  for (const time of ['2027-07-02T09:00', '2027-07-18T10:00', '2027-08-20T09:00']) {
    moveTo(time);
    await standing();
  }
  expect(refunds().map(({ amount, at }) => [amount, dayText(dayIn(pool.pool.timeZone, at))])).toEqual([
    [paid, backOn],
  ]);
  // The last member also has a stay refunded whose two hours came from the pass. As the whole
  // month is paid back, those hours must not come as credits on top.
  expect(credits()).toEqual([]);
});

test('hours of a pass that is over come back as credits, a part first and then the rest', async () => {
  const { held, sold, credits, world, book, change, refundStay, moveTo } = await openPool();
  held.autoRenew = false;
  const { id } = await book('2027-07-17', '10:00', '14:00');
  moveTo('2027-07-18T09:00');
  await change(id, '2027-07-17T10:00', '2027-07-17T12:00', 'host');
  // The pass paid for 3 of the 4 hours and one was charged. Cutting the visit to 2 hours returns
  // the charged hour and one of the pass, worth its price divided by the hours of a month. The
  // full refund then adds the other two, which makes three in all.
  const hour = held.paid / sold.hoursPerMonth;
  expect(credits()).toEqual([hour]);
  expect(messagesOf(world).at(-1)?.text).toMatch('Lagunex adds $44.50 in credits');
  await refundStay(id);
  expect(credits()).toEqual([hour, 2 * hour]);
});
