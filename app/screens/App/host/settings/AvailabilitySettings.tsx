import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LoadFailure } from '@/components/loader/LoadFailure';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { initStoreWithListing } from '@/domain/listing-availability/initStoreWithListing';
import { MenuOption } from '@/domain/listing-availability/MenuOption';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { ListingName } from '@/domain/listing-selector/ListingName';
import { isListingBeingOnboarded } from '@/domain/listings/ListingStatus';
import { getCalendarLink } from './getCalendarLink';
import { SyncSheet } from './SyncSheet';
import { useHubListing } from './useHubListing';
import { useOnWayBack } from './useOnWayBack';
import { useOpenStep } from './useOpenStep';

export type HubParams = {
  listingId?: string | number;
  /** Opened from where a listing is managed, which may have marked what is to be looked at again. */
  isEditing?: boolean;
  /** An `AvailabilitySettingsForwardScreen`, or what a link calls one of them. */
  forwardScreen?: string;
  /** Called when the host goes back from here. */
  onNavigateBack?(): void;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AvailabilitySettings: HubParams | undefined;
    ManagePoolAvailabilityScreen: HubParams & { poolId?: string | number; enteredFrom?: string };
  }
}

/** What leads to everything that decides when a listing can be booked. */
export function AvailabilitySettings({ route }: { route: { params?: HubParams } }) {
  const { listingId: ofRoute, isEditing = false, forwardScreen, onNavigateBack } = route.params ?? {};
  const navigation = useNavigation();
  const { listingId, listing, failure } = useHubListing(ofRoute);
  const { data } = useQuery(getCalendarLink, {
    skip: !listingId,
    variables: { input: { listingId: listingId ?? '' } },
    context: ownErrors.context,
  });
  const calendarLink = data?.listingCalendarLink;
  const syncSheet = useRef<SheetHandle>(null);
  useOnWayBack(onNavigateBack);

  const openStep = useOpenStep(listingId);
  const openDaysAndHours = () =>
    openStep('Onboarding_V2_AvailabilitySettings', 'hostCalendarSettingPressedAvailabilitySetting');
  const openReservationRules = () =>
    openStep('Onboarding_V2_BookingPreferences', 'hostCalendarSettingPressedReservationSetting');

  const hasStatus = !!listing && !isListingBeingOnboarded(listing);
  function openStatus() {
    if (!hasStatus || !navigation.isFocused()) return;
    SegmentService.client?.hostAvailabilitySettingPressedListingStatus({ listingId });
    initStoreWithListing(listing);
    // One that is open further down may be another listing's.
    navigation.dispatch(StackActions.push('ListingStatus'));
  }

  const forwards: Record<string, () => void> = {
    AvailabilityOnboarding: openDaysAndHours,
    GeneralSettings: openDaysAndHours,
    ReservationOnboarding: openReservationRules,
    AdvancedSettings: openReservationRules,
    ListingStatus: openStatus,
  };
  // A link may name anything.
  const forward =
    forwardScreen && Object.hasOwn(forwards, forwardScreen) ? forwards[forwardScreen] : undefined;
  // Once for each time that the screen is opened, which gives it new parameters.
  const [forwardedFor, setForwardedFor] = useState<HubParams>();
  const isForwarding = !!forward && forwardedFor !== route.params;
  const goForward = useEffectEvent(() => {
    setForwardedFor(route.params);
    forward?.();
  });
  useEffect(() => {
    if (isForwarding && listing) goForward();
  }, [isForwarding, listing]);

  const row = {
    listingId,
    showReviewBadge: isEditing,
    style: isEditing && { minHeight: 0 },
    optionStyle: isEditing && { paddingHorizontal: 0 },
  };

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
        icon="ClockOutlined"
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
      {!!calendarLink && (
        <>
          <MenuOption
            {...row}
            headline="Sync to external calendar"
            icon="Link"
            onPress={() => {
              SegmentService.client?.hostAvailabilitySettingPressedSyncCals({ listingId: Number(listingId) });
              syncSheet.current?.present();
            }}
          />
          <SyncSheet
            key={calendarLink}
            sheetRef={syncSheet}
            link={calendarLink}
            listingId={Number(listingId)}
          />
        </>
      )}
    </ScreenLayout>
  );
}
