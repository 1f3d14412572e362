/*
 * Shows a listing's rating and an "Instant book" mark on one line, each only where it applies,
 * with a dot between them when both do. Everything comes from the listing record, so the mark
 * reflects the listing's default and not a particular visit. Pressing the rating reports it and
 * opens the reviews.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { Dot } from './Dot';

type Props = { listing: ListingRecord; minReviewsToShow?: number };

/** The rating, which leads to the reviews, and whether the listing books at once. */
export function RatingLine({ listing, minReviewsToShow = 1 }: Props) {
  const navigation = useAppNavigation();
  const { searchId } = useSearchAnalytics();
  const { id: listingId, rating, reviewsCount = 0, default_instant_booking: isInstant } = listing;
  // A missing count is 0 and the default minimum 1, so a listing without reviews shows no rating.
  const showsRating = reviewsCount >= minReviewsToShow;
  // Leaves no empty line with its margin behind when there is neither fact to show.
  if (!showsRating && !isInstant) return null;

  function openReviews() {
    // Sends the rating as it is on the record, not rounded as on screen, where 4.96 reads "5.0".
    SegmentService.client?.userPressedViewReviews({
      displayedRating: rating,
      listingId,
      numReviews: reviewsCount,
      searchId: searchId.current,
    });
    navigation.navigate('ListingReviews', { listingId, enteredFrom: 'pdp' });
  }

  return (
    <View style={styles.line}>
      {showsRating && (
        <Touchable drawnHeight={22} onPress={openReviews} style={styles.fact}>
          <FactIcon icon="Rating" />
          <Text preset="subheadline" style={styles.underlined}>
            {(rating ?? 0).toPrecision(2)} ({pluralize('review', reviewsCount, true)})
          </Text>
        </Touchable>
      )}
      {showsRating && isInstant && <Dot />}
      {isInstant && (
        <View style={styles.fact}>
          <FactIcon icon="ClockOutlined" />
          <Text preset="subheadline">Instant book</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Gives both facts the same icon size and color.
 */
const FactIcon = ({ icon }: { icon: IconName }) => (
  <LagunexSvg icon={icon} width={15} height={15} color={colors['accent-500']} />
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: presets[2],
    marginTop: presets[2],
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  underlined: { textDecorationLine: 'underline' },
});
