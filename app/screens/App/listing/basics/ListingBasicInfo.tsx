import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';
import { Dot } from './Dot';
import { HostLine } from './HostLine';
import { ListingBadgeRow } from './ListingBadgeRow';
import { ListingSummerBanner } from './ListingSummerBanner';
import { LoadingState } from './LoadingState';
import { RatingLine } from './RatingLine';

type Props = {
  /** In miles. */
  distance?: number;
  onOpenHostProfile(): void;
  bookingConfig: BookingConfig;
  hostVerificationsLayout?: 'stacked' | 'inline';
  minReviewsToShow?: number;
};

/** The first words under the pictures. */
export function ListingBasicInfo(props: Props) {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  if (!loading && !listing?.id) return null;
  return (
    <View style={styles.section}>
      {loading || !listing?.id ? <LoadingState /> : <Basics {...props} listing={listing} />}
    </View>
  );
}

function Basics({
  listing,
  distance = 0,
  onOpenHostProfile,
  bookingConfig,
  hostVerificationsLayout,
  minReviewsToShow,
}: Props & { listing: ListingRecord }) {
  const { additionalDetails } = ListingDetailContext.useListingDetailContext();

  return (
    <>
      <View style={styles.place}>
        <Text preset="subheadline" color="secondary">
          {listing.city}
        </Text>
        {distance > 0 && (
          <>
            <Dot />
            <Text preset="subheadline" color="secondary">
              {Localization(listing.country_code).formatDistance(distance)} away
            </Text>
          </>
        )}
      </View>
      <Text role="heading" preset="title-2" weight="bold">
        {listing.title || 'Untitled Listing'}
      </Text>
      <RatingLine listing={listing} minReviewsToShow={minReviewsToShow} />
      <ListingBadgeRow
        showQualityBadge={additionalDetails?.isTopListing}
        showFanFavoriteBadge={additionalDetails?.isFanFavorite}
        hostName={listing.user?.firstname}
        listingId={listing.id}
        listingType={mapListingTypeToTrackingProperty(listing.listingType?.name)}
      />
      <ListingSummerBanner listing={listing} bookingConfig={bookingConfig} />
      <HostLine
        listing={listing}
        onOpenHostProfile={onOpenHostProfile}
        layout={hostVerificationsLayout}
        minReviewsToShow={minReviewsToShow}
      />
    </>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: verticalSpacing.large },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
});
