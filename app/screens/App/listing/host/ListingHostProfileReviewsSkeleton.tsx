/*
 * Holds the place of the first reviews with two placeholder cards, which assistive technology
 * meets as one busy, labelled group.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ReviewSkeleton } from '@/domain/reviews/card/ReviewSkeleton';

export function ListingHostProfileReviewsSkeleton() {
  return (
    <View aria-busy aria-label="Loading reviews" style={styles.cards}>
      <ReviewSkeleton />
      <ReviewSkeleton />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: presets[5] },
});
