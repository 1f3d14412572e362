/*
 * Takes a guest from a listing into its booking, or on from a pass just bought. A press passes the
 * sign-in gate and the age check, then fetches what is still unknown about passes and partnership,
 * and `enter` logs it, plans the screen and opens it. Since sign-in and requests take time, the
 * handlers read the current entry from the `latest` ref and check again that the page is in front
 * before they navigate.
 */
import { CommonActions, NavigationContext, StackActions } from '@react-navigation/native';
import { use, useLayoutEffect, useRef, useState } from 'react';
import { findCover } from '@/components/image/findCover';
import {
  ContentType,
  Type,
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PassType } from '@/core/enums/passes';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { countryCodeToCountryName } from '@/core/localization/countryCodeToCountryName';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getCheckoutId } from '@/core/session/storedValues';
import { userStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { noteStepTap } from '@/domain/bookings/StepTapGuard';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { applicableFeaturedPromo } from '@/domain/listing-detail/featuredPromo';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { EmptyListing } from '@/domain/listing-detail/ListingRecord';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import type { GuestPass } from '@/domain/passes/passFragments';
import { admitGuest, type UnderAgeSheetRef } from './admitGuest';
import { askForGuestPass } from './askForGuestPass';
import { type BookingEntry, offersMembership, planBookingEntry } from './planBookingEntry';
import type { EntryOptions } from './resolveCheckoutScreenName';
import { usePreBookingChecks } from './usePreBookingChecks';

const GATE = {
  enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.Booking,
  profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.Checkout,
};

/**
 * Passes and partnership given here win over those of the page; what is left out is taken from the
 * page.
 */
type Options = Pick<BookingEntry, 'bookingConfig' | 'isPartnershipListing' | 'lfl'> & {
  /** By default, the listing, its passes and its partner are those of the listing page around. */
  listing?: BookedListing | EmptyListing;
  availablePasses?: BookingEntry['availablePasses'];
  availablePassesV2?: BookingEntry['availablePassesV2'];
  /** The listing's distance from the place that was searched. */
  distance?: number;
  /** The caller's `UnderAgeSheet`. Without one, a toast says why the booking stops. */
  underAgeSheetRef?: UnderAgeSheetRef;
  ignoreLog?: boolean;
  checkoutType?: Type;
};

/** The way from a listing into its booking. */
export function useCheckoutNavigation(options: Options) {
  const page = ListingDetailContext.useListingDetailContext();
  const isPassSaleOn = useFeatureFlag(FeatureFlags.POOL_PASSES_GUEST);
  const { searchId } = useSearchAnalytics();
  const { onNeedsAuthOrCompletion } = useNeedsAuth(GATE);
  const navigation = useAppNavigation();
  // The navigation object of the screen around, undefined outside one. It tells whether that
  // screen is in front, and lets that very screen be replaced.
  const screen = use(NavigationContext);
  const checkout = useOwnCheckout();
  const client = useApolloClient();
  const presses = useLatestRequest();
  const [isOpening, setIsOpening] = useState(false);

  const { bookingConfig, ignoreLog, checkoutType = Type.StandardBooking, distance = 0 } = options;
  // A listing without an id is still empty: the page's takes its place, and if that has none
  // either, there is no entry and a press leads nowhere.
  const found = options.listing?.id ? options.listing : page.listing;
  const listing = found?.id ? found : undefined;
  const check = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing?.id,
    timeZone: listing?.time_zone,
  });

  // `isReservation` stays undefined until the checks have an answer, which
  // `resolveCheckoutScreenName` tells apart from false.
  const entry: BookingEntry | undefined = listing && {
    listing,
    bookingConfig,
    isReservation: check.isReservation,
    guestPass: page.guestPass,
    availablePasses: options.availablePasses ?? page.availablePasses,
    availablePassesV2: options.availablePassesV2 ?? page.availablePassesV2,
    loadingPasses: page.loadingPasses,
    isPartnershipListing: options.isPartnershipListing ?? page.isPartnershipListing,
    lfl: options.lfl,
    isPassSaleOn,
  };

  // A sign-in may lie between the press and what it leads to.
  const latest = useRef({ entry, page });
  // Without a dependency list this runs after every commit, so the ref holds what was last
  // rendered, even for a handler that an earlier render created.
  useLayoutEffect(() => {
    latest.current = { entry, page };
  });

  async function logData(current = latest.current.entry) {
    if (ignoreLog || !current) return;
    await trackBookingEntry(current.listing, {
      checkoutType,
      distance,
      searchId: searchId.current,
      hasActivePass: !!current.availablePasses?.length || !!current.guestPass,
      hasAvailablePasses: offersMembership(current),
    });
  }

  function enter(current: BookingEntry, entryOptions?: EntryOptions) {
    // Not awaited: the log waits for the checkout id, and the next screen shouldn't.
    void logData(current);
    const { screenName, params } = planBookingEntry(current, checkout.getState(), entryOptions);
    // Clears the message to the host that an earlier try left behind. It comes after the plan,
    // which reads the checkout's state as it was.
    checkout.getState().resetReason();
    navigation.dispatch(CommonActions.navigate(screenName, params));
  }

  /** The passes of somebody who has just signed in, and may hold one already. */
  async function loadOwnPasses() {
    // A failed reload gives an undefined `guestPass`, which replaces the page's when `enter` gets
    // the entry. Passes that the caller supplied are put back over the reloaded ones.
    const own = await latest.current.page.reloadPasses?.().catch(() => ({ guestPass: undefined }));
    const { availablePasses, availablePassesV2 } = options;
    return {
      ...own,
      ...(availablePasses && { availablePasses }),
      ...(availablePassesV2 && { availablePassesV2 }),
    };
  }

  /** For a press that came before the page's passes, or where they did not load. */
  async function findOwnPass({ id }: BookedListing) {
    const guestPass = await askForGuestPass(client, id);
    // Without an answer this is `false`, and spreading that adds nothing, so the entry keeps what
    // it had. `null` is an answer and is passed on.
    return guestPass !== undefined && { guestPass };
  }

  // Outside a screen `isFocused` can't be asked, and the undefined result counts as being in
  // front.
  const isInFront = () => screen?.isFocused() !== false;

  function handleBookingOnPress(entryOptions?: EntryOptions) {
    // The second half of a double press comes when the next screen is open.
    if (isOpening || !isInFront()) return;
    noteStepTap();
    // Read before the gate, because after it there is a user in either case, and the passes of one
    // who just signed in must be loaded anew.
    const wasSignedIn = !!userStore.getState().user;

    onNeedsAuthOrCompletion(async (user) => {
      const { entry: current, page: shown } = latest.current;
      if (!current || !admitGuest(user, current.listing, options.underAgeSheetRef)) return;
      // A partner's listing goes to the guest step whatever passes there are, so no pass is looked
      // up for it.
      const isPassKnown = current.guestPass !== undefined || current.isPartnershipListing;
      // With nothing left to ask, the booking opens without a wait. A guest who has just signed in
      // never takes this way, as the page's passes were loaded without them.
      if (wasSignedIn && isPassKnown && !shown.askIsPartnership) return enter(current, entryOptions);

      // Not before the gate: a sign-on drops any old token, which counts as a sign-out.
      const isLate = presses.begin();
      // Turns further presses away during the wait, when the page is still in front and the focus
      // check would let them through.
      setIsOpening(true);
      const [own, isPartnershipListing] = await Promise.all([
        wasSignedIn ? !isPassKnown && findOwnPass(current.listing) : loadOwnPasses(),
        shown.askIsPartnership?.() ?? current.isPartnershipListing,
      ]);
      setIsOpening(false);
      // During the wait a newer request may have begun, another screen may have opened, or the
      // listing may be gone. The answers are then dropped.
      if (isLate() || !isInFront() || !latest.current.entry) return;
      // The entry is read once more, as the page may have rendered since; the fetched answers go
      // on top of it.
      enter({ ...latest.current.entry, ...own, isPartnershipListing }, entryOptions);
    });
  }

  /** The pass was bought on a screen that the booking now takes the place of. */
  function navigateToCheckoutAfterPassPurchase(purchasedPassType: PassType, guestPass: GuestPass) {
    const current = latest.current.entry;
    if (!current) return;
    // The bought pass is set over the page's, which may date from before the purchase. Skipping
    // the option screen sends a booking without hours to the time step instead of offering a pass
    // again.
    const { screenName, params } = planBookingEntry({ ...current, guestPass }, checkout.getState(), {
      skipBookingOptionScreen: true,
      openPoolPassPurchaseSuccess: true,
      purchasedPassType,
    });
    checkout.getState().resetReason();
    // Dispatched through the screen's own navigation object, so that screen gives way even if
    // another one has opened on top.
    screen?.dispatch(StackActions.replace(screenName, params));
  }

  // `logData` is wrapped so that an argument from the caller, such as a press event, isn't taken
  // for an entry.
  return { handleBookingOnPress, isOpening, navigateToCheckoutAfterPassPurchase, logData: () => logData() };
}

type Entry = {
  checkoutType: Type;
  distance: number;
  searchId: string;
  hasActivePass: boolean;
  hasAvailablePasses: boolean;
};

/**
 * Sends the entry event once the checkout id is known. The promo fields stay undefined where no
 * promo applies, and a listing without a cover sends an empty address.
 */
async function trackBookingEntry(listing: BookedListing, entry: Entry) {
  const checkoutId = await getCheckoutId();
  const promo = applicableFeaturedPromo(listing);
  SegmentService.client?.userPressedToEnterBookingFlow({
    checkoutId,
    checkoutType: entry.checkoutType,
    distanceFromPool: entry.distance,
    enteredFrom: 'PoolDetailsLong',
    listingId: listing.id,
    textDisplayed: 'Continue',
    searchId: entry.searchId,
    products: [
      {
        maxGuestCounts: listing.max_guests,
        numberOfRatings: listing.reviewsCount,
        avgRating: listing.rating,
        productId: listing.id,
        category: listing.listingType.name,
        name: listing.title,
        quantity: 1,
      },
    ],
    listingCity: listing.city,
    listingState: listing.state,
    listingCoverPhotoUrl: findCover(listing.images)?.url ?? '',
    listingTitle: listing.title,
    globalListingType: mapListingTypeToTrackingProperty(listing.listingType.name),
    city: listing.city,
    country: countryCodeToCountryName(listing.country_code),
    region: listing.state,
    content_ids: Number(listing.id),
    content_type: ContentType.Destination,
    promoCodeId: promo && String(promo.id),
    promoCodeAmountOff: promo?.percent_off,
    promoCodeName: promo?.promo_code,
    hasActivePass: entry.hasActivePass,
    hasAvailablePasses: entry.hasAvailablePasses,
    hasPassUpsellDisplayed: false,
  });
}
