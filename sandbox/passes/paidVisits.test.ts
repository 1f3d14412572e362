import { ledgerOf } from '../booking/ledger';
import { BookingStatus } from '../data/Booking';
import { bookingById, demoUser, listingById } from '../data/lookups';
import { nextId } from '../data/World';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const POOL = 1;

/** The demo guest has just bought "Family & Friends" at the demo pool: 8 hours, for visits of 3, two ahead at once. */
async function openPool() {
  let now = new Date('2027-06-16T12:00-07:00');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const pool = listingById(world, POOL);
  for (const booking of world.bookings)
    if (booking.listingId === POOL) booking.status = BookingStatus.Declined;
  const sold = world.passes.find(
    ({ listingId, type }) => listingId === POOL && type === 'FAMILY_AND_FRIENDS',
  );
  if (!sold) throw new Error('The pool sells no such pass.');
  const paymentSourceId = demoUser(world, 'guest').cards[0]?.id;
  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };

  async function send<Answer>(
    field: string,
    type: string,
    input: object,
    fields: string,
    as: DemoRole = 'guest',
  ) {
    const argument = type.startsWith('Purchase') || type.startsWith('CancelPass') ? 'input' : 'data';
    const { data, error } = await ask<{ answer: Answer }>(
      marketplace,
      `mutation ($input: ${type}!) { answer: ${field}(${argument}: $input) { ${fields} } }`,
      { token: tokens[as], variables: { input } },
    );
    if (!data) throw new Error(error);
    return data.answer;
  }
  const buy = () =>
    send<{ id: string }>(
      'purchaseFullPass',
      'PurchasePassInput',
      { passId: sold.id, paymentSourceId },
      '... on GuestPass { id }',
    );
  const { id } = await buy();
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
      return bookingById(world, booking_id);
    },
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
    refunds: () => ledgerOf(world).filter(({ kind, purpose }) => kind === 'refund' && purpose === 'pass'),
  };
}

test('a visit that was moved to a day without the pass is none of its visits, until it comes back', async () => {
  const { held, pool, book, buy, change, withdraw, accept, standing, cancel, refunds } = await openPool();
  const { id } = await book('2027-07-01', '10:00', '12:00');
  expect(await standing()).toEqual({ hoursLeft: 6, guestCanCancel: false, upcomingBookings: 1 });
  await change(id, '2027-07-04T10:00', '2027-07-04T12:00');
  const unused = { hoursLeft: 8, guestCanCancel: true, upcomingBookings: 0 };
  expect(await standing()).toEqual(unused);

  // While its host is asked, the way back holds the hours.
  pool.instantUpTo = 0;
  await change(id, '2027-07-01T10:00', '2027-07-01T12:00');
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

test('what a pass has paid for stays paid for, on its last day and after its renewal on other terms', async () => {
  const { world, sold, held, moveTo, book, change } = await openPool();
  // The pass renews at noon.
  const visit = await book('2027-07-17', '14:00', '16:00');
  expect([visit.passHours, visit.price.total]).toEqual([2, 0]);
  world.passes.push({ ...sold, id: nextId(world, 'pass'), days: [1, 2, 3, 4] });

  moveTo('2027-07-17T13:00');
  await change(visit.id, '2027-07-17T14:00', '2027-07-17T18:00');
  expect([held.pastMonths.length, visit.passHours, held.hoursLeft, visit.price.hours]).toEqual([1, 3, 13, 4]);
  const { total } = visit.price;

  moveTo('2027-07-17T20:00');
  await book('2027-07-20', '10:00', '11:00');
  await book('2027-07-21', '10:00', '11:00');
  await change(visit.id, '2027-07-17T14:00', '2027-07-17T17:30', 'host');
  expect([visit.passHours, visit.price.total]).toEqual([3, total / 2]);
});
