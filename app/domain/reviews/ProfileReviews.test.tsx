import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ProfileReviews } from './ProfileReviews';
import type { UserReview } from './reviewQueries';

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

test.each([
  ['Anna', 12, "Anna's reviews (12)"],
  ['James', 1, "James' reviews"],
  [null, 0, 'User reviews'],
])('%s with %d is headed %s', (firstname, totalReviewCount, name) => {
  renderReviews({ user: { firstname }, totalReviewCount });
  expect(screen.getByRole('heading', { name })).toBeOnTheScreen();
});

test.each(['2024-07-04 12:30:00', '2024-07-04T12:30:00'])('a review of %s stays while more load', (date) => {
  renderReviews({ reviews: [review(date)], reviewsLoading: true });
  expect(screen.getByText('July 04, 2024')).toBeOnTheScreen();
  expect(screen.getByText('Left towels & garden spotless.')).toBeOnTheScreen();
  expect(screen.getByRole('img', { name: 'Rated 4 out of 5' }).children).toHaveLength(4);
});

test.each([
  [{}, 1],
  [{ reviewsLoading: true }, 0],
  [{ loadingDetails: true }, 0],
  [{ onRetry: jest.fn() }, 0],
])('says that there is no review only when that is known: %j', (props, count) => {
  renderReviews(props);
  expect(screen.queryAllByText("This user hasn't been reviewed yet.")).toHaveLength(count);
});
