/*
 * Changes and deletes demo accounts through GraphQL, then reads the marketplace's world to see
 * what was kept, cancelled or refunded. Every test gets a fresh marketplace at one fixed time, so
 * ages and what lies ahead come out the same on each run. `update` and `deleteAccount` send the
 * mutations, and a refusal comes back as `error` instead of being thrown.
 */
import { ledgerOf } from '../booking/ledger';
import { bookingsJoinedBy } from '../booking-invites/bookingInvites';
import { isAhead, isPaid } from '../data/Booking';
import { isLive } from '../data/Listing';
import { bookingsOfGuest, bookingsOfHost, demoUser, listingsOfHost } from '../data/lookups';
import { demoAccounts } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';

const { guest, host } = demoAccounts;
const now = new Date('2026-06-15T18:00:00Z');

let marketplace: Marketplace;
beforeEach(() => {
  marketplace = createMarketplace({ now });
});

function update(change: Record<string, string>, token = marketplace.signIn('guest')) {
  // These JSON strings are valid GraphQL strings too, and the array put into the query becomes a
  // list parted by commas.
  const args = Object.entries(change).map(([name, value]) => `${name}: ${JSON.stringify(value)}`);
  return ask(marketplace, `mutation { updateProfile(${args}) { email date_birthday firstname } }`, { token });
}

const deleteAccount = (token?: string) =>
  ask(marketplace, 'mutation { deleteUserAccount { message } }', { token });

test('a change is saved whole', async () => {
  const passwords = { current_password: guest.password, new_password: 'splash-42' };
  const { data } = await update({
    email: 'May@Pool.test',
    dob: '2008-06-15',
    first_name: 'May',
    ...passwords,
  });

  expect(data?.updateProfile).toEqual({
    email: 'may@pool.test',
    date_birthday: '2008-06-15',
    firstname: 'May',
  });
  expect(marketplace.world.users.find(({ firstName }) => firstName === 'May')?.password).toBe('splash-42');
});

// At this clock, 2008-06-15 makes somebody 18 on the very day, as the test above saves, and
// 2008-06-16 is a day short. In the last row the email is fine, yet it must not be saved when the
// blank last name is refused.
test.each<[Record<string, string>, string[]]>([
  [{ email: host.email.toUpperCase() }, ['email']],
  [{ email: '' }, ['email']],
  [{ dob: '2008-06-16' }, ['dob']],
  [{ dob: '1990-02-30' }, ['dob']],
  [{ new_password: 'splash-42' }, ['current_password']],
  [{ current_password: 'wrong', new_password: 'splash' }, ['current_password', 'new_password']],
  [{ email: 'may@pool.test', last_name: ' ' }, ['profile']],
])('%j is refused under %j, and nothing is saved', async (change, fields) => {
  const user = demoUser(marketplace.world, 'guest');
  const before = { ...user };

  // Without a refusal, the empty default makes `JSON.parse` throw, so a change that went through
  // fails the test.
  const { error = '' } = await update({ first_name: 'May', ...change });

  expect(JSON.parse(error)).toEqual(Object.fromEntries(fields.map((field) => [field, [expect.any(String)]])));
  expect(user).toEqual(before);
});

test('an account without a password may set one', async () => {
  const user = Object.assign(demoUser(marketplace.world, 'guest'), { password: '' });
  await update({ current_password: 'none', new_password: 'splash-42' });
  expect(user.password).toBe('splash-42');
});

test.each([
  ['guest', bookingsOfGuest, false],
  ['host', bookingsOfHost, true],
] as const)(
  'a deleted %s is gone, and what was ahead is called off',
  async (role, bookingsOf, isRefunded) => {
    const { world } = marketplace;
    const { id } = demoUser(world, role);
    // Two sessions of one account: deleting it through the first must end the second as well.
    const [here, elsewhere] = [marketplace.signIn(role), marketplace.signIn(role)];
    const other = marketplace.signIn(role === 'host' ? 'guest' : 'host');
    // Found before the deletion, because no booking is ahead afterwards. The object is read again
    // below for its cancellation and refund.
    const paid = bookingsOf(world, id).find((booking) => isAhead(booking, now) && isPaid(booking));

    expect((await deleteAccount(here)).error).toBeUndefined();

    expect((await deleteAccount(elsewhere)).error).toBe('Unauthenticated.');
    expect(JSON.stringify(world.users)).not.toMatch(
      new RegExp(`${demoAccounts[role].email}|${demoAccounts[role].phone}`),
    );
    expect(bookingsOf(world, id).filter((booking) => isAhead(booking, now))).toEqual([]);
    // A guest who leaves forfeits what they paid, while the guests of a leaving host get the whole
    // price back.
    expect(paid?.cancellation).toMatchObject({ by: role, isForfeited: !isRefunded });
    expect(paid?.refund?.money).toBe(isRefunded ? paid?.price.total : undefined);
    expect(listingsOfHost(world, id).filter(isLive)).toEqual([]);
    expect(bookingsJoinedBy(world, demoUser(world, role))).toEqual([]);
    const seen = await ask(marketplace, `{ userPublic(id: ${id}) { firstname } }`, { token: other });
    expect(seen).toEqual({ data: { userPublic: { firstname: 'Former member' } } });
  },
);

test('a guest who leaves gets back the price of a visit that its host has cancelled', async () => {
  const { world } = marketplace;
  const owed = bookingsOfGuest(world, demoUser(world, 'guest').id).find(
    ({ cancellation }) => cancellation?.compensation === 'NotSelected',
  );
  await deleteAccount(marketplace.signIn('guest'));
  const { id: bookingId, price, cardId: paidWith } = owed ?? {};
  const refund = { kind: 'refund', bookingId, amount: price?.total, paidWith };
  // The list must match as a whole, so one refund of the full price is the sole entry.
  expect(ledgerOf(world)).toEqual([expect.objectContaining(refund)]);
});
