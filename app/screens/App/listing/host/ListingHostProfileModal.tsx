/*
 * Shows the host of a listing in a modal panel, with the reviews of that listing below. The
 * listing comes from the surrounding context and the reviews from a paginated query by
 * `listingId`, so both have to mean the same listing. The two load separately: a loader replaces
 * the whole content until the listing is there, while the review section shows the loading,
 * failure and paging of its own query. Whether the panel is open is up to the parent, which
 * `onClose` asks to change `visible`.
 */
import { colors, IconButton, presets, radius, shadows } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DotsLoader, ModalView } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { useListingOrUserReviews } from '@/domain/reviews/useListingOrUserReviews';
import { ListingHostInfoContent } from './ListingHostInfoContent';
import { ListingHostProfileReviews } from './ListingHostProfileReviews';

type Props = { visible: boolean; onClose(): void; listingId: string };

/** Holds the profile's reviews, so that they are there at once when it opens again. */
export function ListingHostProfileModal({ visible, onClose, listingId }: Props) {
  // This `loading` is the listing's alone; a slow or failed review query leaves the host's
  // introduction in place.
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  // Called whatever `visible` says, so the query belongs to this component and not to the open
  // panel. Unmounting the component on close would give that up.
  const { reviews, reviewsLoading, reviewsError, hasMoreReviews, handleFetchMoreReviews, retry } =
    useListingOrUserReviews({ listingId, applyOrdering: true });

  return (
    <ModalView
      isVisible={visible}
      accessibilityLabel="Host profile"
      backdropColor={colors['blackAlpha-45']}
      backdropLabel="Close host profile"
      onBackdropPress={onClose}
    >
      <View style={styles.panel}>
        <IconButton
          icon="x"
          variant="tertiary"
          shadow
          accessibilityLabel="Close"
          onPress={onClose}
          style={styles.close}
        />
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {loading ? (
            <DotsLoader />
          ) : (
            <>
              <ListingHostInfoContent variant="modal" />
              <ListingHostProfileReviews
                reviewCount={listing?.id ? listing.reviewsCount : 0}
                reviews={reviews}
                reviewsLoading={reviewsLoading}
                reviewsError={reviewsError}
                hasMoreReviews={hasMoreReviews}
                onLoadMoreReviews={handleFetchMoreReviews}
                onRetry={retry}
              />
            </>
          )}
        </ScrollView>
      </View>
    </ModalView>
  );
}

/**
 * The panel is as tall as its content up to 85% of the space, and scrolls beyond that. Clipping
 * keeps scrolled content inside the rounded corners, and the larger top padding starts the content
 * lower, below the close button's corner.
 */
const styles = StyleSheet.create({
  panel: {
    width: '90%',
    maxHeight: '85%',
    borderRadius: radius.xl,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  // The content slides under it.
  close: { position: 'absolute', zIndex: 1, top: presets[3], right: presets[3] },
  content: { paddingHorizontal: presets[4], paddingTop: presets[7], paddingBottom: presets[4] },
});
