/*
 * Checks who sees which bookings in the guest's and the host's lists, on which tab, and with how
 * much detail. The queries run through the engine against a marketplace that is built anew for
 * each test, with a clock the test can move. What comes back is compared with the marketplace's
 * own records or with other pages of the same list.
 */
import { bookingsJoinedBy } from '../booking-invites/bookingInvites';
import { BookingStatus } from '../data/Booking';
import { bookingsOfGuest, demoUser } from '../data/lookups';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';

interface Row {
  id: string;
  status: number;
  start_datetime_utc: string;
  host_will_earn: number | null;
  edited_fields: { host_can_earn: number | null } | null;
  latitude: number;
  poolPrivate: {
    full_address: string | null;
    special_access_instruction: string | null;
    access_photos: object[];
    user: { firstname: string };
  };
}

let now: Date;
let marketplace: Marketplace;
beforeEach(() => {
  now = new Date('2027-06-21T19:00:00Z');
  // The marketplace asks for the time through this function, so a test that assigns `now` moves
  // the clock without building anything again.
  marketplace = createMarketplace({ now: () => now });
});

/**
 * The side picks the query and the viewer picks who is signed in, so one can ask for the other's
 * list. Leaving the viewer out means the side itself; null is not replaced by that default and
 * sends no token. After an error the rows are empty, so a test that expects a refusal has to look
 * at `error`.
 */
async function list(side: DemoRole, input: string, viewer: DemoRole | null = side) {
  const { data, error } = await ask<{ list: { data: Row[]; paginatorInfo: object } }>(
    marketplace,
    `{ list: ${side}Bookings(input: { ${input} }) {
      data { id status start_datetime_utc host_will_earn edited_fields { host_can_earn } latitude
        poolPrivate { full_address special_access_instruction access_photos { id } user { firstname } } }
      paginatorInfo { total firstItem lastItem hasMoreItems } } }`,
    { token: viewer ? marketplace.signIn(viewer) : undefined },
  );
  return { rows: data?.list.data ?? [], paging: data?.list.paginatorInfo, error };
}

const tab = async (status: string) => (await list('guest', `count: 50, status: ${status}`)).rows;
const ids = (rows: { id: string | number }[]) => rows.map(({ id }) => Number(id));

test('each booking that a guest has made or joined is on one tab, and today’s moves to the past when it ends', async () => {
  const { world } = marketplace;
  const [today, future, past] = [await tab('Today'), await tab('UpcomingFuture'), await tab('Past')];
  // At 19:00 the visit of 18:00 has begun but is not over, so it still belongs to today.
  expect(today.map((row) => [row.status, row.start_datetime_utc])).toEqual(
    ['18:00', '21:00', '23:00'].map((time) => [BookingStatus.Confirmed, `2027-06-21 ${time}:00`]),
  );
  const guest = demoUser(world, 'guest');
  // Plain `sort()` orders numbers as text, which will do because both sides are ordered alike.
  // Comparing lists instead of sets also catches a booking that turns up on two tabs.
  expect(ids([...today, ...future, ...past]).sort()).toEqual(
    ids([...bookingsOfGuest(world, guest.id), ...bookingsJoinedBy(world, guest)]).sort(),
  );

  now = new Date('2027-06-21T23:00:00Z');
  // Four hours later the first two visits are over and the one at 23:00 is just starting, so only
  // the third is left.
  expect(ids(await tab('Today'))).toEqual(ids(today).slice(2));
  expect(ids(await tab('Past'))).toEqual(expect.arrayContaining(ids(today).slice(0, 2)));
});

test('a host pages through the bookings of their own listings', async () => {
  const input = 'status: Past, sort: BookingStartDesc';
  const { rows } = await list('host', `count: 300, ${input}`);
  const starts = rows.map((row) => row.start_datetime_utc);
  // These texts run from year to second in fixed widths, so their alphabetical order is their
  // order in time.
  expect(starts).toEqual(starts.toSorted().reverse());
  expect(new Set(rows.map((row) => row.poolPrivate.user.firstname))).toEqual(new Set(['Daniel']));
  // A guest's payment that failed was never the host's business.
  expect(rows.map((row) => row.status)).not.toContain(BookingStatus.PaymentFailed);
  // Skipping five and taking five gives the rows at index 5 to 9, which the paginator counts from
  // one, as 6 to 10. The demo host needs more than ten past bookings for `hasMoreItems` to hold.
  expect(await list('host', `count: 5, skip: 5, ${input}`)).toEqual({
    rows: rows.slice(5, 10),
    paging: { total: rows.length, firstItem: 6, lastItem: 10, hasMoreItems: true },
  });
});

test('nobody else sees them', async () => {
  const input = 'count: 50, status: Past';
  // A signed-in guest gets an empty list of host bookings and no error; only a missing sign-in is
  // refused.
  expect(await list('host', input, 'guest')).toMatchObject({ rows: [], paging: { total: 0 } });
  expect((await list('host', input, null)).error).toBe('Unauthenticated.');
  expect((await list('guest', input, null)).error).toBe('Unauthenticated.');
});

test('a guest learns the way in only by paying, and never what the host earns', async () => {
  const rows = [...(await tab('Upcoming')), ...(await tab('Past'))];
  // Null, an empty text and an empty list all count as nothing to see. Comparing the result with
  // `paid` therefore works both ways: no other status may show the field, and each paid status
  // must show it at least once.
  const statusesWith = (field: 'full_address' | 'special_access_instruction' | 'access_photos') =>
    new Set(rows.filter((row) => row.poolPrivate[field]?.length).map(({ status }) => status));
  const paid = new Set([BookingStatus.Confirmed, BookingStatus.Completed]);
  expect(statusesWith('full_address')).toEqual(paid);
  expect(statusesWith('special_access_instruction')).toEqual(paid);
  expect(statusesWith('access_photos')).toEqual(paid);
  // A place rounded to two decimals survives `toFixed(2)` unchanged, as 34.05 does; 34.0522 does
  // not, and counts as exact.
  const isExact = ({ latitude }: Row) => latitude !== Number(latitude.toFixed(2));
  expect(new Set(rows.filter(isExact).map(({ status }) => status))).toEqual(paid);
  const earnings = rows.flatMap((row) => [row.host_will_earn, row.edited_fields?.host_can_earn]);
  // Both values have to occur: undefined comes from rows without edited fields, null from an
  // amount that is withheld.
  expect(new Set(earnings)).toEqual(new Set([null, undefined]));
});
