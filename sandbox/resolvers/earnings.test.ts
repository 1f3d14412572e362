/*
 * Checks the figures that a host reads about earnings, by running GraphQL queries against a demo
 * marketplace. `setUp` gives each test its own world and a clock that moves only when told to, so
 * that stays end and payouts fall due on command. Some tests then change the world's data directly
 * and read the same figures again. The chart and the transaction lists come by different queries
 * and are held against each other.
 */
import { unfinishedPayoutAccountsOf } from '../accounts/payoutAccounts';
import { BookingStatus } from '../data/Booking';
import { stillsOf } from '../data/Listing';
import { bookingsOfHost, demoUser, listingById } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const LISTINGS = [1, 2, 3, 4];
/**
 * The page size has to exceed the number of rows, or `listed` would add up the first page alone.
 * Without `first`, a page has 10 rows.
 */
const EVER = 'data: { start_date: "2020-01-01", end_date: "2040-01-01" }, first: 500';

function setUp() {
  // The marketplace gets a function that reads this variable, so a new value from `moveTo` counts
  // from the next query on.
  let now = new Date('2031-07-02T17:00:00Z');
  const marketplace = createMarketplace({ now: () => now });
  const token = marketplace.signIn('host');
  async function read<Data>(query: string): Promise<Data> {
    const { data, error } = await ask<Data>(marketplace, query, { token });
    // A failed query throws here, so that a test stops with the server's own message and not at a
    // later comparison with undefined.
    if (!data || error) throw new Error(error ?? 'No data.');
    return data;
  }

  type Chart = { earningsInsights: { summary_value: number; data_points: { value: number }[] } };
  type Row = {
    id: string;
    date: string;
    amount: number;
    pay_out_at: string | null;
    paid_out_at: string | null;
  };
  type Money = { list: { data: Row[] } };
  return {
    marketplace,
    read,
    moveTo(instant: Date) {
      now = instant;
    },
    /** All years, quarter by quarter and so on, of all listings. */
    async charted(period: string) {
      // `earningsInsights` takes one listing at a time, while the transaction lists cover the
      // whole host. The sums are comparable only if `LISTINGS` names each listing that has earned
      // something.
      const charts = await Promise.all(
        LISTINGS.map((id) =>
          read<Chart>(
            `{ earningsInsights(data: { pool_id: ${id}, period: ${period} }) { summary_value data_points { value } } }`,
          ),
        ),
      );
      const bars = charts.flatMap(({ earningsInsights }) => earningsInsights.data_points);
      // Adding fractions drifts: 0.1 + 0.2 gives 0.30000000000000004. Rounding to hundredths here
      // and in `listed` lets the tests compare both sums with `toBe`.
      return Math.round(100 * bars.reduce((sum, { value }) => sum + value, 0)) / 100;
    },
    async listed(field: 'completedTransactionsV2' | 'upcomingTransactions') {
      const { list } = await read<Money>(
        `{ list: ${field}(${EVER}) { data { id date amount pay_out_at paid_out_at } } }`,
      );
      const sum = Math.round(100 * list.data.reduce((total, { amount }) => total + amount, 0)) / 100;
      return { sum, rows: list.data };
    },
  };
}

test('chart and transactions hold the same money, and a stay comes into both when it is over', async () => {
  const { marketplace, charted, listed, moveTo } = setUp();
  const { world } = marketplace;
  const before = await listed('completedTransactionsV2');
  expect(await charted('YEARLY')).toBe(before.sum);

  const upcoming = await listed('upcomingTransactions');
  const days = upcoming.rows.map(({ date }) => date);
  // `toSorted` compares text, so this holds only while the dates are written in a form whose text
  // order is their order in time.
  expect(days).toEqual(days.toSorted());
  const [next] = upcoming.rows;
  // Transactions carry the id of their booking behind a prefix. Going back to the booking gives
  // the exact end of the stay, which the row does not tell.
  const stay = bookingsOfHost(world, demoUser(world, 'host').id).find(
    ({ id }) => next?.id === `booking-${id}`,
  );
  if (!next || !stay) throw new Error('The demo host has no stay ahead.');
  expect(next.paid_out_at).toBeNull();

  // One minute past its end, the stay must have moved from the upcoming to the completed ones.
  moveTo(shifted(stay.end, 60_000));
  const after = await listed('completedTransactionsV2');
  expect(after.rows.map(({ id }) => id)).toContain(next.id);
  // At least, not exactly, because other stays may have ended in the meantime. The hundredth
  // allows for rounding in the sum.
  expect(after.sum).toBeGreaterThanOrEqual(before.sum + next.amount - 0.01);
  expect(await charted('YEARLY')).toBe(after.sum);

  // The payout is due two days after the end. Looking on the third day shows that `paid_out_at`
  // holds the due time and not the time of the query.
  moveTo(shifted(stay.end, 3 * DAY));
  const paid = (await listed('completedTransactionsV2')).rows.find(({ id }) => id === next.id);
  expect(paid?.paid_out_at).toBe(shifted(stay.end, 2 * DAY).toISOString());
});

test('without a bank account, the money waits, and it is paid out on the day that there is one', async () => {
  const { marketplace, read, listed, moveTo } = setUp();
  const { world } = marketplace;
  demoUser(world, 'host').payoutAccountId = null;
  const connect = () => read('mutation { createConnectAccount { url } }');
  // This begins an account but leaves it unfinished, which must not count as having one: the lists
  // below still promise and report no payout.
  await connect();
  const connectedAt = new Date('2031-07-20T17:00:00Z');
  moveTo(connectedAt);
  for (const list of ['completedTransactionsV2', 'upcomingTransactions'] as const)
    expect((await listed(list)).rows.find((row) => row.pay_out_at || row.paid_out_at)).toBeUndefined();

  // The clock now stands at `connectedAt`. Calling again and then clearing the unfinished accounts
  // leaves the host with one that can be paid.
  await connect();
  unfinishedPayoutAccountsOf(world).clear();
  // Rows without a payout have null and drop out. The set then shows that the money that had
  // waited shares a single payout time, the day of the connection, whenever its stays ended.
  const paid = (await listed('completedTransactionsV2')).rows.flatMap(({ paid_out_at }) => paid_out_at ?? []);
  expect([...new Set(paid)]).toEqual([connectedAt.toISOString()]);
});

test('what a guest has back is no earning', async () => {
  const { marketplace, listed } = setUp();
  const { rows, sum } = await listed('completedTransactionsV2');
  // Guest passes are in the same list, and only rows with this prefix have a booking that can be
  // refunded.
  const [latest] = rows.filter(({ id }) => id.startsWith('booking-'));
  const stay = marketplace.world.bookings.find(({ id }) => latest?.id === `booking-${id}`);
  if (!latest || !stay) throw new Error('The demo host has had nobody.');
  // The whole price goes back, so the sum must fall by exactly what this stay had brought the
  // host.
  stay.refund = { at: stay.end, money: stay.price.total, credits: 0, ledgerLength: 0 };
  expect((await listed('completedTransactionsV2')).sum).toBeCloseTo(sum - latest.amount, 2);
});

test('a listing that has earned nothing has no bars, whatever the period', async () => {
  const { marketplace, read } = setUp();
  const { bookings, guestPasses } = marketplace.world;
  // Setting the length to 0 empties the arrays in place, so code that already holds them sees them
  // empty too.
  for (const kept of [bookings, guestPasses]) kept.length = 0;
  // The alias lets one query ask for the same field twice with different periods.
  const chartOf = (period: string) =>
    `${period}: earningsInsights(data: { pool_id: 1, period: ${period} }) { summary_value data_points { value } }`;
  const nothing = { summary_value: 0, data_points: [] };
  expect(await read(`{ ${chartOf('YEARLY')} ${chartOf('WEEKLY')} }`)).toEqual({
    YEARLY: nothing,
    WEEKLY: nothing,
  });
});

test('a booking counts when it is made, and again when its stay brings the money', async () => {
  const { marketplace, read, moveTo } = setUp();
  const { bookings, guestPasses } = marketplace.world;
  guestPasses.length = 0;
  const [stay] = bookings.filter(
    ({ listingId, status }) => listingId === 1 && status === BookingStatus.Completed,
  );
  if (!stay) throw new Error('The demo pool has had nobody.');
  // The splice swaps the whole content for this one stay, again in place, so that the counts below
  // can only be 0 or 1.
  bookings.splice(0, bookings.length, stay);
  // Sixty days between booking and stay keep the two events well outside the same week.
  stay.createdAt = shifted(stay.end, -60 * DAY);

  const seen: string[] = [];
  // Days are counted from the end of the stay. On day -59 the booking is a day old and counts,
  // unpaid. Day -30 is more than a week from both events. On day 1 the stay has just ended, so it
  // counts again, with its money. By day 8 that too is over a week ago.
  for (const days of [-59, -30, 1, 8]) {
    moveTo(shifted(stay.end, days * DAY));
    const { week } = await read<{ week: { bookings: number; earnings: number } }>(
      '{ week: performanceOverview(data: { pool_id: 1, period: WEEK }) { bookings earnings } }',
    );
    seen.push(`${week.bookings} ${week.earnings > 0 ? 'paid' : 'unpaid'}`);
  }
  expect(seen).toEqual(['1 unpaid', '0 unpaid', '1 paid', '0 unpaid']);
});

test('a score moves when the host follows its advice', async () => {
  const { marketplace, read } = setUp();
  const pool = listingById(marketplace.world, 1);
  const scores = () =>
    read<{ performanceScores: Record<string, unknown> }>(
      '{ performanceScores(data: { pool_id: 1 }) { photo_score photo_score_rating availability_score_rating } }',
    );
  // Two open days a week rate as poor. The demo pool's photos stay as they are and give the middle
  // score.
  pool.availability.days = [6, 7];
  expect((await scores()).performanceScores).toMatchObject({
    photo_score: 2,
    photo_score_rating: 'FAIR',
    availability_score_rating: 'POOR',
  });

  const [photo] = stillsOf(pool);
  // Copies the first still until there are eight, each with its own id and none as a second cover.
  // Without a photo to copy, the loop does not start, as it could never reach eight.
  for (let id = 9000; photo && stillsOf(pool).length < 8; id++)
    pool.photos.push({ ...photo, id, cover: false });
  pool.availability.days = [1, 2, 3, 4, 5, 6, 7];
  expect((await scores()).performanceScores).toMatchObject({
    photo_score: 4,
    photo_score_rating: 'GREAT',
    availability_score_rating: 'GREAT',
  });
});

test('nobody reads the figures of another host', async () => {
  const { marketplace } = setUp();
  const token = marketplace.signIn('guest');
  // Each of these names listing 1, which belongs to the host, while the token is the guest's. They
  // are asked one by one so that each has to refuse by itself.
  for (const query of [
    'earningsSummary(data: { pool_id: 1 }) { completed_bookings }',
    'performanceOverview(data: { pool_id: 1, period: WEEK }) { earnings }',
    'pro(input: { listingId: 1 }) { default }',
  ])
    expect((await ask(marketplace, `{ ${query} }`, { token })).error).toMatch(/among yours/);
});
