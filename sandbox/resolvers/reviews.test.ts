/*
 * Tests reviews from the outside, through GraphQL requests to a fresh marketplace for each case.
 * The first part reads the pages of a listing's reviews, the second writes or skips the review of
 * a stay, and the third answers a review as its host. The helpers openStay and openReview bend a
 * seeded record into the state a test needs before any request is sent. Results are then checked
 * both in the answers and in the world behind them.
 */
import { BookingStatus } from '../data/Booking';
import { demoUser } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { skippedReviewsOf } from './reviews';

interface Page {
  listing: { rating: number; reviewsCount: number };
  reviews: {
    data: { id: string; rating: number; created_at: string }[];
    paginatorInfo: { hasMorePages: boolean };
  };
}

test('the pages of a listing’s reviews, newest first, add up to its count and its rating', async () => {
  const marketplace = createMarketplace();
  const query = `query ($page: Int) {
    listing: poolPublic(id: 1) { rating reviewsCount }
    reviews: poolReviewsPaginated(pool_id: 1, first: 10, page: $page) {
      data { id rating created_at } paginatorInfo { hasMorePages } } }`;
  // The pages are asked for side by side, which works because reading changes nothing. Each answer
  // brings the listing along, though just the first one's is compared.
  const pages = await Promise.all(
    [1, 2, 3].map(async (page) => (await ask<Page>(marketplace, query, { variables: { page } })).data),
  );

  const reviews = pages.flatMap((page) => page?.reviews.data ?? []);
  const dates = reviews.map(({ created_at }) => created_at);
  // Two full pages of ten and a last one mean that the seed must hold 21 to 30 reviews for this
  // listing.
  expect(pages.map((page) => page?.reviews.paginatorInfo.hasMorePages)).toEqual([true, true, false]);
  // The times are texts that sort in the order of time. toSorted makes a copy, so that reversing
  // it leaves the received order as it was.
  expect(dates).toEqual(dates.toSorted().reverse());
  // Counting distinct ids catches a review that comes on two pages, as the set would then be
  // smaller than the count. The rating may differ from the exact mean by less than 0.05, which
  // leaves room for rounding.
  expect(pages[0]?.listing).toEqual({
    reviewsCount: new Set(reviews.map(({ id }) => id)).size,
    rating: expect.closeTo(reviews.reduce((sum, { rating }) => sum + rating, 0) / reviews.length, 1),
  });
});

describe('a guest’s review of a stay', () => {
  const reviewPool = 'mutation ($data: ReviewInput!) { reviewPool(data: $data) { status message } }';

  // Picks a completed stay of the demo guest that nobody has reviewed yet and moves its end
  // relative to the marketplace's clock. The offset is in milliseconds, so a negative one lies in
  // the past.
  function openStay({ endedAt = -2 * DAY }: { endedAt?: number } = {}) {
    const marketplace = createMarketplace();
    const { world } = marketplace;
    const stay = world.bookings.find(
      ({ id, guestId, status }) =>
        guestId === demoUser(world, 'guest').id &&
        status === BookingStatus.Completed &&
        !world.reviews.some(({ bookingId }) => bookingId === id),
    );
    if (!stay) throw new Error('The demo guest has no stay left to review.');
    stay.end = shifted(marketplace.now(), endedAt);
    return { marketplace, world, stay };
  }
  // The spaces around the words are there on purpose: the stored comment is expected without them.
  const words = { rating: 2, comment: ' Cold water ' };

  test('shows on the listing’s page and in its rating', async () => {
    const { marketplace, stay } = openStay();
    const { listingId } = stay;
    const look = () =>
      ask<{ poolPublic: { rating: number; reviewsCount: number }; page: { data: object[] } }>(
        marketplace,
        `{ poolPublic(id: ${listingId}) { rating reviewsCount }
          page: poolReviewsPaginated(pool_id: ${listingId}, first: 1) { data { rating comment commenter { id } } } }`,
      );
    const before = (await look()).data;
    const data = { ...words, booking_id: stay.id };
    await ask(marketplace, reviewPool, { token: marketplace.signIn('guest'), variables: { data } });

    const after = (await look()).data;
    // One more review must count, and its two stars must pull the mean down, which takes a listing
    // that was rated above 2 before.
    expect(after?.poolPublic.reviewsCount).toBe((before?.poolPublic.reviewsCount ?? 0) + 1);
    expect(after?.poolPublic.rating).toBeLessThan(before?.poolPublic.rating ?? 0);
    // A page of one shows the newest review, so the one just written must be it.
    expect(after?.page.data).toEqual([{ rating: 2, comment: 'Cold water', commenter: { id: '1' } }]);
  });

  test.each([
    ['after the stay', 'guest', -1, {}, 'REVIEW_SUCCESSFUL'],
    ['before its end', 'guest', 1000, {}, 'REVIEW_FAILED'],
    ['as the host', 'host', -1, {}, 'REVIEW_FAILED'],
    ['without a star', 'guest', -1, { rating: 0 }, 'REVIEW_FAILED'],
    ['with six stars', 'guest', -1, { rating: 6 }, 'REVIEW_FAILED'],
    ['without a word', 'guest', -1, { comment: ' \n' }, 'REVIEW_FAILED'],
    ['with a whole book', 'guest', -1, { comment: 'Splash! '.repeat(1000) }, 'REVIEW_FAILED'],
  ] as const)(
    'is taken once, and only with stars and words: %s',
    async (_case, role, endedAt, change, status) => {
      // -1 ends the stay a millisecond ago and 1000 a second from now. The change is spread over
      // good words, so that each refused row has a single thing wrong with it.
      const { marketplace, world, stay } = openStay({ endedAt });
      const count = world.reviews.length;
      const review = async () => {
        const data = { ...words, ...change, booking_id: stay.id };
        const token = marketplace.signIn(role);
        return (await ask(marketplace, reviewPool, { token, variables: { data } })).data?.reviewPool;
      };
      expect(await review()).toMatchObject({ status, message: expect.any(String) });
      // A second try fails in each row: after a success because the stay is reviewed by then,
      // otherwise because the same fault is still there. The count below shows that no refusal
      // left anything behind.
      expect(await review()).toMatchObject({ status: 'REVIEW_FAILED' });
      expect(world.reviews).toHaveLength(count + (status === 'REVIEW_SUCCESSFUL' ? 1 : 0));
    },
  );

  test('can be skipped, which is remembered once', async () => {
    const { marketplace, world, stay } = openStay();
    const query = `mutation { skipBookingReview(data: { booking_id: ${stay.id} }) { status } }`;
    // Pressed twice, as after a lost answer. The list must still hold a single entry.
    for (let press = 0; press < 2; press++)
      await ask(marketplace, query, { token: marketplace.signIn('guest') });
    expect(skippedReviewsOf(world)).toEqual([{ bookingId: stay.id, userId: 1 }]);
  });
});

describe('the answer to a review', () => {
  const answer = `mutation ($id: Int!, $message: String!) {
    sent: respondToListingReview(data: { listing_review_id: $id, message: $message }) { succeeded message } }`;
  const remove = `mutation ($id: Int!) {
    sent: removeListingReviewHostResponse(data: { listing_review_id: $id }) { succeeded message } }`;

  // Takes an unanswered review of a listing and moves it to listing 1, which belongs to the demo
  // host, so that signing in as 'host' gives the right to answer.
  function openReview() {
    const marketplace = createMarketplace();
    const review = marketplace.world.reviews.find(({ about, response }) => about === 'listing' && !response);
    if (!review) throw new Error('Every review is answered.');
    review.listingId = 1;
    // Both mutations are aliased as sent, so one helper can read either answer. Removing needs no
    // message, which then stays undefined.
    const send = async (query: string, as: DemoRole, message?: string) => {
      const request = { token: marketplace.signIn(as), variables: { id: review.id, message } };
      return (await ask<{ sent: { succeeded: boolean } }>(marketplace, query, request)).data?.sent.succeeded;
    };
    return { review, send };
  }

  test('is one, which its host can take back and write anew', async () => {
    const { review, send } = openReview();
    expect(await send(answer, 'host', 'Come again!')).toBe(true);
    // Other words are refused while an answer stands. The very same words would succeed, as a
    // repeated request.
    expect(await send(answer, 'host', 'And bring friends.')).toBe(false);
    expect(review.response?.text).toBe('Come again!');
    expect(await send(remove, 'host')).toBe(true);
    expect(await send(answer, 'host', 'And bring friends.')).toBe(true);
    expect(review.response?.text).toBe('And bring friends.');
  });

  test('is the host’s alone', async () => {
    const { review, send } = openReview();
    expect(await send(answer, 'guest', 'I agree with myself.')).toBe(false);
    await send(answer, 'host', 'Thank you!');
    // The host's answer is written first, so that there is something the guest could have removed.
    expect(await send(remove, 'guest')).toBe(false);
    expect(review.response?.text).toBe('Thank you!');
  });
});
