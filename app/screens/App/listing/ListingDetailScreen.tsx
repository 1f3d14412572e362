/*
 * Shows a listing and carries the visit that was searched for into the checkout. The route's
 * params feed a context that loads the listing; from both a concrete day and time are worked out
 * and written to the checkout store, and the footer reads the choice back from there. Booking
 * steps write to the same store, so a choice made there outranks the search until the search
 * itself changes. Sections, header, footer and pass sheet share one set of handlers and
 * measurements held by the inner component.
 */
import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { colors } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type FlatList, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar, type SheetHandle, useScreenHeight } from '@/components';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { setCheckoutId } from '@/core/session/storedValues';
import { useIsMe } from '@/domain/account/useIsMe';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { listingPoolPassGuestUpsellEligible } from '@/domain/booking-entry/listingPoolPassGuestUpsellEligible';
import { useCheckoutNavigation } from '@/domain/booking-entry/useCheckoutNavigation';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore, useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { FooterHeightContext } from '@/domain/favorites/useToastOffset';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { useGuestPassPricingStore } from '@/domain/passes/booking/guestPassPricingStore';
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
import { type SearchedVisit, useSearchedVisit } from './useSearchedVisit';
import { useSectionFocus } from './useSectionFocus';

/**
 * Merged into the app's route table, which is what lets ScreenProps and navigate know this route
 * and its params.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolDetailsLong: ListingPageParams;
  }
}

/** One listing, as a guest studies it before booking. */
export function ListingDetailScreen({ route: { params } }: ScreenProps<'PoolDetailsLong'>) {
  // A link may leave out the party, which then is one adult.
  const { poolId, latestBookingId, adults = 1, children = 0, infants = 0, pets = 0 } = params;
  const { selectedDate = '', startTime, endTime, flexibleDuration } = params;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link can bring another listing to the open page
  useEffect(() => {
    // This store lives outside React and outlasts the page, so prices worked out for one listing
    // would otherwise still be there for the next.
    useGuestPassPricingStore.getState().reset();
    void setCheckoutId();
  }, [poolId, latestBookingId]);

  // A new latestBookingId changes the key and so remounts all that is below: open sheets, the
  // remembered search and the loaded state start afresh after a booking. Another poolId alone
  // doesn't remount.
  return (
    <ListingDetailContext.Provider
      key={latestBookingId}
      listingId={poolId}
      purchasedPass={params.purchasedPass}
      // What was searched; the day that the page picks for an open search is the booking steps' alone.
      bookingConfig={{ adults, children, infants, pets, selectedDate, startTime, endTime, flexibleDuration }}
    >
      <ListingDetailScreenInner params={params} />
    </ListingDetailContext.Provider>
  );
}

/** The gallery's share of the screen's height. A low window still shows a picture. */
const GALLERY_SHARE = 320 / 680;
const MIN_GALLERY_HEIGHT = 280;

function ListingDetailScreenInner({ params }: { params: ListingPageParams }) {
  const { poolId, distance, lfl, skipPricingDetails, prefer, focusListingSection } = params;
  const navigation = useAppNavigation();
  const isPassSaleOn = useFeatureFlag(FeatureFlags.POOL_PASSES_GUEST);
  const { listing, loading, availablePassesV2, guestPass, loadingPasses } =
    ListingDetailContext.useListingDetailContext();

  // First the search is turned into a visit, then the visit is handed to the store. What comes
  // back is the store's choice, which may by then be that of a booking step.
  const searchedVisit = useSearchedVisit(params, listing);
  const bookingConfig = useBookingChoice(params, searchedVisit);
  // Until a listing has come there is no host to compare with the user.
  const isOwn = useIsMe(listing?.id && listing.user?.id);
  const offersPasses =
    !isOwn &&
    listingPoolPassGuestUpsellEligible({ isPassSaleOn, availablePassesV2, guestPass, loadingPasses });

  const passSheet = useRef<SheetHandle>(null);
  // While this is true the page's footer is unmounted, as the sheet brings its own.
  const [isPassSheetOpen, setIsPassSheetOpen] = useState(false);
  // Once opened, the profile stays mounted, so that its reviews are there the next time.
  const [hostProfile, setHostProfile] = useState<'unopened' | 'shown' | 'hidden'>('unopened');

  // A height of 800 gives about 376; one of 500 would give 235 and is raised to 280.
  const galleryHeight = Math.max(MIN_GALLERY_HEIGHT, useScreenHeight() * GALLERY_SHARE);
  // Measured on the wrapper below, which stays mounted when the footer goes. Toasts read it
  // through the context to stay clear of the footer.
  const [footerHeight, setFooterHeight] = useState(0);
  // A shared value, so that scrolling can move the header without rendering the page.
  const scrollY = useSharedValue(0);
  const list = useRef<FlatList<ListingSection>>(null);
  // A listing that hasn't come counts as one without reviews.
  const sections = getListingDetailSections(listing?.id ? listing.reviewsCount : 0, loading).filter(
    // Hosts don't report what they preview.
    (section) => !((skipPricingDetails || isOwn) && section === 'report'),
  );
  // The list calls this when it is asked to scroll to a row that it hasn't laid out yet.
  const retryScroll = useSectionFocus({ list, sections, wanted: focusListingSection, isLoading: loading });

  function unlockPass(pass: ListingPass) {
    if (!listing?.id) return;
    navigation.navigate('ListingPoolPassCheckout', { listing, pass, ...(lfl && { lfl }) });
  }
  // What the sections need from the page. Whether a day is wanted is read from the route, so a day
  // picked for an open search doesn't count as one.
  const page = {
    listingId: poolId,
    distance,
    isDayWanted: !!params.selectedDate || isWeekendFlexibleSearch(params),
    galleryHeight,
    scrollY,
    offersPasses,
    onOpenHostProfile: () => setHostProfile('shown'),
    // The state is set along with the opening, so that two footers don't show at once.
    onOpenPasses() {
      setIsPassSheetOpen(true);
      passSheet.current?.present();
    },
    onUnlockPass: unlockPass,
  };
  // Used by the page and, with a few props replaced, by the sheet. It carries both the store's
  // choice and the day that the search led to, which differ once a step has chosen another.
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
            // An index of -1 means closed. The page's footer thus returns when the closing
            // animation begins, and an opening, which starts from -1, changes nothing here.
            if (from >= 0 && to === -1) setIsPassSheetOpen(false);
          }}
          onUnlockPass={unlockPass}
          footerComponent={(props) => (
            <PoolPassBrowseSheetFooter
              {...props}
              footer={{ ...footer, listing }}
              onRequestClose={() => {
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

/** What a search says of the visit. The page's other parameters can change while it is open. */
const searchOf = (params: ListingPageParams) => [
  partyOf(params),
  params.selectedDate,
  params.startTime,
  params.endTime,
  params.flexibleDuration,
  params.flexibleStartRangeHours,
  params.flexibleStartDate,
  params.flexibleEndDate,
];

/** Hands what was searched to the checkout store, from which the page and the booking steps read it. */
function useBookingChoice(params: ListingPageParams, visit: SearchedVisit) {
  const checkout = useOwnCheckout();
  // As text, two searches compare by value, though every render builds a new array. Missing
  // entries become null, so the others keep their places.
  const search = JSON.stringify(searchOf(params));
  // Remembers the last search handed over and the very object that the store held right after it.
  const given = useRef<{ search: string; bookingConfig: object }>(undefined);
  const handOver = useEffectEvent(() => {
    // An object other than the remembered one means that someone else has written since. Say 26 to
    // 27 June was searched and a step then chose 4 July: when the free times arrive the search is
    // the same but the object is not, so 4 July stays. A different search is handed over
    // regardless. This relies on updates replacing the object rather than changing it in place.
    const { bookingConfig, updateBookingConfig } = checkout.getState();
    // What was chosen in a booking step stays, even if the free times arrive only afterwards.
    if (given.current?.search === search && given.current.bookingConfig !== bookingConfig) return;
    updateBookingConfig({ ...partyOf(params), ...visit });
    // Read again from the store, as the object fetched above is the one from before the update.
    given.current = { search, bookingConfig: checkout.getState().bookingConfig };
  });
  // Changes with the search and also when the free times turn the same search into another visit.
  const claim = search + JSON.stringify(visit);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another search, or the free times for it
  useEffect(() => handOver(), [claim]);

  // Subscribed to, so that the page follows what the booking steps write.
  return useCheckoutStore((state) => state.bookingConfig);
}

type PoolPassBrowseSheetFooterProps = BottomSheetFooterProps & {
  footer: ListingFooterProps;
  onRequestClose(): void;
};

/** The page's footer at the foot of the passes' sheet, for a guest who books without one. */
function PoolPassBrowseSheetFooter({ footer, onRequestClose, ...sheet }: PoolPassBrowseSheetFooterProps) {
  const { bottom } = useSafeAreaInsets();
  // The sheet's footer already keeps clear of the bottom inset, so the inner one leaves out its
  // padding; otherwise the gap would be there twice.
  return (
    <BottomSheetFooter {...sheet} bottomInset={bottom}>
      <ListingFooter
        {...footer}
        poolPassBrowseSheetOpen
        onRequestClosePoolPassBrowseSheet={onRequestClose}
        omitOuterSafeAreaPadding
      />
    </BottomSheetFooter>
  );
}

type NewPassGreetingProps = { bookingConfig: BookingConfig; distance?: number; lfl?: string };

/** For the guest who returns to the page with a pass: its button begins their first booking. */
function NewPassGreeting(booking: NewPassGreetingProps) {
  // Starts from the same choice as the page's footer, so the button books the visit on show.
  const { handleBookingOnPress } = useCheckoutNavigation(booking);
  return <ListingPoolPassPurchaseSuccessOverlay onRedeem={() => handleBookingOnPress()} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  waiting: { position: 'absolute', left: 0, right: 0, justifyContent: 'center' },
});
