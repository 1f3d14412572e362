/*
 * Puts together the first section of a listing's page: place and distance, title, rating, badges,
 * seasonal banner and host. The outer component takes the listing from context and chooses between
 * nothing, a skeleton and the content, so the parts below can count on a listing with an id. The
 * planned visit is passed down to two of them: the rating line uses it to decide whether booking
 * is instant, and the banner to prefill a message to the host. The minimum number of reviews goes
 * to both the rating and the host line, which keeps them in agreement.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import {
  Bullet,
  horizontalSpacing,
  type IconName,
  LagunexSvg,
  UserAvatar,
  verticalSpacing,
} from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { usePreBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import { BookingService } from '@/domain/bookings/BookingService';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { ListingHostVerifications } from '@/screens/App/listing/host/ListingHostVerifications';
import { reportHostView } from '@/screens/App/listing/host/reportHostView';
import { ListingBadgeRow } from './ListingBadgeRow';
import { ListingSummerBanner } from './ListingSummerBanner';
import { LoadingState } from './LoadingState';

type Visit = {
  bookingConfig: BookingConfig;
  /** Some day was searched, though it may not be found yet. */
  isDayWanted?: boolean;
};

/**
 * Without a distance, or with 0, the place line shows the city alone.
 */
type Props = Visit & {
  /** In miles. */
  distance?: number;
  onOpenHostProfile(): void;
  hostVerificationsLayout?: 'stacked' | 'inline';
  minReviewsToShow?: number;
};

/** The first words under the pictures. */
export function ListingBasicInfo(props: Props) {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  // Nothing to show once loading has ended without a listing. Past this line a missing id means it
  // is still loading, so the second check below mainly tells the compiler that the listing is
  // there.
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
  isDayWanted,
  hostVerificationsLayout,
  minReviewsToShow,
}: Props & { listing: ListingRecord }) {
  // May still be missing when the listing itself has arrived. The badge flags are then undefined
  // and default to false, so the badges join later.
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
      <RatingLine
        listing={listing}
        bookingConfig={bookingConfig}
        isDayWanted={isDayWanted}
        minReviewsToShow={minReviewsToShow}
      />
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

/** Stands between two facts of a line. */
const Dot = () => <Bullet color={colors['neutralLight-500']} style={styles.dot} />;

/** Whether this visit books without asking the host. Where no day is wanted yet, whether it may. */
function useIsInstant(listing: ListingRecord, { bookingConfig, isDayWanted }: Visit) {
  const { isPartnershipListing } = ListingDetailContext.useListingDetailContext();
  // Runs even when its answer goes unused below, because a hook cannot be called conditionally.
  const { isInstant } = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing.id,
    timeZone: listing.time_zone,
  });
  const { selectedDate, adults, children, infants, pets } = bookingConfig;
  // Once a day is chosen or searched for, the checks for that very visit decide. Comparing with
  // true makes an answer that is not known yet count as not instant.
  if (selectedDate || isDayWanted) return isInstant === true;
  // With no day in view, the listing and the size of the party decide, and a partnership listing
  // is never called instant.
  return !isPartnershipListing && BookingService.isInstant(listing, adults, children, infants, pets);
}

type RatingLineProps = Visit & { listing: ListingRecord; minReviewsToShow?: number };

/** The rating, which leads to the reviews, and whether the visit is booked at once. */
function RatingLine({ listing, minReviewsToShow = 1, ...visit }: RatingLineProps) {
  const navigation = useAppNavigation();
  // A ref, read at the time of the press, so the event carries the search that is current then and
  // not the one from the last render.
  const { searchId } = useSearchAnalytics();
  const isInstant = useIsInstant(listing, visit);
  const { id: listingId, rating, reviewsCount = 0 } = listing;
  // By default one review is enough. With a minimum of 5, a listing with 4 shows no rating; a
  // missing count is taken as 0.
  const showsRating = reviewsCount >= minReviewsToShow;
  // Keeps its place while nobody can say, so that nothing below moves.
  if (!showsRating && !listing.default_instant_booking) return null;

  // The event goes out before the screen changes. Where there is no analytics client, the press
  // still opens the reviews.
  function openReviews() {
    SegmentService.client?.userPressedViewReviews({
      displayedRating: rating,
      listingId,
      numReviews: reviewsCount,
      searchId: searchId.current,
    });
    navigation.navigate('ListingReviews', { listingId, enteredFrom: 'pdp' });
  }

  // A listing that books instantly by default has its mark laid out at all times. Until this visit
  // is known to be instant, the mark has zero opacity and is hidden from screen readers, so it can
  // appear without a shift. The dot sits inside the mark and shows or hides with it. The rating
  // keeps two significant digits: 5 reads "5.0", 4.96 also "5.0", and a missing one "0.0".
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
      {(listing.default_instant_booking || isInstant) && (
        <View aria-hidden={!isInstant} style={[styles.mark, !isInstant && styles.unseen]}>
          {showsRating && <Dot />}
          <View style={styles.fact}>
            <FactIcon icon="ClockOutlined" />
            <Text preset="subheadline">Instant book</Text>
          </View>
        </View>
      )}
    </View>
  );
}

const FactIcon = ({ icon }: { icon: IconName }) => (
  <LagunexSvg icon={icon} width={15} height={15} color={colors['accent-500']} />
);

/**
 * Width and height of the host's photo.
 */
const PHOTO = 56;

type HostLineProps = {
  listing: ListingRecord;
  onOpenHostProfile(): void;
  layout?: 'stacked' | 'inline';
  minReviewsToShow?: number;
};

/** Whose place it is. A press anywhere on it opens the host's profile. */
function HostLine({ listing, onOpenHostProfile, layout, minReviewsToShow }: HostLineProps) {
  const { user: host, reviewsCount, response_time } = listing;
  // Optional on the record; the row for it is dropped when there is no text.
  const responseTime = response_time?.response_time_text;

  // The whole line is one button, so a press on the photo or the response time is reported as a
  // view of the host too.
  function open() {
    reportHostView(listing);
    onOpenHostProfile();
  }

  return (
    <Touchable onPress={open} style={styles.host}>
      <View style={styles.hostWords}>
        <Text preset="title-4" weight="bold">
          Hosted by{' '}
          <Text preset="title-4" weight="bold" style={styles.underlined}>
            {host?.firstname}
          </Text>
        </Text>
        <ListingHostVerifications
          isVerified={host?.is_verified}
          isProHost={host?.is_pro_host}
          reviewsCount={reviewsCount}
          layout={layout}
          minReviewsToShow={minReviewsToShow}
        />
        {!!responseTime && (
          <Text preset="subheadline" color="secondary">
            Typical response time: {responseTime}
          </Text>
        )}
      </View>
      <UserAvatar user={host} style={styles.hostPhoto} />
    </Touchable>
  );
}

/**
 * The section sets only side and top padding. The space between its parts comes from their own
 * margins, such as those of the banner or the plain line in its place.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: verticalSpacing.large },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: presets[2],
    marginTop: presets[2],
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  mark: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  unseen: { opacity: 0 },
  underlined: { textDecorationLine: 'underline' },
  dot: { width: 4, height: 4 },
  host: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  hostWords: { flex: 1, gap: presets[1] + 2 },
  hostPhoto: { width: PHOTO, height: PHOTO },
});
