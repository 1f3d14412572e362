/*
 * Shows the menu from which a host reaches one listing's hours, reservation rules, Instant Book,
 * status and calendar link. `useHubListing` settles which listing that is, loads it and makes it
 * the selected one, and `useOpenStep` turns its id and type into a function that records an event
 * and opens an onboarding step. A `forwardScreen` runs the same openers as the rows, but only once
 * the listing is there. The openers do nothing while the hub is not focused.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingTypeName } from '@/core/enums/listing';
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { listingStore, useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { getListingDetailsForAvailabilityScreen } from '@/domain/listing-availability/getListingDetailsForAvailabilityScreen';
import { MenuOption } from '@/domain/listing-availability/MenuOption';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { ListingName } from '@/domain/listing-selector/ListingName';
import { isListingBeingOnboarded } from '@/domain/listings/ListingStatus';
import { SyncOption } from './SyncOption';
import { useOnWayBack } from './useOnWayBack';

export type HubParams = {
  /**
   * Links and screens pass either form. `useHubListing` makes it a string, the form in which ids
   * are compared.
   */
  listingId?: string | number;
  /** Set if opened from the manage screens. The options then show which settings are due for a review. */
  isEditing?: boolean;
  /** The screen to open at once: an `AvailabilitySettingsForwardScreen`, or the name that a link has for it. */
  forwardScreen?: string;
  /** Called when the host goes back to the screen that has opened this one. */
  onNavigateBack?(): void;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AvailabilitySettings: HubParams | undefined;
    ManagePoolAvailabilityScreen: HubParams & { poolId?: string | number; enteredFrom?: string };
  }
}

/** The menu of all settings that decide when a listing can be booked. */
export function AvailabilitySettings({ route }: { route: { params?: HubParams } }) {
  const { listingId: ofRoute, isEditing = false, forwardScreen, onNavigateBack } = route.params ?? {};
  const navigation = useNavigation();
  const { listingId, listing, failure } = useHubListing(ofRoute);
  useOnWayBack(onNavigateBack);

  const openStep = useOpenStep(listingId, listing?.listingType?.name);
  const openDaysAndHours = () =>
    openStep('Onboarding_V2_AvailabilitySettings', 'hostCalendarSettingPressedAvailabilitySetting');
  const openReservationRules = () =>
    openStep('Onboarding_V2_BookingPreferences', 'hostCalendarSettingPressedReservationSetting');

  // A listing that is still being onboarded has no status to change, so the row is disabled and
  // `openStatus` returns early, also when a forward calls it.
  const hasStatus = !!listing && !isListingBeingOnboarded(listing);
  function openStatus() {
    // `push` adds a screen on each call, so a second quick press would open the status twice
    // without the focus check.
    if (!hasStatus || !navigation.isFocused()) return;
    SegmentService.client?.hostAvailabilitySettingPressedListingStatus({ listingId });
    navigation.dispatch(StackActions.push('ListingStatus', { listingId: listing.id }));
  }

  // Several names can lead to one opener: `AdvancedSettings` and `ReservationOnboarding` both open
  // the booking preferences. A plain object also inherits keys such as `toString`, which is why
  // the lookup below accepts own keys only.
  const forwards: Record<string, () => void> = {
    AvailabilityOnboarding: openDaysAndHours,
    GeneralSettings: openDaysAndHours,
    ReservationOnboarding: openReservationRules,
    AdvancedSettings: openReservationRules,
    ListingStatus: openStatus,
  };
  // The name may come from a link, so it can be anything.
  const forward =
    forwardScreen && Object.hasOwn(forwards, forwardScreen) ? forwards[forwardScreen] : undefined;
  // Forwards once each time the screen is opened, which is when it gets new parameters.
  const [forwardedFor, setForwardedFor] = useState<HubParams>();
  // Compares the parameter objects by identity, so opening the hub again with equal values still
  // forwards. It is true from the first render, which keeps the loader up instead of flashing the
  // menu.
  const isForwarding = !!forward && forwardedFor !== route.params;
  // An effect event reads the latest parameters and opener without making them dependencies, as
  // the openers are new functions on each render.
  const goForward = useEffectEvent(() => {
    // Marks these parameters as used even if the opener does nothing, as with the status of a
    // listing in onboarding. Otherwise the loader would stay up, and coming back would forward
    // again.
    setForwardedFor(route.params);
    forward?.();
  });
  useEffect(() => {
    // After a failed load this waits, and a successful retry sets it off.
    if (isForwarding && listing) goForward();
  }, [isForwarding, listing]);

  // Shared by all rows. When editing, the layout adds the horizontal spacing, so the options give
  // up their own.
  const row = {
    listingId,
    showReviewBadge: isEditing,
    style: isEditing && { minHeight: 0 },
    optionStyle: isEditing && { paddingHorizontal: 0 },
  };

  // A missing id is handled before a failed load, because there is nothing to retry without one.
  // The key on `SyncOption` keeps the link and messages of one listing from showing up under
  // another.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Availability"
      subtitle={!!listingId && !failure && <ListingName listing={listing} />}
      leftType={isEditing ? 'left' : 'close'}
      onLeftPress={RootNavigation.goBack}
      addHorizontalSpacing={isEditing}
      loading={isForwarding}
      error={!listingId || failure}
      errorComponent={listingId ? failure && <LoadFailure {...failure} /> : <NoListingChosen />}
    >
      <MenuOption
        {...row}
        headline="Availability Settings"
        icon="CalendarWithDots"
        postOnboardingStepName={PostOnboardingStepName.Availability}
        wakeUpStepName={WakeupChecklistItemName.ReviewGeneralAvailabilitySettings}
        onPress={openDaysAndHours}
      />
      <MenuOption
        {...row}
        headline="Reservation settings"
        icon="CalendarCheck"
        wakeUpStepName={WakeupChecklistItemName.ReviewAdvancedAvailabilitySettings}
        onPress={openReservationRules}
      />
      <MenuOption
        {...row}
        headline="Instant Book settings"
        icon="InstantBook"
        wakeUpStepName={WakeupChecklistItemName.ReviewAdvancedAvailabilitySettings}
        onPress={() =>
          openStep('Onboarding_V2_InstantBookingOptIn', 'hostCalendarSettingPressedInstantBookingSetting')
        }
      />
      <MenuOption {...row} headline="Listing Status" icon="Eye" disabled={!hasStatus} onPress={openStatus} />
      {!!listingId && <SyncOption key={listingId} {...row} listingId={listingId} />}
    </ScreenLayout>
  );
}

/** The route's listing, which becomes the selected one, or else the one that the host has selected before. */
function useHubListing(ofRoute: string | number | undefined) {
  // Leaves `undefined` as it is, since the template would turn it into the text "undefined". The
  // number 1 becomes "1".
  const listingId = useEditedListingId(ofRoute === undefined ? undefined : `${ofRoute}`);
  const selected = useListingStore((state) => state.selectedListing);
  // Skipped until there is an id, so the `NaN` that `Number(undefined)` gives is not sent.
  const { data, loading, reload } = useFormQuery(getListingDetailsForAvailabilityScreen, {
    skip: !listingId,
    variables: { id: Number(listingId) },
  });
  const loaded = data?.myPool;
  // Until the load is done, the selected listing fills in, but only if it is the same one. With
  // "2" in the route and "1" selected, this is null.
  const listing = loaded ?? (selected?.id === listingId ? selected : null);

  const isFocused = useIsScreenFocused();
  // Runs again when the hub regains focus, which makes its listing the selected one once more
  // after a visit to another. The store is read inside the effect, so a change of selection alone
  // does not run it.
  useEffect(() => {
    if (!loaded) return;
    const { selectedListingId, setSelectedListing } = listingStore.getState();
    // Beneath a screen of another listing, that one stays selected.
    if (isFocused || selectedListingId === loaded.id) setSelectedListing(loaded);
  }, [isFocused, loaded]);

  // If the selected listing could fill in, a failed load is not reported and the menu stays
  // usable.
  const hasFailed = !loading && !listing;
  return {
    listingId,
    listing,
    failure: hasFailed ? { message: 'Your listing did not load.', onRetry: reload } : undefined,
  };
}

/**
 * Expands to three route names, such as `Onboarding_V2_BookingPreferences`, so a misspelt step
 * does not compile.
 */
type Step = `Onboarding_V2_${'AvailabilitySettings' | 'BookingPreferences' | 'InstantBookingOptIn'}`;
/**
 * Each of these names is also a method of the analytics client, which `useOpenStep` calls by name.
 */
type Event = `hostCalendarSettingPressed${'Availability' | 'Reservation' | 'InstantBooking'}Setting`;

/** Opens an onboarding step to edit the answers given there. Saving it leads back here. */
function useOpenStep(listingId: string | undefined, listingType: ListingTypeName) {
  const navigation = useNavigation();

  return (screenName: Step, event: Event) => {
    // The focus check drops a second press made while the step is already opening, and with it a
    // second event.
    if (!listingId || !navigation.isFocused()) return;
    // Without a client the event is skipped, and the step opens all the same.
    SegmentService.client?.[event]({ listingId });
    const enteredFrom = EnteredFrom.HostExistingListingManagementV2;
    navigateToOnboardingScreen({ listingId, listingType, screenName, enteredFrom });
  };
}
