/*
 * Renders ProfileReviews with plain props and checks the heading, a loaded row and the empty
 * message. No query runs here: loading, failure and paging are simulated through props alone.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ProfileReviews } from './ProfileReviews';
import type { UserReview } from './reviewQueries';

/**
 * The markup and the entity in the comment are deliberate input: the row must show them as plain
 * text.
 */
const review = (created_at: string): UserReview => ({
  __typename: 'Review',
  id: '1',
  comment: '<p>Left towels &amp; garden spotless.</p>',
  rating: 4,
  created_at,
  commentedBy: {
    __typename: 'UserPublic',
    id: '2',
    formatted_name: 'Daniel O.',
    img_url: null,
    is_pro_host: false,
  },
});

/**
 * The defaults describe a finished load that found nothing; props are spread last, so a test can
 * override any of them.
 */
const renderReviews = (props: Partial<ComponentProps<typeof ProfileReviews>>) =>
  render(
    <ProfileReviews
      user={null}
      loadingDetails={false}
      reviewsLoading={false}
      reviews={[]}
      hasMoreReviews={false}
      totalReviewCount={0}
      onLoadMoreReviews={jest.fn()}
      {...props}
    />,
  );

// Covers a name ending in s, a missing name, and a count of one, which is not written.
test.each([
  ['Anna', 12, false, "Anna's reviews (12)"],
  ['Anna', 12, true, 'Reviews of this space (12)'],
  ['James', 1, false, "James' reviews"],
  [null, 0, false, 'User reviews'],
])('%s with %d (of a listing: %s) is headed %s', (firstname, totalReviewCount, ofListing, name) => {
  renderReviews({ user: { firstname }, totalReviewCount, ofListing });
  expect(screen.getByRole('heading', { name })).toBeOnTheScreen();
});

// Both ways of writing a timestamp, with a space and with a T, must give the same date.
test.each(['2024-07-04 12:30:00', '2024-07-04T12:30:00'])('a review of %s stays while more load', (date) => {
  renderReviews({ reviews: [review(date)], reviewsLoading: true });
  expect(screen.getByText('July 04, 2024')).toBeOnTheScreen();
  expect(screen.getByText('Left towels & garden spotless.')).toBeOnTheScreen();
  expect(screen.getByRole('img', { name: 'Rated 4 out of 5' }).children).toHaveLength(4);
});

// Only the first two rows are a finished, successful load; while loading or after a failure the
// message would be a false claim.
test.each([
  [{}, ["This user hasn't been reviewed yet."]],
  [{ ofListing: true }, ["This space hasn't been reviewed yet"]],
  [{ reviewsLoading: true }, []],
  [{ loadingDetails: true }, []],
  [{ onRetry: jest.fn() }, []],
])('says that there is no review only when that is known: %j', (props, said) => {
  renderReviews(props);
  expect(screen.queryAllByText(/reviewed yet/).map(({ props: { children } }) => children)).toEqual(said);
});
