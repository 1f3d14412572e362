/*
 * Writes query results into a new cache and reads them back, to pin down how paged lists grow, how
 * records are keyed, when they go missing and which fields outlive a later write. Each test case
 * builds a cache of its own, so nothing stored carries over, but within a case the order of the
 * writes matters. A read that yields null means at least one requested field was missing.
 */
import { createCache } from './createCache';
import { gql } from './gql';

/**
 * Has no paginatorInfo, so a list built from this alone accepts any later page as the next one.
 */
const page = (ids: number[]) => ({ __typename: 'Page', data: ids.map((id) => ({ __typename: 'Row', id })) });

const reviews = gql`
  query ($page: Int) {
    poolReviewsPaginated(pool_id: 7, page: $page) {
      data {
        id
      }
    }
  }
`;

// Runs after a failed test too, so a faked clock can't leak into the next one.
afterEach(() => jest.useRealTimers());

test.each([
  [
    'completedTransactionsV2(data: $of, page: $page)',
    { start_date: 'may', end_date: 'end' },
    { start_date: 'june', end_date: 'end' },
  ],
  ['poolReviewsPaginated(pool_id: 7, apply_ordering: $of, page: $page)', true, false],
  ['userReviewsPaginated(user_id: $of, page: $page)', 1, 2],
])(
  '%s is one list for each, which its first page starts anew and only the next one adds to',
  (field, one, other) => {
    const cache = createCache();
    // The alias gives every field the same result shape, while the cache still picks the merge
    // rule by the real field name.
    const query = gql(`query ($of: Any, $page: Int) {
    list: ${field} { data { id } paginatorInfo { currentPage } }
  }`);
    const list = (currentPage: number, ids: number[]) => ({
      list: { ...page(ids), paginatorInfo: { __typename: 'Pages', currentPage } },
    });
    const write = (of: unknown, number: number, ids: number[]) =>
      cache.writeQuery({ query, variables: { of, page: number }, data: list(number, ids) });
    // Leaves out the page, which is no part of the list's key, so it finds the whole joined list.
    const read = (of: unknown) => cache.readQuery({ query, variables: { of } });

    // Page 2 follows page 1, and the repeated row 2 is dropped, giving 1, 2, 3. The second write
    // of page 2 meets a list already at page 2 and is ignored.
    write(one, 1, [1, 2]);
    write(one, 2, [2, 3]);
    write(other, 1, [9]);
    write(one, 2, [2, 3]);
    expect(read(one)).toEqual(list(2, [1, 2, 3]));

    // Page 1 replaces the list with row 4. Page 3 is then refused, because the list stands at page
    // 1 and only page 2 may follow.
    write(one, 1, [4]);
    write(one, 3, [5]);
    expect(read(one)).toEqual(list(1, [4]));
    expect(read(other)).toEqual(list(1, [9]));
  },
);

test('pages of reviews add up without repeats, and a record is missing a week after its last write', () => {
  jest.useFakeTimers();
  const cache = createCache();
  const days = (count: number) => jest.advanceTimersByTime(count * 86_400_000);
  const write = (number: number, ids: number[]) =>
    cache.writeQuery({
      query: reviews,
      variables: { page: number },
      data: { poolReviewsPaginated: page(ids) },
    });

  // Row 1 is written on day 0 only, while row 2 is written again on day 6 and so starts its week
  // afresh.
  write(1, [1, 2]);
  days(6);
  write(2, [2, 3]);
  expect(cache.readQuery({ query: reviews })).toEqual({ poolReviewsPaginated: page([1, 2, 3]) });

  // On day 8 only row 1 is over a week old. Its record is emptied but stays in the list, so the
  // whole read fails instead of returning a shorter list.
  days(2);
  expect(cache.readQuery({ query: reviews })).toBeNull();
  // Row 1 is already listed, so this write only refills its record and the order stays 1, 2, 3.
  write(2, [1]);
  expect(cache.readQuery({ query: reviews })).toEqual({ poolReviewsPaginated: page([1, 2, 3]) });
});

// An expected undefined means the record is stored inside its parent. Null prices become empty
// parts of the key, hence the two trailing colons.
test.each([
  [{ __typename: 'PoolImage', id: 1, url: 'a.png' }, 'PoolImage:a.png'],
  [
    { __typename: 'PoolPremiumAmenity', id: 1, price_amount: null, price_type: null },
    'PoolPremiumAmenity:1::',
  ],
  [{ __typename: 'Sections', id: 1 }, undefined],
  [{ __typename: 'AnyTier', id: 1, min_guests: 1 }, undefined],
  [{ __typename: 'AnyTier', id: 1, minGuestCount: 1 }, undefined],
  [
    { __typename: 'ListingMessageTemplate', id: 1, listingId: 5, eventName: 'X' },
    'ListingMessageTemplate:5:X',
  ],
  [{ __typename: 'ListingMessageTemplate', id: 1, listingId: 5 }, 'ListingMessageTemplate:1'],
  [{ __typename: 'ListingMessageTemplate', listingId: 5 }, undefined],
])('%j is the record %s', (record, id) => {
  expect(createCache().identify(record)).toBe(id);
});

test.each(['MyPool', 'PoolPrivate', 'PoolPublic'])(
  'a %s without a kind is of another kind, and one that was never asked for it lacks it',
  (__typename) => {
    const cache = createCache();
    const ask = (fields: string) => gql(`{ listing(id: 1) { id ${fields} } }`);
    const query = ask('kind: listingType { id name }');
    // The kind is never written here, so it is missing, unlike the null below, which is replaced
    // on reading.
    cache.writeQuery({ query: ask('title'), data: { listing: { __typename, id: 1, title: 'Cove' } } });
    expect(cache.readQuery({ query })).toBeNull();

    const data = { listing: { __typename, id: 1, kind: null } };
    cache.writeQuery({ query, data });
    const kind = { __typename: 'ListingTypeRecord', id: '0', name: 'other' };
    const read = { listing: { ...data.listing, kind } };
    expect(cache.readQuery({ query })).toEqual(read);
    // Storing the substituted kind must give the same result, since it is now an ordinary record
    // and no longer null.
    cache.writeQuery({ query, data: read });
    expect(cache.readQuery({ query })).toEqual(read);
  },
);

test('two bookings of one space each keep what was agreed, and a list that asks for less erases nothing', () => {
  const cache = createCache();
  const query = gql`
    query ($id: Int!) {
      reservationDetails(id: $id) {
        id
        poolPrivate { id cancellation_policy { id } }
        current_premium_amenities { id price_amount price_type }
      }
    }
  `;
  const booking = (id: number, policy: number, price: object) => ({
    __typename: 'Booking',
    id,
    poolPrivate: {
      __typename: 'PoolPrivate',
      id: 7,
      cancellation_policy: { __typename: 'CancellationPolicy', id: policy },
    },
    current_premium_amenities: [{ __typename: 'PoolPremiumAmenity', id: 4, ...price }],
  });
  // Neighbours differ in as little as possible: bookings 2 and 3 share policy and amount, so only
  // the price type keeps their amenity records apart.
  const bookings = [
    booking(1, 1, { price_amount: 25, price_type: 'Flat' }),
    booking(2, 2, { price_amount: 99, price_type: 'Flat' }),
    booking(3, 2, { price_amount: 99, price_type: 'PerGuest' }),
  ];
  for (const each of bookings)
    cache.writeQuery({ query, variables: { id: each.id }, data: { reservationDetails: each } });
  // Reaches the same booking records with a title but no policy. The space inside each booking has
  // to be merged, since replacing it would lose the policy and make the reads below null.
  cache.writeQuery({
    query: gql('{ guestBookings { id poolPrivate { id title } } }'),
    data: {
      guestBookings: bookings.map(({ __typename, id }) => ({
        __typename,
        id,
        poolPrivate: { __typename: 'PoolPrivate', id: 7, title: 'Cove' },
      })),
    },
  });
  expect(bookings.map(({ id }) => cache.readQuery({ query, variables: { id } }))).toEqual(
    bookings.map((reservationDetails) => ({ reservationDetails })),
  );
});

test('a friend keeps the address that the owner of one list is told, though another list leaves it out', () => {
  const cache = createCache();
  const query = gql('query ($id: Int!) { favCollection(id: $id) { id collaboratorUsers { id email } } }');
  const list = (id: number, email: string) => ({
    favCollection: {
      __typename: 'FavCollection',
      id,
      collaboratorUsers: [{ __typename: 'FavCollaborator', id: 5, email }],
    },
  });
  const own = list(1, 'ben@lagunex.test');
  const shared = list(2, '');
  // Read before the other list is written, because both lists point to the same collaborator
  // record.
  cache.writeQuery({ query, variables: { id: 2 }, data: shared });
  expect(cache.readQuery({ query, variables: { id: 2 } })).toEqual(shared);
  cache.writeQuery({ query, variables: { id: 1 }, data: own });
  // The empty text arrives last and must not overwrite the address already known.
  cache.writeQuery({ query, variables: { id: 2 }, data: shared });
  expect(cache.readQuery({ query, variables: { id: 1 } })).toEqual(own);
});
