/*
 * Plays the referral programme through a running sandbox: a friend joins over HTTP, logs in and
 * books over GraphQL, and the clock is then moved on to see who is paid and when. The server reads
 * the shared `now` through a callback, so setting that variable moves the sandbox's time as well.
 * `joinAndBook` prepares a friend with a booking, and `letPass` lets time go by and returns what
 * Maya then sees. Her credit shows whether a reward has been paid.
 */
import { ownerOfEmail } from '../accounts/credentials';
import { eraseUser } from '../accounts/eraseUser';
import { refundRest } from '../booking/moveBooking';
import { BookingStatus } from '../data/Booking';
import { bookingById, bookingsOfGuest, bookingsOfHost, demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { User } from '../data/User';
import { demoAccounts } from '../demoAccounts';
import { ask } from '../engine/ask';
import { type Sandbox, startSandbox } from '../startSandbox';
import { referralsOf } from './Referral';

const LOG_IN = `mutation ($email: String!, $password: String!, $code: String!) {
  answer: emailLogin(email: $email, password: $password, verification_code: $code) { access_token } }`;
const BOOK = `mutation ($data: BookPoolInput!) { answer: bookPool(data: $data) { status booking_id } }`;
const REFERRALS = `{ getReferrals { referralUser { firstname } booked_at current_milestone_value
  transaction { payout_amount paid_at } } }`;

type Referral = { referralUser: { firstname: string } | null; booked_at: string; transaction: object | null };

// Monday noon in Los Angeles.
const MONDAY = new Date('2027-06-21T19:00:00Z');
const sam = { firstName: 'Sam', lastName: 'Rivera', email: 'sam@example.com', password: 'splash-1' };

let sandbox: Sandbox;
let now: Date;
let maya: User;
beforeEach(async () => {
  now = MONDAY;
  sandbox = await startSandbox({ port: 0, now: () => now });
  maya = demoUser(sandbox.marketplace.world, 'guest');
  // From zero, a credit of 1000 or 50000 is the reward itself, and a second payment would show as
  // double.
  maya.credit = 0;
});
afterEach(() => sandbox.close());

/**
 * Later entries win, so a test can replace one field of Sam's. A `ref` of undefined takes Maya's
 * token as its default, while a given string is sent as it is.
 */
const join = (details: object = {}, ref = maya.referralToken) =>
  fetch(`${sandbox.url}/web/referral?${new URLSearchParams({ ref, r: 'g' })}`, {
    method: 'POST',
    body: new URLSearchParams({ ...sam, ...details }),
  });

/**
 * Adds to the time that has passed before: calls with 11, 2 and 20 days end 33 days after the
 * start. With zero it just asks again.
 */
async function letPass(time: number) {
  now = shifted(now, time);
  const token = sandbox.marketplace.signIn('guest');
  const { data } = await ask<{ getReferrals: Referral[] }>(sandbox.marketplace, REFERRALS, { token });
  return data?.getReferrals[0];
}

/** Sam joins by Maya's link, and books the demo pool for Thursday with the credit that this gave, and more. */
async function joinAndBook(until: string) {
  const { marketplace } = sandbox;
  // Pressed twice, it is done once.
  expect([(await join()).status, (await join()).status]).toEqual([200, 200]);
  const { data: session } = await ask<{ answer: { access_token: string } }>(marketplace, LOG_IN, {
    variables: { ...sam, code: demoAccounts.verificationCode },
  });
  const friend = ownerOfEmail(marketplace.world, sam.email);
  if (!friend) throw new Error('Nobody has joined.');
  // Joining twice has paid the welcome once: the second request finds the account, with the right
  // password and its referral, and returns it before anything is opened or paid.
  expect(friend.credit).toBe(1000);
  // Without what they pay for, two hours and a half would be too small to count.
  friend.credit += 4000;
  friend.cards = [...maya.cards];
  Object.assign(listingById(marketplace.world, 1), { instantUpTo: 20 });
  const visit = { pool_id: 1, date: '2027-07-01', from: '10:00', to: until, adult_guests: 2 };
  const { data } = await ask<{ answer: { booking_id: number } }>(marketplace, BOOK, {
    token: session?.answer.access_token,
    variables: { data: { ...visit, payment_source_id: friend.cards[0]?.id, useAward: true } },
  });
  return { friend, booking: bookingById(marketplace.world, data?.answer.booking_id ?? 0) };
}

test('a friend joins, books and stays: both have their credit, once', async () => {
  const { friend } = await joinAndBook('12:30');
  expect(friend.credit).toBe(0);
  expect(await letPass(0)).toMatchObject({
    referralUser: { firstname: 'Sam' },
    booked_at: expect.any(String),
    transaction: null,
  });
  // From 21 June, 11 days lead to 2 July, the day after the visit. The stay now counts but can
  // still be refunded, so the 1000 cents are shown as 10, with no date of payment.
  expect(await letPass(11 * DAY)).toMatchObject({ transaction: { payout_amount: 10, paid_at: null } });
  expect(maya.credit).toBe(0);
  // Two more days are enough to end the time for refunds. After a further 20, `paidAt` keeps the
  // same referral from being paid again.
  for (const time of [2 * DAY, 20 * DAY]) {
    expect(await letPass(time)).toMatchObject({ transaction: { paid_at: expect.any(String) } });
    expect(maya.credit).toBe(1000);
  }
});

type Joined = Awaited<ReturnType<typeof joinAndBook>>;

test.each<[string, until: string, act: (joined: Joined) => unknown]>([
  ['is too small', '12:00', () => undefined],
  ['is called off', '14:00', ({ booking }) => Object.assign(booking, { status: BookingStatus.Cancelled })],
  [
    'is refunded afterwards',
    '14:00',
    async ({ booking }) => {
      // By now the stay is over but not settled, so the refund comes before the reward would have
      // been paid.
      await letPass(11 * DAY);
      refundRest(sandbox.marketplace.world, booking, now);
    },
  ],
])("a friend's booking that %s earns nothing", async (_what, until, act) => {
  await act(await joinAndBook(until));
  expect(await letPass(20 * DAY)).toMatchObject({ booked_at: null, transaction: null });
  expect(maya.credit).toBe(0);
});

test('the programme is locked until one has booked, and pays then', async () => {
  const isLocked = async () => {
    const token = sandbox.marketplace.signIn('guest');
    const query = '{ answer: referralMilestones { locked } }';
    const { data } = await ask<{ answer: { locked: boolean } }>(sandbox.marketplace, query, { token });
    return data?.answer.locked;
  };
  // With Maya's own bookings declined, `hasBooked` is false for her. Their statuses are kept by
  // position, to be put back later.
  const own = bookingsOfGuest(sandbox.marketplace.world, maya.id);
  const statuses = own.map(({ status }) => status);
  for (const booking of own) booking.status = BookingStatus.Declined;
  await joinAndBook('14:00');
  await letPass(20 * DAY);
  // Sam's booking has long reached the goal. The referral was passed over without setting
  // `paidAt`, so it is still open once Maya has booked.
  expect([await isLocked(), maya.credit]).toEqual([true, 0]);
  own.forEach((booking, index) => {
    booking.status = statuses[index] ?? booking.status;
  });
  await letPass(HOUR);
  expect([await isLocked(), maya.credit]).toEqual([false, 1000]);
});

test('an invited host who has earned enough pays more, once', async () => {
  const { world } = sandbox.marketplace;
  const referral = referralsOf(world).find(({ invitedTo, paidAt }) => invitedTo === 'HOST' && !paidAt);
  const [stay] = bookingsOfHost(world, referral?.userId ?? 0);
  await letPass(0);
  expect(maya.credit).toBe(0);
  // Adds as much as the goal for hosts, 100000, which has to be reached and not exceeded. A
  // friend's booking must be above its threshold.
  if (stay) stay.price.hostEarnings += 100000;
  for (const time of [0, 20 * DAY]) {
    await letPass(time);
    expect(maya.credit).toBe(50000);
  }
});

// Each row gives changes to Sam's details, the code, the status and the reason. The host's address
// gets past the check for one's own link, but Sam's password doesn't open that account, so it
// counts as taken.
test.each([
  ['own address', { email: demoAccounts.guest.email }, undefined, 422, /your own link/],
  ["somebody else's address", { email: demoAccounts.host.email }, undefined, 422, /another account/],
  ['no name', { firstName: ' ' }, undefined, 422, /first and last name/],
  ['a weak password', { password: 'splash' }, undefined, 422, /The password needs/],
  ['an unknown code', {}, 'MAYA', 404, /can&#39;t find this invitation/],
  ['no code', {}, '', 404, /can&#39;t find this invitation/],
])('nobody joins with %s', async (_what, details, ref, status, reason) => {
  const { world, authenticate } = sandbox.marketplace;
  // Whoever is gone has no code either, and invites nobody.
  eraseUser(authenticate({ region: 'us', headers: {} }).context, demoUser(world, 'premium'));
  const count = world.users.length;
  const response = await join(details, ref);
  expect([response.status, await response.text()]).toEqual([status, expect.stringMatching(reason)]);
  expect(world.users).toHaveLength(count);
});
