/*
 * Maps the name of a section to the component that draws it. The list hands over one name per row
 * together with a `page` object shared by the rows, and each case picks from that object just what
 * its component needs. The booking configuration comes from the checkout store instead, so a
 * change there reaches the rows without passing through the list.
 */
import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { ListingPremiumFeatures } from './amenities/ListingPremiumFeatures';
import { ListingStickers } from './amenities/ListingStickers';
import { ListingBasicInfo } from './basics/ListingBasicInfo';
import { ListingFeatures } from './features/ListingFeatures';
import { ListingGuestInfo } from './guest-info/ListingGuestInfo';
import { ListingHostInfo } from './host/ListingHostInfo';
import { LISTING_DETAIL_MIN_REVIEWS_COUNT, type ListingSection } from './listingDetailConfiguration';
import { ListingLocationMap } from './map/ListingLocationMap';
import { ListingImageGallery } from './media/ListingImageGallery';
import { ListingInstagramPhotos } from './media/ListingInstagramPhotos';
import { ListingPoolPassesSection } from './passes/ListingPoolPassesSection';
import { ReportListing } from './report/ReportListing';
import { ListingReviews } from './reviews/ListingReviews';
import { ListingAdditionalInfo } from './rules/ListingAdditionalInfo';

/**
 * `memo` compares props by identity, so the page must keep handing over the same object while
 * nothing in it changes. One built afresh in each render would redraw all mounted sections.
 */
type ListingPageActions = {
  listingId: string;
  distance?: number;
  /** Some day was searched. */
  isDayWanted: boolean;
  galleryHeight: number;
  /**
   * The shared value stays the same object while its number changes, so scrolling does not disturb
   * `memo`.
   */
  scrollY: SharedValue<number>;
  /** The guest may be offered the host's passes. */
  offersPasses: boolean;
  onOpenHostProfile(): void;
  onOpenPasses(): void;
  onUnlockPass(pass: ListingPass): void;
};

type Props = { section: ListingSection; page: ListingPageActions };

/** One row of the page. The list redraws its rows while it scrolls, and `memo` keeps that from the sections. */
export const ListingSectionView = memo(function ListingSectionView({ section, page }: Props) {
  // Read before the switch because hooks must run in the same order on each render. The
  // subscription bypasses `memo`: a new `bookingConfig` redraws a mounted row even when its props
  // are unchanged.
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const { listingId, distance, offersPasses, onOpenHostProfile } = page;

  // A new section needs a case here, or the function ends without an element for it.
  switch (section) {
    case 'imageGallery':
      return <ListingImageGallery imageHeight={page.galleryHeight} scrollY={page.scrollY} />;
    case 'basicInfo':
      return (
        <ListingBasicInfo
          distance={distance}
          onOpenHostProfile={onOpenHostProfile}
          bookingConfig={bookingConfig}
          isDayWanted={page.isDayWanted}
          hostVerificationsLayout="inline"
          minReviewsToShow={LISTING_DETAIL_MIN_REVIEWS_COUNT}
        />
      );
    // `offersPasses` governs both ways to the passes: the row within this section and the passes
    // section further down.
    case 'guestInfo':
      return (
        <ListingGuestInfo
          onOpenHostProfile={onOpenHostProfile}
          showMonthlyPoolPassesRow={offersPasses}
          onPressMonthlyPoolPasses={page.onOpenPasses}
        />
      );
    case 'features':
      return <ListingFeatures />;
    case 'premiumFeatures':
      return <ListingPremiumFeatures />;
    case 'listingPoolPasses':
      // Returning `null` leaves the name in the list's data, so the indexes of later sections
      // don't shift when passes are not offered.
      return offersPasses ? <ListingPoolPassesSection onUnlockPass={page.onUnlockPass} /> : null;
    case 'stickers':
      return <ListingStickers />;
    case 'locationMap':
      return <ListingLocationMap distance={distance} scrollY={page.scrollY} />;
    case 'reviews':
      return <ListingReviews listingId={listingId} />;
    case 'hostInfo':
      return <ListingHostInfo bookingConfig={bookingConfig} />;
    case 'additionalInfo':
      return <ListingAdditionalInfo listingId={listingId} />;
    case 'report':
      return <ReportListing listingId={listingId} />;
    case 'instagramPhotos':
      return <ListingInstagramPhotos />;
  }
});
