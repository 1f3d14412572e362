/*
 * Lets the host edit a listing's booking rules as a draft and sends them in one mutation on Done.
 * The controls read and write customSettings in the listing settings store, while incomingSettings
 * supplies the limit that was last saved. The save function takes the draft from the store, sends
 * it, and only after a confirmed answer reports it and brings the store and the cache up to date.
 * Its boolean result tells useEditorSave whether the rules were saved; a failure leaves the draft
 * as it was.
 */
import { colors, presets, radius, Text } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Divider } from '@/components/primitives/Divider';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { notifyUnsaved } from '@/core/toast/notifyError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { trackListingAvailability } from '@/domain/hosting/tracking/trackListingAvailability';
import { dropInstantChoices } from '@/domain/listing-availability/dropInstantChoices';
import {
  type ListingSettings,
  useListingSettingsStore,
  useOwnListingSettings,
} from '@/domain/listing-availability/listingSettingsStore';
import { readServerHours } from '@/domain/listing-availability/serverHours';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { settingsConstants } from '@/domain/listing-availability/settingsConstants';
import { updateCacheForListing } from '@/domain/listing-availability/updateCacheForListing';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { StepSkeleton } from '@/domain/listing-onboarding/frame/StepSkeleton';
import { Lightbulb } from '@/screens/App/host/settings/Lightbulb';
import { useArena } from '@/screens/App/host/settings/useArena';
import { type SettingsExit, useLeaveSettings } from '@/screens/App/host/settings/useLeaveSettings';
import { useListingSettings } from '@/screens/App/host/settings/useListingSettings';
import { InstantBook } from './InstantBook';
import { instantGuestsOf } from './instantGuestsOf';
import { Selector } from './Selector';

/**
 * The exit parameters go to useLeaveSettings, and poolId goes to useListingSettings, which returns
 * the listing id used from there on.
 */
export type AdvancedSettingsParams = SettingsExit & { poolId?: string | number };

const { advanceNoticeOptions, bufferTimeOptions, futureBookingsOptions, getMinBookingOptionsByType } =
  settingsConstants;
/**
 * Options of up to this many days are left out, unless the saved limit is exactly 30. With a saved
 * limit of 90, an option of 30 is dropped and one of 60 stays; with a saved limit of 30, both are
 * offered.
 */
const MONTH_DAYS = 30;

/** The booking rules: instant booking, notice, buffer time, and how far ahead and for how long guests can book. */
export function AdvancedSettings({ route }: { route: { params?: AdvancedSettingsParams } }) {
  const { listingId, loading, failure } = useListingSettings(route.params?.poolId);
  const leave = useLeaveSettings(route.params);
  const arena = useArena();
  // The same leave function closes the editor after a save and on the left button. The hook that
  // makes the save function is called inside this object, which is allowed because it runs on
  // every render in the same order.
  const [save, isSaving] = useEditorSave({
    listingId,
    save: useSaveAdvancedSettings(listingId),
    close: leave,
  });
  const listingType = useListingSettingsStore((state) => state.customSettings.listingType);
  // Read from the incoming settings and not from the draft. Otherwise the 30-day option would
  // vanish from the wheel as soon as a host with that limit tried another one, before anything was
  // saved.
  const savedLimit = useListingSettingsStore((state) => state.incomingSettings.futureBookingLimit);

  return (
    <FirstEditorFrame
      title="Advanced settings"
      listingId={listingId}
      skeleton={<StepSkeleton />}
      loading={loading}
      failure={failure}
      saveLabel="Done"
      saving={isSaving}
      onSave={save}
      onLeftPress={leave}
    >
      <View style={styles.settings}>
        <InstantBook />
        <Divider />
        <Selector
          selectorKey="advanceBookingNotice"
          title="Advance notice"
          subtitle="How much notice do you need for a booking?"
          options={advanceNoticeOptions}
        />
        <Divider />
        <Selector
          selectorKey="futureBookingLimit"
          title="Future Bookings"
          subtitle={`How far in the future can a guest book your ${arena}?`}
          options={futureBookingsOptions.filter(
            ({ value }) => savedLimit === MONTH_DAYS || value > MONTH_DAYS,
          )}
        />
        <Divider />
        <Selector
          selectorKey="bookingBufferTime"
          title="Buffer time"
          subtitle="How much time do you need between bookings?"
          options={bufferTimeOptions}
        />
        <Divider />
        <Selector
          selectorKey="minBookingLength"
          title="Minimum booking length"
          subtitle="What's the shortest booking you'll accept?"
          options={getMinBookingOptionsByType(listingType)}
          extraComponent={
            <View style={styles.tip}>
              <Lightbulb />
              <View style={styles.words}>
                <Text weight="bold">Don't miss out on bookings!</Text>
                <Text preset="subheadline">25% of bookings are under 2 hours!</Text>
              </View>
            </View>
          }
        />
      </View>
    </FirstEditorFrame>
  );
}

/** Saves the booking rules. Resolves to false, after telling the host, if that failed. */
function useSaveAdvancedSettings(listingId: string | undefined) {
  // The store itself is kept here, not a selected value, so edits to the draft don't render this
  // hook's component again on its account.
  const store = useOwnListingSettings();
  const [send] = useRepeatableMutation(setGeneralListingAvailability);

  return async () => {
    // Without a listing id, nothing is sent or tracked.
    if (!listingId) return false;
    // Read when the save runs and not at render, so it holds the latest edits. The input and the
    // analytics both start from this object.
    const { customSettings: settings, setCustomSettings, moveToIncomingSettings } = store.getState();
    // The field for the guests then shows the number that is saved, even if another one was half typed.
    Keyboard.dismiss();
    // Caps the stored number at the guest limit: 12 stored for a listing of 8 guests is sent as 8,
    // and 0 is replaced by the starting maximum. It is sent even when instant booking is off.
    const maxInstantGuestCount = instantGuestsOf(settings);
    SegmentService.client?.hostAvailabilitySettingPressedDoneAdvancedSetting({
      advancedNotice: settings.advanceBookingNotice,
      futureBookingNotice: settings.futureBookingLimit,
      instantMaxGuest: maxInstantGuestCount,
      isInstantBook: settings.isInstantBook,
      isStillShowMeRequestAdvanceNotice: settings.stillShowAdvancedNotice,
      isStillShowMeRequestFutureBooking: settings.stillShowFutureBookings,
      listingId,
    });

    // A minimum length that was never picked is null in the store. It becomes undefined here,
    // which JSON leaves out, so the field is absent instead of being sent as null. The object has
    // a name because the failure notice below needs it too.
    const input = {
      listingId,
      isInstantBook: settings.isInstantBook,
      maxInstantGuestCount,
      advanceBookingNotice: settings.advanceBookingNotice,
      futureBookingLimit: settings.futureBookingLimit,
      bookingBufferMinutes: settings.bookingBufferTime,
      minimumBookingLength: settings.minBookingLength ?? undefined,
    };
    const answer = await send({ variables: { input } });
    // Success is judged by the type of the answer, not by the lack of an error, as the mutation
    // can also return a failure as ordinary data.
    if (!readMutationAnswer(answer, { doneType: 'SetGeneralListingAvailabilityResponse' }).done) {
      // An error of the request comes first; without one, the mutation's own result is passed on
      // as the failure.
      const failure = answer.error ?? answer.data?.setGeneralListingAvailability;
      notifyUnsaved('Error saving advanced settings', 'Advanced Settings - Error', failure, input);
      return false;
    }

    // From here on the server has confirmed the rules. Nothing above this point has changed the
    // settings in the store, so a failed save can simply be repeated.
    dropInstantChoices(listingId);
    // The spread replaces the stored guest count with the capped one, so the events report the
    // number that was sent.
    trackSaved({ ...settings, maxInstantGuestCount });
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Advanced settings successfully saved' });
    // The store may still hold 0 or a number above the limit. The sent number goes in first, so
    // that the two calls below work with a store that matches the server.
    setCustomSettings('maxInstantGuestCount', maxInstantGuestCount);
    updateCacheForListing(store);
    moveToIncomingSettings();
    return true;
  };
}

/**
 * Reports one saved set of rules through trackListingAvailability and two Segment events. The
 * Segment events are skipped when there is no client, while the first call is made either way.
 */
function trackSaved(settings: ListingSettings) {
  const { advanceBookingNotice, bookingBufferTime, futureBookingLimit, isInstantBook } = settings;
  const { listingType, maxInstantGuestCount } = settings;
  // The store uses null for a missing id, and the events take undefined.
  const listingId = settings.listingId ?? undefined;
  const enteredFrom = EnteredFrom.HostExistingListingManagement;
  const [dailyStartTime, dailyEndTime] = readServerHours(settings.availableFrom, settings.availableTo);
  trackListingAvailability({
    bufferTime: bookingBufferTime,
    dailyStartTime,
    dailyEndTime,
    enteredFrom,
    listingId,
    listingType,
  });
  const { client } = SegmentService;
  // The notice goes out as text here and as a number in the event below: 24 becomes "24" in the
  // first and stays 24 in the second.
  client?.hostPoolAvailabilityAdvancedSettings({
    advanceNotice: `${advanceBookingNotice}`,
    instantBook: isInstantBook,
    instantBookGuestMax: maxInstantGuestCount,
  });
  client?.hostBookingTimingPreferences({
    enteredFrom,
    hoursNoticeForGuestToReserve: advanceBookingNotice,
    hoursRequiredBetweenBookings: bookingBufferTime,
    listingId,
    maximumDaysAheadGuestCanBook: futureBookingLimit,
    pressedSaveExit: false,
  });
}

const styles = StyleSheet.create({
  settings: { gap: presets[4] },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: 2 },
});
