import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { TIC_OPTIONS } from '@/core/constants';
import { useIsOffline } from '@/core/useIsOffline';
import { useIsMe } from '@/domain/account/useIsMe';
import { UnderAgeSheet } from '@/domain/booking-entry/UnderAgeSheet';
import { useCheckoutNavigation } from '@/domain/booking-entry/useCheckoutNavigation';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { EmptyListing, ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { haptics } from '@/platform/haptics';
import { findListingProblem } from '@/screens/App/listing/ListingError';
import { BookingBar } from './BookingBar';
import { bookingHandover } from './bookingHandover';
import { FooterBar } from './FooterBar';
import { ListingNotice } from './ListingNotice';
import { PartnershipListingFooter } from './PartnershipListingFooter';
import { priceTexts } from './priceTexts';
import { useFooterPrice } from './useFooterPrice';
import { useViewReport } from './useViewReport';

export type ListingFooterProps = {
  listingId: string;
  listing?: ListingRecord | EmptyListing;
  loading: boolean;
  /** The checkout store's. */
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
  // The marketplace takes no booking of it.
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
  const { handleBookingOnPress } = useCheckoutNavigation({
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
  // The page then says why, and what to do. Hosts don't book what they preview.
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
          onBook={isOwn ? undefined : book}
        />
      )}
      {listing?.id && <UnderAgeSheet sheetRef={underAgeSheet} listingId={listing.id} />}
    </FooterBar>
  );
}
