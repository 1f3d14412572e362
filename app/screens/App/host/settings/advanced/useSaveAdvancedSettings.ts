/*
 * Gives a screen a function that sends the draft of one listing's booking rules and resolves to
 * whether the server took them. The draft comes from the shared listing settings store, which can
 * move to another listing during the request. The listing is therefore checked before sending, and
 * the draft is compared again before the store and the cache are touched.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { notifyUnsaved } from '@/core/toast/notifyError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { trackListingAvailability } from '@/domain/hosting/tracking/trackListingAvailability';
import {
  type ListingSettings,
  listingSettingsStore,
} from '@/domain/listing-availability/listingSettingsStore';
import { readOpeningHours } from '@/domain/listing-availability/openingHours';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { updateCacheForListing } from '@/domain/listing-availability/updateCacheForListing';
import { instantGuestsOf } from './instantGuestsOf';

/** Saves a listing's booking rules. False when they were not saved, which the host then reads. */
export function useSaveAdvancedSettings(listingId: string | undefined) {
  const [send] = useRepeatableMutation(setGeneralListingAvailability);

  return async () => {
    // Kept for the whole save: the input and the events are built from it, and it is compared with
    // the store's draft afterwards.
    const settings = listingSettingsStore.getState().customSettings;
    // The shared store may hold another listing, whose rules would otherwise be sent under this
    // id. A missing id ends here too, before any event.
    if (!listingId || settings.listingId !== listingId) return false;
    // A stored 0 gives the starting maximum, and a number above the guest limit is lowered to it:
    // 12 with a limit of 8 is sent as 8.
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

    // A minimum length of null turns into undefined, which JSON leaves out of the request.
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
    // An answer can arrive without a request error and still be a refusal, so its type decides.
    if (!readMutationAnswer(answer, { doneType: 'SetGeneralListingAvailabilityResponse' }).done) {
      const failure = answer.error ?? answer.data?.setGeneralListingAvailability;
      notifyUnsaved('Error saving advanced settings', 'Advanced Settings - Error', failure, input);
      return false;
    }

    // The events and the message come before the check below, because the save succeeded wherever
    // the host is now.
    trackSaved({ ...settings, maxInstantGuestCount });
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Advanced settings successfully saved' });
    // The host may have left meanwhile, and the store be at another listing.
    const { customSettings, setCustomSettings, moveToIncomingSettings } = listingSettingsStore.getState();
    // Compares by identity, so it holds only while the store has the very object that was sent. It
    // must run before the next line, which changes the draft.
    if (customSettings === settings) {
      // The capped number goes in before the cache is updated and the draft is moved, so both
      // follow the value that was sent.
      setCustomSettings('maxInstantGuestCount', maxInstantGuestCount);
      updateCacheForListing();
      moveToIncomingSettings();
    }
    // True even when the store was left alone, since the server has the rules.
    return true;
  };
}

/**
 * Takes the settings as an argument and never reads the store, so the events describe what was
 * saved even if the store has moved on.
 */
function trackSaved(settings: ListingSettings) {
  const { advanceBookingNotice, bookingBufferTime, futureBookingLimit, isInstantBook } = settings;
  const { listingType, maxInstantGuestCount } = settings;
  const listingId = settings.listingId ?? undefined;
  const enteredFrom = EnteredFrom.HostExistingListingManagement;
  const [dailyStartTime, dailyEndTime] = readOpeningHours(settings.availableFrom, settings.availableTo);
  trackListingAvailability({
    bufferTime: bookingBufferTime,
    dailyStartTime,
    dailyEndTime,
    enteredFrom,
    listingId,
    listingType,
  });
  const { client } = SegmentService;
  // Both calls on the client are skipped when there is none. The notice is text here and a number
  // in the next event.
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
