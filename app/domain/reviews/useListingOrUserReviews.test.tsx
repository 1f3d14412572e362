/*
 * Runs the hook inside a small component against a simulated marketplace and looks at what it
 * returned last. `Reader` can mount the list anew within the same app, which shows how the hook
 * starts with reviews already cached. The tests cover paging, failing pages, reopening, a change
 * of order and options that ask for nothing.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { reviewsOfListing, reviewsOfUser } from '../../../sandbox/data/ratings';
import { useListingOrUserReviews } from './useListingOrUserReviews';

type Options = Parameters<typeof useListingOrUserReviews>[0];

/**
 * Gets the hook's result at each render, so `latest()` is the state now on screen, with its
 * current functions.
 */
const onDraw = jest.fn<void, [ReturnType<typeof useListingOrUserReviews>]>();
const latest = () => onDraw.mock.lastCall?.[0];
/**
 * Waits for the count and the end of loading together, as the rows alone may be there while a
 * request still runs.
 */
const holds = (count: number) =>
  waitFor(() => expect([latest()?.reviews.length, latest()?.reviewsLoading]).toEqual([count, false]));
const askForMore = () => act(async () => latest()?.handleFetchMoreReviews());

const idsShown = () => latest()?.reviews.map(({ id }) => Number(id));

let openAgain: (options: Options) => void;

/**
 * A new key with each opening unmounts the old list, so the hook's own state and refs start afresh
 * while the app around it stays.
 */
function Reader(options: Options) {
  const [opened, setOpened] = useState({ options, times: 1 });
  openAgain = (next) => setOpened(({ times }) => ({ options: next, times: times + 1 }));
  return <List key={opened.times} {...opened.options} />;
}

function List(options: Options) {
  onDraw(useListingOrUserReviews(options));
  return null;
}

// Microtasks and `nextTick` stay real, so that promises can still settle while the timers are
// faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

// The first case has both ids and reads the listing's reviews, since a listing goes before a user.
// The second has only a user.
describe.each([{ listingId: '1', userId: '1' }, { userId: '2' }])('the reviews of %j', (ids) => {
  test('come a page at a time, however often more is asked for', async () => {
    const { marketplace } = await renderWithApp(<Reader {...ids} />);
    await holds(10);
    const total = latest()?.totalReviewCount ?? 0;

    // Asks twice in one go, before a render can report loading; the second call must be ignored.
    // With 23 reviews the list would go from 10 to 20 to 23, in 3 requests.
    for (let held = 10; held < total; held += 10) {
      await act(async () => {
        latest()?.handleFetchMoreReviews();
        latest()?.handleFetchMoreReviews();
      });
      await holds(Math.min(held + 10, total));
    }
    // At the end of the list one more call must send nothing, which the count of requests below
    // confirms.
    await askForMore();

    expect(total).toBeGreaterThan(20);
    expect(latest()?.hasMoreReviews).toBe(false);
    expect(marketplace.requests).toHaveLength(Math.ceil(total / 10));
  });

  test('outlast a page that fails, which can be asked for again', async () => {
    const { marketplace } = await renderWithApp(<Reader {...ids} />);
    await holds(10);

    // Only the next request fails. The ten rows stay, the error shows, and asking again fetches
    // the same page and clears it.
    marketplace.faults.fail({ times: 1, message: 'Reviews are resting.' });
    await askForMore();
    await waitFor(() => expect(latest()?.reviewsError).toBeDefined());
    await holds(10);

    await askForMore();
    await holds(20);
    expect(latest()?.reviewsError).toBeUndefined();
  });

  test('show their first page when opened again, and then the latest', async () => {
    const { marketplace } = await renderWithApp(<Reader {...ids} />);
    const { world } = marketplace;
    await holds(10);
    const before = idsShown();
    await askForMore();
    await holds(20);

    const [review] = ids.listingId ? reviewsOfListing(world, 1) : reviewsOfUser(world, 2);
    if (!review) throw new Error('There are no reviews.');
    // A copy dated now is the newest review, so it should lead the list once the first page is
    // renewed.
    world.reviews.push({ ...review, id: 999, createdAt: marketplace.now() });
    marketplace.faults.fail({ times: 1, message: 'Reviews are resting.' });
    act(() => openAgain(ids));
    expect(idsShown()).toEqual(before);
    await waitFor(() => expect(latest()?.reviewsError).toBeDefined());
    expect(idsShown()).toEqual(before);
    // Twenty rows are cached and ten are shown, so there is more to see even though the renewal
    // failed.
    expect(latest()?.hasMoreReviews).toBe(true);

    // The end is reached before the answer has come.
    act(() => {
      latest()?.retry();
      latest()?.handleFetchMoreReviews();
    });
    await holds(20);
    // The wish for more was kept until the first page was renewed, and the second page then
    // followed by itself. The new review pushes the old ten down by one, across both pages.
    expect(idsShown()?.slice(0, 11)).toEqual([999, ...(before ?? [])]);
  });
});

test('a host finds the newest reviews first, and all of them, after a look at the best', async () => {
  const { marketplace } = await renderWithApp(<Reader listingId="1" applyOrdering />);
  await holds(10);
  await askForMore();
  await holds(20);

  // Now without `applyOrdering`. Rows cached in the other order must not mix with these.
  act(() => openAgain({ listingId: '1' }));
  await holds(10);
  await askForMore();
  await holds(20);
  // The third page has to be the last, so this listing needs 21 to 30 reviews in the sandbox.
  await askForMore();
  const newest = reviewsOfListing(marketplace.world, 1).sort((a, b) => +b.createdAt - +a.createdAt);
  await holds(newest.length);
  expect(idsShown()).toEqual(newest.map(({ id }) => id));
});

// Skipping wins over a given id, and having no id at all counts as skipping. The list is then
// empty and not loading.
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
