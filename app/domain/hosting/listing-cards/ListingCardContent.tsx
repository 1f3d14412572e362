/*
 * Draws a listing as a card: cover photo, title and, as the flags ask, its place, price, status
 * and icons at the right edge. Each optional line also needs something to say, so an empty place
 * or a price of 0 leaves no gap even when its flag is on. The status line takes its words and
 * colour from the two tables at the bottom, where a missing status counts as `Waitlisted`. The
 * card handles no press on itself; only the "More" button does.
 */
import { Card, type ColorToken, colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import { Localization } from '@/core/localization/Localization';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { getPercentageComplete, ListingStatus } from '@/domain/listings/ListingStatus';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { describePlace } from './describePlace';

type ListingCardContentProps = {
  /**
   * Narrowed to the fields that the card and its helpers read, so a caller need not hold a whole
   * `HostListing`. A helper that comes to need another field must have it added here.
   */
  listing: Pick<
    HostListing,
    | 'title'
    | 'listingType'
    | 'custom_listing_type'
    | 'city'
    | 'state'
    | 'country_code'
    | 'max_guests'
    | 'status'
    | 'currentPoolPrice'
    | 'onboardingPercentageComplete'
  >;
  /**
   * Given apart from the listing, whose picked fields include no images.
   */
  coverImage?: { url?: string | null } | null;
  showLocation?: boolean;
  showPrice?: boolean;
  showStatus?: boolean;
  /** A button of its own, beside whatever a press on the card does. */
  showMoreIcon?: boolean;
  /**
   * Runs on a press of the "More" button, so it has no effect unless `showMoreIcon` is set. The
   * 20-point icon with 12 points of slop on each side takes presses over 20 + 12 + 12 = 44 points.
   */
  openSelector?(): void;
  /**
   * Only a picture: unlike the "More" icon, it takes no press of its own.
   */
  showChevronIcon?: boolean;
};

export function ListingCardContent({
  listing,
  coverImage,
  showLocation = true,
  showPrice = true,
  showStatus = false,
  showMoreIcon = false,
  openSelector,
  showChevronIcon = false,
}: ListingCardContentProps) {
  const { currentPoolPrice, status } = listing;
  // False when the location is switched off and an empty string when nothing is known of it. The
  // `!!` in the markup covers both; a bare empty string would otherwise be handed to a `View` as
  // text.
  const place = showLocation && describePlace(listing);
  // A listing whose host has set no price yet is priced at 0.
  const price = showPrice && pricingSchemeUtils.defaultPriceToDisplay(currentPoolPrice);
  // Worked out even when no price is shown, and without a price the scheme is undefined. Whatever
  // is not daily pricing reads "/hour".
  const unit = pricingSchemeUtils.isDailyPricing(currentPoolPrice?.pricing_scheme) ? '/day' : '/hour';

  // The percentage stands only beside `Waitlisted` or a missing status. `CommercialWaitlisted`,
  // though labelled "Waitlisted", gets none.
  return (
    <Card style={styles.card}>
      <ResponsiveImageV2 source={coverImage?.url} containerStyle={styles.photo} />
      <View style={styles.words}>
        <Text preset="headline" numberOfLines={1}>
          {listing.title?.trim() || 'Untitled listing'}
        </Text>
        {!!place && (
          <Text preset="subheadline-small" color="secondary" numberOfLines={1}>
            {place}
          </Text>
        )}
        {!!price && (
          <Text preset="subheadline-small">{`From ${Localization(listing.country_code).formatCurrency(price)} ${unit}`}</Text>
        )}
        {showStatus && (
          <View style={styles.status}>
            <View style={[styles.indicator, { backgroundColor: colors[getIndicatorColor(status)] }]} />
            <Text preset="caption" weight="bold">
              {getStatusLabel(status)}
            </Text>
            {(status ?? ListingStatus.Waitlisted) === ListingStatus.Waitlisted && (
              <>
                <View style={styles.dot} />
                <Text preset="caption" weight="bold">
                  {`${getPercentageComplete(listing)}% complete`}
                </Text>
              </>
            )}
          </View>
        )}
      </View>
      {showMoreIcon && (
        <Touchable aria-label="More" hitSlop={12} onPress={openSelector}>
          <StrokeGlyphIcon name="more-vertical" size={20} />
        </Touchable>
      )}
      {showChevronIcon && <StrokeGlyphIcon name="chevron-down" size={20} />}
    </Card>
  );
}

const {
  Live,
  Waitlisted,
  Deactivated,
  AwaitingApproval,
  CommercialLive,
  CommercialWaitlisted,
  Rejected,
  Paused,
} = ListingStatus;

/**
 * Partial, because the key is any number: a status without an entry gives undefined, and its label
 * stays blank.
 */
const LABELS: Partial<Record<number, string>> = {
  [Live]: 'Active',
  [Waitlisted]: 'In Progress',
  [Deactivated]: 'Deactivated',
  [AwaitingApproval]: 'Awaiting approval',
  [CommercialLive]: 'Active',
  [CommercialWaitlisted]: 'Waitlisted',
  [Rejected]: 'Rejected',
  [Paused]: 'Paused',
};

/**
 * Statuses left out here, such as `Paused` and `Rejected`, fall back to 'text-secondary' in
 * `getIndicatorColor`.
 */
const COLORS: Partial<Record<number, ColorToken>> = {
  [Live]: 'text-success',
  [CommercialLive]: 'text-success',
  [Waitlisted]: 'yellow-600',
  [AwaitingApproval]: 'yellow-600',
  [CommercialWaitlisted]: 'yellow-600',
};

type Status = number | null | undefined;

/**
 * `??` replaces only null and undefined, so a status of 0 would be looked up as it is. A missing
 * status reads "In Progress".
 */
const getStatusLabel = (status: Status) => LABELS[status ?? Waitlisted];

const getIndicatorColor = (status: Status) => COLORS[status ?? Waitlisted] ?? 'text-secondary';

/**
 * The card drops its padding except on the right, so the photo reaches the other edges and needs
 * the left corners rounded itself. It stretches with the words, from 110 points upwards.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: presets[3], padding: 0, paddingRight: presets[3] },
  photo: {
    alignSelf: 'stretch',
    width: 110,
    minHeight: 110,
    borderTopLeftRadius: radius.lg,
    borderBottomLeftRadius: radius.lg,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: presets[1], paddingVertical: presets[3] },
  status: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  indicator: { width: 8, height: 8, borderRadius: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors['text-primary'] },
});
