/*
 * Lists the reviews of a space under a heading with their total, and shows one of several states
 * around them. With no reviews yet, it is a skeleton while they load or a sentence once it is
 * certain that there are none. A failure adds a message and a retry button below whatever has
 * loaded already. The retry button and the one for more reviews exclude each other, as the latter
 * needs `reviewsError` to be empty.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ListingOutlineButton } from '@/domain/listings/ListingOutlineButton';
import { ReviewCard } from '@/domain/reviews/card/ReviewCard';
import type { AnyReview } from '@/domain/reviews/reviewQueries';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';
import { ListingHostProfileReviewsSkeleton } from './ListingHostProfileReviewsSkeleton';

type Props = {
  /**
   * The listing's own total, which may be larger than the number of `reviews` loaded so far: 10
   * cards can stand under a heading that says 24.
   */
  reviewCount: number;
  reviews: readonly AnyReview[];
  reviewsLoading: boolean;
  reviewsError?: unknown;
  hasMoreReviews: boolean;
  /**
   * Can be called while a page is loading, because the button then changes its title but keeps its
   * handler.
   */
  onLoadMoreReviews(): void;
  /** Asks again for what has failed. */
  onRetry(): void;
};

export function ListingHostProfileReviews({
  reviewCount,
  reviews,
  reviewsLoading,
  reviewsError,
  hasMoreReviews,
  onLoadMoreReviews,
  onRetry,
}: Props) {
  // Tells the first load from later ones: with cards on show, loading changes only the button's
  // title, and the skeleton stays away. The sentence about no reviews also asks for a
  // `reviewCount` of 0, so that it can't contradict the heading.
  const isEmpty = reviews.length === 0;

  return (
    <View>
      <ListingSectionDivider />
      <ListingSectionTitle>Reviews of this space ({reviewCount})</ListingSectionTitle>
      <View style={styles.body}>
        {isEmpty && reviewsLoading && <ListingHostProfileReviewsSkeleton />}
        {isEmpty && !reviewsLoading && !reviewsError && reviewCount === 0 && (
          <Text color="secondary">This space hasn't been reviewed yet</Text>
        )}
        {reviews.map((review) => (
          <View key={review.id} style={styles.card}>
            <ReviewCard review={review} />
          </View>
        ))}
        {!!reviewsError && (
          <>
            <Text role="alert" color="secondary">
              Something went wrong, please try again
            </Text>
            <ListingOutlineButton title="Try again" onPress={onRetry} />
          </>
        )}
        {!reviewsError && hasMoreReviews && (
          <ListingOutlineButton
            title={reviewsLoading ? 'Loading...' : 'Load more reviews'}
            onPress={onLoadMoreReviews}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3] },
  card: { padding: presets[3], borderRadius: radius.lg, backgroundColor: colors['background-secondary'] },
});
