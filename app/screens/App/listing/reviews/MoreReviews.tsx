/*
 * Closes a list of reviews that has further pages: a skeleton while the next one is due, or an
 * alert with a retry button once loading it has failed. It keeps no state; the caller passes the
 * flags and the retry.
 */
import { Button, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { ReviewSkeleton } from '@/domain/reviews/ReviewSkeleton';

type Props = { hasMore: boolean; hasFailed: boolean; onRetry(): void };

/** The end of the list, while there is more to come. */
export function MoreReviews({ hasMore, hasFailed, onRetry }: Props) {
  // Wins over `hasFailed`, so an error with no page left shows nothing.
  if (!hasMore) return null;
  return (
    <View style={styles.end}>
      {hasFailed ? (
        <View style={styles.failure}>
          <Text role="alert" color="secondary">
            We couldn't load more reviews.
          </Text>
          <Button variant="outline" buttonStyle="capsule" onPress={onRetry}>
            Try again
          </Button>
        </View>
      ) : (
        <ReviewSkeleton />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[4] },
  failure: { alignItems: 'center', gap: presets[3] },
});
