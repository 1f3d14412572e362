import { createCache } from './createCache';
import { gql } from './gql';

const page = (ids: number[]) => ({ __typename: 'Page', data: ids.map((id) => ({ __typename: 'Row', id })) });

const transactions = gql`
  query ($data: Range, $page: Int) {
    completedTransactionsV2(data: $data, page: $page) {
      data {
        id
      }
      paginatorInfo {
        currentPage
      }
    }
  }
`;

const reviews = gql`
  query ($page: Int) {
    poolReviewsPaginated(pool_id: 7, page: $page) {
      data {
        id
      }
    }
  }
`;

afterEach(() => jest.useRealTimers());

test('transactions are one list per date range, which its first page starts anew and only the next one adds to', () => {
  const cache = createCache();
  const range = (start_date: string) => ({ data: { start_date, end_date: 'end' } });
  const list = (currentPage: number, ids: number[]) => ({
    completedTransactionsV2: { ...page(ids), paginatorInfo: { __typename: 'Pages', currentPage } },
  });
  const write = (month: string, number: number, ids: number[]) =>
    cache.writeQuery({
      query: transactions,
      variables: { ...range(month), page: number },
      data: list(number, ids),
    });
  const read = (month: string) => cache.readQuery({ query: transactions, variables: range(month) });

  write('may', 1, [1, 2]);
  write('may', 2, [2, 3]);
  write('june', 1, [9]);
  write('may', 2, [2, 3]);
  expect(read('may')).toEqual(list(2, [1, 2, 3]));

  write('may', 1, [4]);
  write('may', 3, [5]);
  expect(read('may')).toEqual(list(1, [4]));
  expect(read('june')).toEqual(list(1, [9]));
});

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

  write(1, [1, 2]);
  days(6);
  write(2, [2, 3]);
  expect(cache.readQuery({ query: reviews })).toEqual({ poolReviewsPaginated: page([1, 2, 3]) });

  days(2);
  expect(cache.readQuery({ query: reviews })).toBeNull();
  write(1, [1]);
  expect(cache.readQuery({ query: reviews })).toEqual({ poolReviewsPaginated: page([1, 2, 3]) });
});

test.each([
  [{ __typename: 'PoolImage', id: 1, url: 'a.png' }, 'PoolImage:a.png'],
  [{ __typename: 'Sections', id: 1 }, undefined],
  [
    { __typename: 'ListingMessageTemplate', id: 1, listingId: 5, eventName: 'X' },
    'ListingMessageTemplate:5:X',
  ],
  [{ __typename: 'ListingMessageTemplate', id: 1, listingId: 5 }, 'ListingMessageTemplate:1'],
  [{ __typename: 'ListingMessageTemplate', listingId: 5 }, undefined],
])('%j is the record %s', (record, id) => {
  expect(createCache().identify(record)).toBe(id);
});
