import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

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
  const pages = await Promise.all(
    [1, 2, 3].map(async (page) => (await ask<Page>(marketplace, query, { variables: { page } })).data),
  );

  const reviews = pages.flatMap((page) => page?.reviews.data ?? []);
  const dates = reviews.map(({ created_at }) => created_at);
  expect(pages.map((page) => page?.reviews.paginatorInfo.hasMorePages)).toEqual([true, true, false]);
  expect(dates).toEqual(dates.toSorted().reverse());
  expect(pages[0]?.listing).toEqual({
    reviewsCount: new Set(reviews.map(({ id }) => id)).size,
    rating: expect.closeTo(reviews.reduce((sum, { rating }) => sum + rating, 0) / reviews.length, 1),
  });
});
