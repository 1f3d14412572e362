import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { AnyReview } from '@/domain/reviews/reviewQueries';
import { BookingReasonReview } from './BookingReasonReview';

/** The stars that a guest gave, and what they had come for. */
export function ReviewScore({ review: { rating, bookingReasonChoice } }: { review: AnyReview }) {
  const stars = rating?.toPrecision(2);
  if (!stars && !bookingReasonChoice?.id) return null;

  return (
    <View style={styles.row}>
      {stars && (
        <View accessible role="img" aria-label={`Rated ${stars} out of 5`} style={styles.stars}>
          <LagunexSvg icon="Rating" width={16} height={16} color={colors['accent-500']} />
          <Text preset="subheadline" weight="semibold">
            {stars}
          </Text>
        </View>
      )}
      {bookingReasonChoice?.id && <BookingReasonReview reason={bookingReasonChoice} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as a reason's icon, so that cards side by side keep their lines level.
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  stars: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
