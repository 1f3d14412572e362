/*
 * Lays out the listing page and holds the state its parts share. The listing and its passes come
 * from the surrounding context, the search from the params; the visit found for that search goes
 * to the checkout, and the resulting choice feeds the footer. Sections, header and pass sheet act
 * on each other only through the refs, state and callbacks kept here, so it must be rendered
 * inside the listing's provider.
 */
import { colors } from 'korvane';
import { useRef, useState } from 'react';
import { ActivityIndicator, type FlatList, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { ScreenStatusBar, type SheetHandle, useScreenHeight } from '@/components';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsMe } from '@/domain/account/useIsMe';
import { listingPoolPassGuestUpsellEligible } from '@/domain/booking-entry/listingPoolPassGuestUpsellEligible';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { FooterHeightContext } from '@/domain/favorites/useToastOffset';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { isWeekendFlexibleSearch } from '@/domain/search/searchDates';
import { ListingFooter, type ListingFooterProps } from './footer/ListingFooter';
import { ListingScreenHeader } from './header/ListingScreenHeader';
import { ListingHostProfileModal } from './host/ListingHostProfileModal';
import { ListingList } from './ListingList';
import type { ListingPageParams } from './ListingPageParams';
import { ListingSectionView } from './ListingSectionView';
import { getListingDetailSections, type ListingSection } from './listingDetailConfiguration';
import { ListingPoolPassesBrowseSheet } from './passes/ListingPoolPassesBrowseSheet';
import { NewPassGreeting } from './passes/NewPassGreeting';
import { PoolPassBrowseSheetFooter } from './passes/PoolPassBrowseSheetFooter';
import { useBookingChoice } from './useBookingChoice';
import { useSearchedVisit } from './useSearchedVisit';
import { useSectionFocus } from './useSectionFocus';

/** Of the screen that the pages were drawn for. A low window still shows a picture. */
const GALLERY_SHARE = 320 / 680;
/**
 * Takes over in windows lower than 595, where the share would come out smaller.
 */
const MIN_GALLERY_HEIGHT = 280;

export function ListingDetailScreenInner({ params }: { params: ListingPageParams }) {
  const { poolId, distance, lfl, skipPricingDetails, prefer, focusListingSection } = params;
  const navigation = useAppNavigation();
  const { getFeatureFlag } = useFeatureFlags();
  const { listing, loading, availablePassesV2, guestPass, loadingPasses } =
    ListingDetailContext.useListingDetailContext();

  // These two belong in this order: the visit depends on the listing and its free times, and the
  // choice on the visit.
  const searchedVisit = useSearchedVisit(params, listing);
  const bookingConfig = useBookingChoice(params, searchedVisit);
  // Undefined goes in while the listing loads, so ownership is settled only afterwards.
  const isOwn = useIsMe(listing?.id && listing.user?.id);
  // Decides whether the sheet exists at all. A host is not offered passes to their own pool.
  const offersPasses =
    !isOwn &&
    listingPoolPassGuestUpsellEligible({ getFeatureFlag, availablePassesV2, guestPass, loadingPasses });

  const passSheet = useRef<SheetHandle>(null);
  // Tells which footer is on show, the page's or the one inside the sheet.
  const [isPassSheetOpen, setIsPassSheetOpen] = useState(false);
  // Once opened it stays, so that its reviews are there the next time.
  const [hostProfile, setHostProfile] = useState<'unopened' | 'shown' | 'hidden'>('unopened');

  // The same number sizes the gallery, sets the header's threshold and bounds the loading overlay,
  // so the three stay aligned.
  const galleryHeight = Math.max(MIN_GALLERY_HEIGHT, useScreenHeight() * GALLERY_SHARE);
  // Zero until the first layout, then follows the wrapper around the footer.
  const [footerHeight, setFooterHeight] = useState(0);
  const scrollY = useSharedValue(0);
  const list = useRef<FlatList<ListingSection>>(null);
  // The report section goes both for the host and for a page opened without pricing details.
  const sections = getListingDetailSections(listing?.id ? listing.reviewsCount : 0, loading).filter(
    // Hosts don't report what they preview.
    (section) => !((skipPricingDetails || isOwn) && section === 'report'),
  );
  // Works on the filtered sections, since the index to scroll to must match the rows that the list
  // really has.
  const retryScroll = useSectionFocus({ list, sections, wanted: focusListingSection, isLoading: loading });

  function unlockPass(pass: ListingPass) {
    // The checkout needs a loaded listing, so an early press does nothing. An absent lfl is left
    // out of the params altogether.
    if (listing?.id) navigation.navigate('ListingPoolPassCheckout', { listing, pass, ...(lfl && { lfl }) });
  }
  const page = {
    listingId: poolId,
    distance,
    galleryHeight,
    scrollY,
    offersPasses,
    onOpenHostProfile: () => setHostProfile('shown'),
    // Hides the page's footer in the same press that brings up the sheet. The ref is empty where
    // no passes are offered, and then nothing is presented.
    onOpenPasses() {
      setIsPassSheetOpen(true);
      passSheet.current?.present();
    },
    onUnlockPass: unlockPass,
  };
  // One object for both footers; the sheet's copy adds the listing itself.
  const footer: ListingFooterProps = {
    listingId: poolId,
    loading,
    bookingConfig,
    buttonText: 'Continue',
    distance,
    lfl,
    poolPassBrowseSheetOpen: false,
    skipPricingDetails,
    isWeekendSearch: isWeekendFlexibleSearch(params),
    searchSelectedDate: searchedVisit.selectedDate,
  };

  // The overlay and the sheets follow the list and the header, and so are drawn above them.
  return (
    <View style={styles.page}>
      <ScreenStatusBar barStyle="dark-content" />
      <ListingList
        ref={list}
        sections={sections}
        renderSection={(section) => <ListingSectionView section={section} page={page} />}
        scrollY={scrollY}
        onScrollToIndexFailed={retryScroll}
      />
      <FooterHeightContext value={footerHeight}>
        <CollectionsDialogs>
          <ListingScreenHeader
            listingId={poolId}
            scrollY={scrollY}
            threshold={galleryHeight}
            listing={listing}
            preferPasses={prefer === 'subscription'}
          />
        </CollectionsDialogs>
      </FooterHeightContext>
      <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
        {!isPassSheetOpen && <ListingFooter {...footer} />}
      </View>
      {loading && (
        // Over the gallery's place: the sections below have skeletons, and whoever waits may still go back.
        <View pointerEvents="none" style={[styles.waiting, { height: galleryHeight }]}>
          <ActivityIndicator
            accessibilityLabel="Loading"
            role="progressbar"
            size="large"
            color={colors['accent-500']}
          />
        </View>
      )}
      {offersPasses && (
        <ListingPoolPassesBrowseSheet
          sheetRef={passSheet}
          availablePasses={availablePassesV2 ?? []}
          listing={listing}
          onOpenChange={setIsPassSheetOpen}
          onSheetAnimate={(from, to) => {
            // Only a move from an open position to -1, which is closed, brings the page's footer
            // back. Moves between open positions leave it hidden.
            if (from >= 0 && to === -1) setIsPassSheetOpen(false);
          }}
          onUnlockPass={unlockPass}
          footerComponent={(props) => (
            <PoolPassBrowseSheetFooter
              {...props}
              footer={{ ...footer, listing }}
              onRequestClose={() => {
                // The page's footer is asked for first, so that it is there as the sheet slides
                // away.
                setIsPassSheetOpen(false);
                passSheet.current?.dismiss();
              }}
            />
          )}
        />
      )}
      {hostProfile !== 'unopened' && (
        <ListingHostProfileModal
          visible={hostProfile === 'shown'}
          onClose={() => setHostProfile('hidden')}
          listingId={poolId}
        />
      )}
      {params.openPoolPassPurchaseSuccess !== undefined && (
        <NewPassGreeting bookingConfig={bookingConfig} distance={distance} lfl={lfl} />
      )}
    </View>
  );
}

/**
 * The overlay is taken out of the flow, so the list keeps its place when loading ends.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  waiting: { position: 'absolute', left: 0, right: 0, justifyContent: 'center' },
});
