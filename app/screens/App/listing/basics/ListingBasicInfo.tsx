import { presets, Text } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';
import { Dot } from './Dot';
import { FadeInTurn } from './FadeInTurn';
import { HostLine } from './HostLine';
import { ListingBadgeRow } from './ListingBadgeRow';
import { ListingSummerBanner } from './ListingSummerBanner';
import { LoadingState } from './LoadingState';
import { RatingLine } from './RatingLine';

const ENTRANCE_MS = 1100;
const RISE_MS = 500;
const RISE = 30;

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
  const clock = useSharedValue(0);
  useEffect(() => {
    clock.set(withTiming(ENTRANCE_MS, { duration: ENTRANCE_MS, easing: Easing.linear }));
  }, [clock]);
  const rise = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(clock.get(), [0, RISE_MS], [RISE, 0], 'clamp') }],
  }));

  return (
    <Animated.View style={rise}>
      <FadeInTurn clock={clock} from={0} to={400}>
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
      </FadeInTurn>
      <FadeInTurn clock={clock} from={400} to={800}>
        <RatingLine listing={listing} minReviewsToShow={minReviewsToShow} />
      </FadeInTurn>
      <ListingBadgeRow
        showQualityBadge={additionalDetails?.isTopListing}
        showFanFavoriteBadge={additionalDetails?.isFanFavorite}
        hostName={listing.user?.firstname}
        listingId={listing.id}
        listingType={mapListingTypeToTrackingProperty(listing.listingType?.name)}
      />
      <ListingSummerBanner listing={listing} bookingConfig={bookingConfig} />
      <FadeInTurn clock={clock} from={800} to={ENTRANCE_MS}>
        <HostLine
          listing={listing}
          onOpenHostProfile={onOpenHostProfile}
          layout={hostVerificationsLayout}
          minReviewsToShow={minReviewsToShow}
        />
      </FadeInTurn>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: verticalSpacing.large },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
});
