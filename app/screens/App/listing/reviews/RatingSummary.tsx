/*
 * Draws the head of a review list: the rating beside a star, the number of reviews and the
 * listing's title. Star and number are read out as one phrase, and without a rating the words take
 * the full width.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg } from '@/components';
import type { ReviewedListing } from '@/domain/reviews/reviewQueries';

/**
 * `toPrecision(2)` gives "4.7" for 4.66 and "4.0" for 4, in the label as in the text. `!!rating`
 * turns 0 and null into false, which renders nothing.
 */
export function RatingSummary({ listing: { rating, reviewsCount, title } }: { listing: ReviewedListing }) {
  return (
    <View style={styles.summary}>
      {!!rating && (
        <View accessible aria-label={`Rated ${rating.toPrecision(2)} out of 5`} style={styles.rating}>
          <LagunexSvg icon="Rating" width={28} height={28} color={colors['accent-500']} />
          <Text preset="title-1" weight="extrabold">
            {rating.toPrecision(2)}
          </Text>
        </View>
      )}
      <View style={styles.words}>
        <Text weight="bold">{pluralize('review', reviewsCount, true)}</Text>
        <Text preset="subheadline" color="secondary" numberOfLines={2}>
          {title}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[2],
    paddingBottom: presets[3],
  },
  rating: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  words: { flex: 1 },
});
