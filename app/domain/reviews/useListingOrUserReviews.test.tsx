import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { useListingOrUserReviews } from './useListingOrUserReviews';

type Options = Parameters<typeof useListingOrUserReviews>[0];

const onDraw = jest.fn<void, [ReturnType<typeof useListingOrUserReviews>]>();
const latest = () => onDraw.mock.lastCall?.[0];
const holds = (count: number) =>
  waitFor(() => expect([latest()?.reviews.length, latest()?.reviewsLoading]).toEqual([count, false]));
const askForMore = () => act(async () => latest()?.handleFetchMoreReviews());

function Reader(options: Options) {
  onDraw(useListingOrUserReviews(options));
  return null;
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

describe.each([{ listingId: '1', userId: '1' }, { userId: '2' }])('the reviews of %j', (ids) => {
  test('come a page at a time, however often more is asked for', async () => {
    const { marketplace } = await renderWithApp(<Reader {...ids} />);
    await holds(10);
    const total = latest()?.totalReviewCount ?? 0;

    for (let held = 10; held < total; held += 10) {
      await act(async () => {
        latest()?.handleFetchMoreReviews();
        latest()?.handleFetchMoreReviews();
      });
      await holds(Math.min(held + 10, total));
    }
    await askForMore();

    expect(total).toBeGreaterThan(20);
    expect(latest()?.hasMoreReviews).toBe(false);
    expect(marketplace.requests).toHaveLength(Math.ceil(total / 10));
  });

  test('outlast a page that fails, which can be asked for again', async () => {
    const { marketplace } = await renderWithApp(<Reader {...ids} />);
    await holds(10);

    marketplace.faults.fail({ times: 1, message: 'Reviews are resting.' });
    await askForMore();
    await waitFor(() => expect(latest()?.reviewsError).toBeDefined());
    await holds(10);

    await askForMore();
    await holds(20);
    expect(latest()?.reviewsError).toBeUndefined();
  });
});

test.each([{ listingId: 1, skip: true }, { userId: 2, skip: true }, {}])(
  '%j asks for nothing',
  async (options) => {
    await renderWithApp(<Reader {...options} />);
    expect(latest()).toMatchObject({
      reviews: [],
      reviewsLoading: false,
      hasMoreReviews: false,
      totalReviewCount: 0,
    });
  },
);
