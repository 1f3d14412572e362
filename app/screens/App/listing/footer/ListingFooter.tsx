import { NavigationRouteContext } from '@react-navigation/native';
import { colors, presets, Text } from 'korvane';
import { type ReactNode, use, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, type SheetHandle } from '@/components';
import { readIso } from '@/components/utils/time/readTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { useIsOffline } from '@/core/useIsOffline';
import { useIsMe } from '@/domain/account/useIsMe';
import { UnderAgeSheet } from '@/domain/booking-entry/UnderAgeSheet';
import { useCheckoutNavigation } from '@/domain/booking-entry/useCheckoutNavigation';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { type ListingDetail, ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { isListingPaused } from '@/domain/listings/ListingStatus';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { haptics } from '@/platform/haptics';
import { findListingProblem } from '@/screens/App/listing/ListingError';
import { BookingBar } from './BookingBar';
import { PartnershipListingFooter } from './PartnershipListingFooter';
import { priceTexts } from './priceTexts';
import { useFooterPrice } from './useFooterPrice';

export type ListingFooterProps = {
  listingId: string;
  listing?: ListingRecord | EmptyListing;
  loading: boolean;
  /** From the checkout store. */
  bookingConfig: BookingConfig;
  buttonText: string;
  distance?: number;
  lfl?: string;
  /** True for the copy inside the passes' sheet. */
  poolPassBrowseSheetOpen: boolean;
  onRequestClosePoolPassBrowseSheet?(): void;
  omitOuterSafeAreaPadding?: boolean;
  skipPricingDetails?: boolean;
  isWeekendSearch: boolean;
  searchSelectedDate?: string;
};

/** What the booking costs, and the way into it. */
export function ListingFooter(props: ListingFooterProps) {
  const { listingId, loading, distance, lfl, poolPassBrowseSheetOpen: isInSheet } = props;
  const page = ListingDetailContext.useListingDetailContext();
  const listing = props.listing?.id ? props.listing : page.listing;
  const { isPartnershipListing } = page;
  // Nobody can book a space of their own.
  const isOwn = useIsMe(listing?.id && listing.user?.id);
  const hasProblem = !!findListingProblem(page, useIsOffline());

  const searchedDay = props.isWeekendSearch ? props.searchSelectedDate : undefined;
  const bookingConfig = {
    ...props.bookingConfig,
    selectedDate: props.bookingConfig.selectedDate || searchedDay,
  };
  const price = useFooterPrice(listing, bookingConfig);
  useViewReport({
    listingId,
    price: price.summary.subtotal || price.row?.modified_price || 0,
    isReady:
      !isInSheet &&
      !props.skipPricingDetails &&
      !price.summary.loading &&
      !price.details.pricingLoading &&
      !page.loadingPasses,
  });

  const underAgeSheet = useRef<SheetHandle>(null);
  const { handleBookingOnPress, isOpening } = useCheckoutNavigation({
    bookingConfig: props.bookingConfig,
    listing,
    distance,
    lfl,
    isPartnershipListing,
    underAgeSheetRef: underAgeSheet,
  });

  useEffect(() => {
    if (!isInSheet && bookingHandover.take(listingId))
      handleBookingOnPress({ skipBookingOptionScreen: true });
  });

  const book = () => {
    haptics.trigger('impactLight', TIC_OPTIONS);
    if (!isInSheet) return handleBookingOnPress();
    bookingHandover.leave(listingId);
    props.onRequestClosePoolPassBrowseSheet?.();
  };

  const shown = priceTexts(price.display);
  // The page then says what is wrong, and what to do. And hosts don't book what they preview.
  if (hasProblem || props.skipPricingDetails || (!listing?.id && !loading)) return null;

  return (
    <FooterBar omitBottomInset={props.omitOuterSafeAreaPadding}>
      {!isInSheet && listing?.id && <ListingNotice listing={listing} isOwn={isOwn} />}
      {isPartnershipListing && listing?.id && !isOwn ? (
        <PartnershipListingFooter
          isPartnershipListing
          listingTypeId={Number(listing.listingType.id)}
          onJoin={book}
          priceToShow={price.display.loading ? undefined : `${shown.amount}${shown.unit}`}
        />
      ) : (
        <BookingBar
          price={price}
          buttonText={props.buttonText}
          isReady={!!listing?.id && !page.loadingIsPartnership}
          isInSheet={isInSheet}
          isBusy={isOpening}
          onBook={isOwn ? undefined : book}
        />
      )}
      {listing?.id && <UnderAgeSheet sheetRef={underAgeSheet} listing={listing} />}
    </FooterBar>
  );
}

/** The footer is drawn anew each time the passes' sheet closes, which is no new visit. */
const reportedVisits = new Set<string>();

type ViewReport = { listingId: string; price: number; isReady: boolean };

/** Tells analytics of a listing that is looked at, once its price and passes are there. */
function useViewReport({ listingId, price, isReady }: ViewReport) {
  const page = ListingDetailContext.useListingDetailContext();
  const screenKey = use(NavigationRouteContext)?.key ?? '';
  const listing = page.listing?.id ? page.listing : undefined;

  useEffect(() => {
    const visit = `${screenKey} ${listingId}`;
    if (!isReady || !listing || reportedVisits.has(visit)) return;
    reportedVisits.add(visit);
    SegmentService.client?.viewedListing({ listingId, price, ...describeView(listing, page) });
  });
}

function describeView(listing: ListingRecord, { availablePasses = [], guestPass }: ListingDetail) {
  const promo = listing.featured_promo_code;
  const redeemBy = readIso(promo?.redeem_by);
  const upsell = availablePasses.find(({ upsellDiscount }) => upsellDiscount)?.upsellDiscount;
  return {
    city: listing.city,
    state: listing.state,
    coverImageUrl: listing.images?.find(({ cover }) => cover)?.url ?? '',
    globalListingType: mapListingTypeToTrackingProperty(listing.listingType.name),
    hasDeal: !!promo,
    amountOff: promo?.percent_off,
    expireDate: Number.isNaN(redeemBy) ? undefined : new Date(redeemBy).toISOString(),
    hasPass: availablePasses.length > 0,
    passTypes: availablePasses.map(({ type }) => type),
    hasActivePass: availablePasses.length > 0 || !!guestPass,
    hasPassUpsellDisplayed: !!upsell,
    passUpsellCreditAmountOffer: upsell && upsell.discountAmount.amount / 100,
    priceType: pricingSchemeUtils.mapPricingSchemeToTrackingType(listing.currentPoolPrice?.pricing_scheme),
  };
}

/**
 * The passes' sheet takes its copy of the footer along when it closes, and with it whatever was still to follow a
 * press: a sign-in, or the reason why the guest may not book. So that copy leaves the booking to the page's own.
 */
let wanted: string | undefined;

const bookingHandover = {
  leave(listingId: string) {
    wanted = listingId;
  },
  /** Whether a booking of the listing was left. Tells so once. */
  take(listingId: string) {
    const isWanted = wanted === listingId;
    if (isWanted) wanted = undefined;
    return isWanted;
  },
};

type FooterBarProps = { children: ReactNode; omitBottomInset?: boolean };

/** Stands below the page, never over its last line. */
function FooterBar({ children, omitBottomInset }: FooterBarProps) {
  const { bottom } = useSafeAreaInsets();
  const inset = omitBottomInset ? 0 : bottom;
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(inset, presets[2]) + presets[1] }]}>{children}</View>
  );
}

type ListingNoticeProps = { listing: ListingRecord; isOwn: boolean };

/** What keeps this user from booking the space, or from booking it soon. */
function ListingNotice({ listing, isOwn }: ListingNoticeProps) {
  const isPaused = isListingPaused(listing);
  if (!isOwn && !isPaused) return null;

  // A planned pause leaves the days after it open.
  const guestWords = 'The host has paused this space for now. Later days may still be free.';
  const ownWords = `This is your space, as guests see it.${isPaused ? ' It is paused.' : ''}`;
  return (
    <Text preset="subheadline" color="secondary">
      {isOwn ? ownWords : guestWords}
    </Text>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: presets[2],
    minHeight: 72,
    paddingTop: presets[2] + presets[1],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
    boxShadow: `0 -1px 0 ${colors['blackAlpha-4']}, 0 -8px 24px ${colors['accent-900']}14`,
  },
});
