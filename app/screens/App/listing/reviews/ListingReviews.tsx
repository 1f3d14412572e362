/*
 * Shows the reviews section of a listing page, or nothing when there is nothing to show. The
 * listing comes from the detail context. The section and its header each read it there, because
 * the header is handed to the list as a component and gets no props from here.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingReviewsList } from '@/domain/reviews/ListingReviewsList';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';

export function ListingReviews({ listingId }: { listingId: string }) {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  // Only a count of exactly 0 hides the section; a listing whose count is missing still goes on to
  // the list.
  if (loading || !listing?.id || listing.reviewsCount === 0) return null;

  return (
    <ListingReviewsList
      listingId={listingId}
      mode="pdp"
      listingHost={listing.user}
      HeaderComponent={ReviewsHeader}
    />
  );
}

function ReviewsHeader() {
  const { listing } = ListingDetailContext.useListingDetailContext();
  if (!listing?.id) return null;
  // A rating of 4.8 with 12 reviews reads "4.8 • 12 Reviews", and a single review without a rating
  // reads "1 Review". The `!!` keeps a rating of 0 from being rendered as a bare number outside a
  // `Text`, which React Native does not accept.
  const { rating, reviewsCount } = listing;

  return (
    <View style={styles.header}>
      <ListingSectionDivider />
      <View style={styles.title}>
        {!!rating && (
          <LagunexSvg
            icon="Rating"
            width={18}
            height={18}
            color={colors['text-primary']}
            style={styles.star}
          />
        )}
        <View style={styles.words}>
          <ListingSectionTitle>
            {!!rating && `${rating} • `}
            {reviewsCount} {reviewsCount === 1 ? 'Review' : 'Reviews'}
          </ListingSectionTitle>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: horizontalSpacing.midLarge },
  title: { flexDirection: 'row', gap: presets[1] },
  // On the middle of the title's first line.
  star: { marginTop: 7 },
  words: { flex: 1 },
});
