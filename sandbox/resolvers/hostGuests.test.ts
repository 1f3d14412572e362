/*
 * Tests what hosts can read and keep about their guests by sending GraphQL queries to a
 * marketplace built afresh for each test. `open` signs someone in and returns helpers that share
 * one adjustable clock, so a test can book first and then move time on. Expected values come from
 * a second source, such as the unfiltered list or the ledger, rather than from fixed figures. The
 * tests also change the world directly where no query would do, as when listings pass to another
 * host.
 */
import { ledgerOf } from '../booking/ledger';
import { demoUser, listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

interface Answers {
  manageGuests: {
    data: {
      bookingCount: number;
      totalSpent: string;
      passHolderLabel: string | null;
      isFavorite: boolean;
      user: { id: string };
    }[];
    paginatorInfo: { hasMoreItems: boolean; total: number };
  };
  guestDetails: { isFavorite: boolean; note: string | null };
}

const LIST = `query ($input: ManageGuestsInput!) { manageGuests(input: $input) {
  data { bookingCount totalSpent lastVisit passHolderLabel isFavorite user { id } }
  paginatorInfo { hasMoreItems total } } }`;

function open(as: 'guest' | 'host' = 'host') {
  // The marketplace reads this variable through a function, so `moveTo` changes the time for a
  // marketplace that is already running.
  let now = new Date('2027-06-21T12:00-07:00');
  const marketplace = createMarketplace({ now: () => now });
  const token = marketplace.signIn(as);
  const send = (query: string, variables: object) =>
    ask<Answers>(marketplace, query, { token, variables: { ...variables } });
  // A count of 100 is meant to bring the whole list in one page. The first test relies on that
  // when it compares `total` with the length of the data.
  const list = async (filter = 'All', sort = 'MostBookings', page: object = { count: 100 }) => {
    const { data, error } = await send(LIST, { input: { filter, sort, ...page } });
    if (!data) throw new Error(error);
    return data.manageGuests;
  };
  const moveTo = (date: string) => {
    now = new Date(date);
  };
  return { marketplace, send, list, moveTo };
}

test('the demo host has guests for every filter, and enough to turn a page', async () => {
  const { list } = open();
  const all = await list();
  const idsOf = ({ data }: typeof all) => data.map(({ user }) => user.id);
  const first = await list('All', 'MostBookings', { count: 10 });
  const second = await list('All', 'MostBookings', { count: 10, skip: 10 });
  // Two pages of 10 must equal the first 20 of the full list. That fails if guests with equally
  // many bookings change places between requests.
  expect([...idsOf(first), ...idsOf(second)]).toEqual(idsOf(all).slice(0, 20));
  expect(first.paginatorInfo).toEqual({ hasMoreItems: true, total: all.data.length });

  const belongs = {
    Favorites: ({ isFavorite }) => isFavorite,
    OneTimeGuests: ({ bookingCount }) => bookingCount === 1,
    RepeatGuests: ({ bookingCount }) => bookingCount > 1,
    PassHolders: ({ passHolderLabel }) => !!passHolderLabel,
  } satisfies Record<string, (guest: (typeof all.data)[number]) => boolean>;
  for (const [filter, test] of Object.entries(belongs)) {
    const ids = idsOf(await list(filter));
    // Without this check, a filter that nobody matches would pass the comparison below with two
    // empty lists.
    expect(ids).not.toEqual([]);
    expect(ids).toEqual(all.data.filter(test).map(({ user }) => user.id));
  }

  // The amounts arrive as text, so "$1,234.50" has to lose its sign and comma before `Number` can
  // read it.
  const amounts = (await list('All', 'MostSpent')).data.map(({ totalSpent }) =>
    Number(totalSpent.replace(/[$,]/g, '')),
  );
  expect(amounts).toEqual(amounts.toSorted((a, b) => b - a));
});

test('what a host keeps about a guest is for that host alone, and only about their own guests', async () => {
  const { marketplace, send, list } = open();
  const DETAILS = 'query ($input: GuestInput!) { guestDetails(input: $input) { isFavorite note } }';
  const SAVE = 'mutation ($input: SaveGuestNoteInput!) { saveGuestNote(input: $input) { success } }';
  const LIKE =
    'mutation ($input: AddGuestAsFavoriteInput!) { addGuestAsFavorite(input: $input) { success } }';
  // Starts from a guest who isn't a favorite yet, so that `true` further down can only come from
  // the mutation.
  const userId = (await list()).data.find(({ isFavorite }) => !isFavorite)?.user.id;

  await send(SAVE, { input: { userId, note: 'Allergic to bees' } });
  // The second change touches the same entry as the note, and must leave that note in place.
  await send(LIKE, { input: { guestId: userId } });
  const { data } = await send(DETAILS, { input: { userId } });
  expect(data?.guestDetails).toEqual({ isFavorite: true, note: 'Allergic to bees' });

  const { world } = marketplace;
  const hostId = world.users.find(({ isHost, id }) => isHost && id !== 2)?.id;
  const token = marketplace.signIn('guest');
  for (const [query, input] of [
    [DETAILS, { userId }],
    [DETAILS, { userId: `${hostId}` }],
    [SAVE, { userId, note: 'x' }],
  ] as const) {
    const { error } = await ask(marketplace, query, { token, variables: { input } });
    expect(error).toBe('This person has never booked with you.');
  }

  // Another host whose guest it is, too.
  for (const listing of world.listings) if (listing.hostId === 2) listing.hostId = 1;
  // The guest is found this time, yet the entry is blank, because entries belong to a pair of host
  // and guest.
  const other = await ask<Answers>(marketplace, DETAILS, { token, variables: { input: { userId } } });
  expect(other.data?.guestDetails).toEqual({ isFavorite: false, note: null });
});

test('what a guest has spent is what the ledger says, also for what they cancelled too late', async () => {
  const { marketplace, list, moveTo } = open();
  const { world } = marketplace;
  listingById(world, 1).instantUpTo = 10;
  const { id, cards } = demoUser(world, 'lapsed');
  const send = async (field: string) =>
    (
      await ask<{ answer: { booking_id: number } }>(marketplace, `mutation { answer: ${field} }`, {
        token: marketplace.signIn('lapsed'),
      })
    ).data?.answer.booking_id;
  const book = (date: string) =>
    send(`bookPool(data: { pool_id: 1, date: "${date}", from: "10:00", to: "12:00", adult_guests: 2,
      payment_source_id: "${cards[1]?.id}" }) { booking_id }`);

  await book('2027-07-01');
  const late = await book('2027-07-02');
  // An hour before the second visit begins at 10:00, with the first one a day in the past.
  moveTo('2027-07-02T09:00-07:00');
  await send(`cancelReservation(data: { booking_id: ${late}, cancel_reason: "" }) { status }`);

  const movements = ledgerOf(world).filter(({ userId }) => userId === id);
  expect(movements.map(({ kind }) => kind)).toEqual(['charge', 'charge', 'credit']);
  // Charges count up and the credit counts down. What the credit leaves with the host stays in
  // `totalSpent`, although the cancelled visit is missing from `bookingCount`.
  const paid = movements.reduce((sum, { kind, amount }) => sum + (kind === 'charge' ? amount : -amount), 0);
  const guest = (await list()).data.find(({ user }) => user.id === `${id}`);
  expect(guest).toMatchObject({ bookingCount: 1, totalSpent: `$${(paid / 100).toFixed(2)}` });
});
