import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LongList, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsMe } from '@/domain/account/useIsMe';
import { replyToReview } from '@/domain/reviews/replyToReview';
import type { ReviewsMode } from '@/domain/reviews/reviewQueries';
import { useListingOrUserReviews } from '@/domain/reviews/useListingOrUserReviews';
import { MoreReviews } from './MoreReviews';
import { NoReviews } from './NoReviews';
import { RatingSummary } from './RatingSummary';
import { ReviewRow } from './ReviewRow';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingReviews: { listingId: string; enteredFrom?: ReviewsMode };
  }
}

/** All reviews of a listing. Its host may answer them. */
export function ListingReviewsScreen({ route }: ScreenProps<'ListingReviews'>) {
  const { listingId, enteredFrom = 'pdp' } = route.params;
  const { reviews, reviewsLoading, reviewsError, hasMoreReviews, listing, retry, handleFetchMoreReviews } =
    useListingOrUserReviews({ listingId, applyOrdering: enteredFrom === 'pdp' });
  const isHost = useIsMe(listing?.user?.id);
  const failure = { hasFailed: !!reviewsError, onRetry: retry };

  return (
    <ScreenLayout preset="fixed" title="Reviews">
      <LongList
        data={reviews}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ReviewRow
            review={item}
            host={listing?.user}
            showsInvited={enteredFrom === 'host-analytics'}
            onReply={
              isHost && listing && 'booking_id' in item
                ? () => replyToReview(item, listing, enteredFrom)
                : undefined
            }
          />
        )}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={listing && reviews.length > 0 ? <RatingSummary listing={listing} /> : null}
        ListEmptyComponent={<NoReviews isLoading={reviewsLoading} {...failure} />}
        ListFooterComponent={
          reviews.length > 0 ? <MoreReviews hasMore={hasMoreReviews} {...failure} /> : null
        }
        onEndReached={() => {
          // What has failed waits for a press.
          if (!reviewsError) handleFetchMoreReviews();
        }}
        onEndReachedThreshold={1}
      />
    </ScreenLayout>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    height: 1,
    marginHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors['border-secondary'],
  },
});
