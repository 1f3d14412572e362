import { createCache } from './createCache';
import { gql } from './gql';

const page = (ids: number[]) => ({ __typename: 'Page', data: ids.map((id) => ({ __typename: 'Row', id })) });

const transactions = gql`
  query ($data: Range) {
    completedTransactionsV2(data: $data) {
      data {
        id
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

test('transactions are one list per date range, which its first page starts anew', () => {
  const cache = createCache();
  const range = (start_date: string, number = 1) => ({ data: { start_date, end_date: 'end', page: number } });
  const write = (variables: object, ids: number[]) =>
    cache.writeQuery({ query: transactions, variables, data: { completedTransactionsV2: page(ids) } });
  const read = (variables: object) => cache.readQuery({ query: transactions, variables });

  write(range('may'), [1, 2]);
  write(range('may', 2), [3]);
  write(range('june'), [9]);
  expect(read(range('may'))).toEqual({ completedTransactionsV2: page([1, 2, 3]) });

  write(range('may'), [4]);
  expect(read(range('may'))).toEqual({ completedTransactionsV2: page([4]) });
  expect(read(range('june'))).toEqual({ completedTransactionsV2: page([9]) });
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
