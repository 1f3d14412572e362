/*
 * Fills an empty review list with one of three views, picked by two flags from the caller. It does
 * not look at the list itself, so it belongs only where there are no reviews.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DuckNotice, horizontalSpacing, ListNotice } from '@/components';
import { ReviewSkeleton } from '@/domain/reviews/ReviewSkeleton';

type Props = { isLoading: boolean; hasFailed: boolean; onRetry(): void };

/** What stands in the place of reviews: they load, they failed, or there are none. */
export function NoReviews({ isLoading, hasFailed, onRetry }: Props) {
  // Loading wins over failure: with both flags set, the skeletons show and the retry button does
  // not.
  if (isLoading) {
    return (
      <View aria-busy aria-label="Loading reviews" style={styles.skeletons}>
        <ReviewSkeleton />
        <ReviewSkeleton />
        <ReviewSkeleton />
        <ReviewSkeleton />
      </View>
    );
  }
  return (
    <View style={styles.notice}>
      {hasFailed ? (
        <ListNotice
          picture="ErrorNetwork"
          title="We couldn't load the reviews"
          action="Try again"
          onPress={onRetry}
        />
      ) : (
        <DuckNotice title="No reviews yet" message="Guests can leave one after their visit." />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  skeletons: { gap: presets[6], padding: horizontalSpacing.midLarge },
  notice: { paddingVertical: presets[5], paddingHorizontal: horizontalSpacing.midLarge },
});
