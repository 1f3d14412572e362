/*
 * Follows a security deposit from the host's settings to its end: held, claimed and settled, or
 * given back. Everything goes through the API as host or guest, while the tests move the clock and
 * look into the ledger for what was really held, charged or released. Times lie exactly on a limit
 * or one millisecond before it, because the rules compare whole instants.
 */
import { type Booking, BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';
import { ledgerOf } from './ledger';

/** The demo host's pool, for up to 20 guests. */
const POOL = 1;
/**
 * The marketplace reads this variable through a function, so setting it moves the clock of
 * everything in it.
 */
let now: Date;
let marketplace: Marketplace;

beforeEach(() => {
  // Monday noon in Los Angeles.
  now = new Date('2027-06-21T19:00:00Z');
  marketplace = createMarketplace({ now: () => now });
  // None of the pool's seeded bookings stays in force beside the one that is made here.
  for (const booking of marketplace.world.bookings)
    if (booking.listingId === POOL) booking.status = BookingStatus.Declined;
});

/**
 * Each query names its field answer, which is what comes back. It signs in on each call, so that
 * one test can speak as both sides. A refusal that arrives as data, with succeeded false, is
 * returned and not thrown.
 */
async function run<Answer>(query: string, variables: object, as: DemoRole) {
  const token = marketplace.signIn(as);
  const { data, error } = await ask<{ answer: Answer }>(marketplace, query, {
    token,
    variables: { ...variables },
  });
  if (!data) throw new Error(error);
  return data.answer;
}

type Result = { succeeded: boolean; message: string | null };
const save = (data: object, as: DemoRole = 'host') =>
  run<Result>(
    'mutation ($data: PoolSecurityDepositInput!) { answer: savePoolSecurityDeposit(data: $data) { succeeded message } }',
    { data },
    as,
  );
const claim = (data: object, as: DemoRole = 'host') =>
  run<Result>(
    'mutation ($data: HostClaimInput!) { answer: submitHostClaim(data: $data) { succeeded message } }',
    { data },
    as,
  );
/**
 * In whole currency units, while the listing keeps cents: 25000 there is 250 here. No deposit
 * counts as 0.
 */
const shownTo = async (guests: number) => {
  const day = '2027-06-24T';
  const data = { pool_id: POOL, start_datetime: `${day}12:00-07:00`, end_datetime: `${day}14:00-07:00` };
  const query =
    'query ($data: PricingSummaryInput!) { answer: pricingSummary(data: $data) { security_deposit { amount } } }';
  const price = await run<{ security_deposit: { amount: number } | null }>(
    query,
    { data: { ...data, adult_guests: guests } },
    'guest',
  );
  return price.security_deposit?.amount ?? 0;
};

test("what a host saves is the next guest's deposit, until it is turned off", async () => {
  // saveDeposit puts a new object in place instead of altering this one, so the old terms stay
  // here to compare with.
  const had = listingById(marketplace.world, POOL).deposit;
  const wish = { pool_id: POOL, amount_minor: 25000, min_guests: 18 };
  // Each row fails one check of saveDeposit. An amount of null is not the same as turning the
  // deposit off, because min_guests is still given.
  for (const [words, data, as] of [
    ['amounts on offer', { ...wish, amount_minor: 12345 }],
    ['amounts on offer', { ...wish, amount_minor: null }],
    ['15 guests or more', { ...wish, min_guests: 14 }],
    ['up to 20 guests', { ...wish, min_guests: 21 }],
    ['not found', wish, 'guest'],
  ] as [string, object, DemoRole?][])
    expect(await save(data, as)).toMatchObject({
      succeeded: false,
      message: expect.stringContaining(words),
    });
  expect(listingById(marketplace.world, POOL).deposit).toEqual(had);

  expect(await save(wish)).toMatchObject({ succeeded: true });
  // The limit itself is included: 17 guests owe nothing, 18 owe the deposit.
  expect([await shownTo(17), await shownTo(18)]).toEqual([0, 250]);
  // With neither an amount nor a number of guests, the deposit is removed.
  await save({ pool_id: POOL });
  expect(await shownTo(18)).toBe(0);
});

describe('a deposit of $150', () => {
  let booking: Booking;
  const movements = () =>
    ledgerOf(marketplace.world)
      .filter(({ purpose }) => purpose === 'deposit')
      .map(({ kind, amount }) => [kind, amount]);
  const shown = () =>
    run<{ security_deposit: object }>(
      'query ($id: Int!) { answer: reservationDetails(id: $id) { security_deposit { status claimed_amount_minor claim_amount_minor refunded_amount_minor } } }',
      { id: booking.id },
      'host',
    );

  // Books for 16 guests and has the host approve. The deposit must be held by then, since the
  // tests below compare the whole list of its movements.
  beforeEach(async () => {
    const { world } = marketplace;
    const data = {
      pool_id: POOL,
      date: '2027-06-24',
      from: '12:00',
      to: '14:00',
      adult_guests: 16,
      payment_source_id: demoUser(world, 'guest').cards[0]?.id,
    };
    await run(
      'mutation ($data: BookPoolInput!) { answer: bookPool(data: $data) { status } }',
      { data },
      'guest',
    );
    booking = world.bookings.at(-1) as Booking;
    await run(
      'mutation ($data: ReservationInput!) { answer: approveReservation(data: $data) { status } }',
      { data: { booking_id: booking.id } },
      'host',
    );
    expect([booking.status, movements()]).toEqual([BookingStatus.Confirmed, [['hold', 15000]]]);
  });

  test('is claimed once, by its host, within a day; support settles that a day later', async () => {
    const wish = { booking_id: booking.id, amount_minor: 4000, reason: 'A broken lounger.' };
    // Each case replaces only the fields that it names in an otherwise valid claim, so that just
    // one thing is wrong.
    const refusals = async (...cases: [string, object, DemoRole?][]) => {
      for (const [words, data, as] of cases)
        expect(await claim({ ...wish, ...data }, as)).toMatchObject({
          succeeded: false,
          message: expect.stringContaining(words),
        });
    };
    // One millisecond before the stay ends is too early for a claim.
    now = shifted(booking.end, -1);
    await refusals(['once the stay is over', {}]);
    // The last millisecond in which the host can claim, as the deposit goes back at end + DAY.
    now = shifted(booking.end, DAY - 1);
    await refusals(
      ['Only the host', {}, 'guest'],
      ['up to what is held', { amount_minor: 0 }],
      ['up to what is held', { amount_minor: 15001 }],
      ['what happened', { reason: ' ' }],
    );
    // The price still carries the 15000, so it is the status alone that makes the claim fail.
    booking.status = BookingStatus.Cancelled;
    await refusals(['No deposit is held', {}]);
    booking.status = BookingStatus.Completed;
    expect(await claim(wish)).toMatchObject({ succeeded: true });
    await refusals(['already claimed', {}]);
    expect(messagesOf(marketplace.world).at(-1)?.text).toMatch(
      /^Daniel claimed \$40\.00 of the security deposit for Thursday, June 24.*\. Support decides within a day\.$/,
    );

    // 23 hours after the claim. It falls due a full day after it was made, so claim_amount_minor
    // is still null and no money has moved.
    now = shifted(now, DAY - HOUR);
    expect(await shown()).toMatchObject({
      security_deposit: { status: 'under_review', claimed_amount_minor: 4000, claim_amount_minor: null },
    });
    expect(movements()).toEqual([['hold', 15000]]);
    // Now the 24 hours are full, and a claim that is due at this very instant is settled: 4000 is
    // charged and 15000 - 4000 = 11000 released.
    now = shifted(now, HOUR);
    expect(await shown()).toEqual({
      security_deposit: {
        status: 'resolved',
        claimed_amount_minor: 4000,
        claim_amount_minor: 4000,
        refunded_amount_minor: 11000,
      },
    });
    expect(movements().slice(1)).toEqual([
      ['charge', 4000],
      ['release', 11000],
    ]);
  });

  test('can be claimed, and the rest refunded, as long as ever after a refund of a part', async () => {
    const { id: booking_id, end } = booking;
    // The input type and the field are written into the query, while the booking and the rest go
    // in as variables.
    const refund = (data: object, input: string, field: string) =>
      run<object>(
        `mutation ($data: ${input}!) { answer: ${field} }`,
        { data: { booking_id, ...data } },
        'host',
      );
    now = shifted(end, HOUR);
    // Cutting the stay after it is over refunds an hour and moves booking.end back with it.
    const shorter = { end_datetime: shifted(end, -HOUR).toISOString(), is_from_refund_flow: true };
    await refund(shorter, 'EditBookingInput', 'editBooking(data: $data) { status }');
    expect(booking.end).toEqual(shifted(end, -HOUR));

    // Counted from the shortened end, the day would have run out an hour ago. The claim succeeds
    // because the time still runs from the end that was booked.
    now = shifted(end, DAY - 1);
    expect(await claim({ booking_id, amount_minor: 15000, reason: 'A stain.' })).toMatchObject({
      succeeded: true,
    });
    // A day after the claim, so it falls due at this same instant, and the full refund has to work
    // beside it.
    now = shifted(end, 2 * DAY - 1);
    const rest = await refund(
      { reason: 'Other' },
      'FullRefundInput',
      'fullRefund(data: $data) { succeeded }',
    );
    expect(rest).toEqual({ succeeded: true });
  });

  test('goes back a day after the stay, and is then out of reach', async () => {
    // At exactly end + DAY the claim is refused, and the whole 15000 has been released.
    now = shifted(booking.end, DAY);
    const late = await claim({ booking_id: booking.id, amount_minor: 100, reason: 'A stain.' });
    expect(late).toMatchObject({ succeeded: false, message: expect.stringContaining('gone back') });
    expect(await shown()).toMatchObject({ security_deposit: { status: 'refunded' } });
    expect(movements().slice(1)).toEqual([['release', 15000]]);
  });
});
