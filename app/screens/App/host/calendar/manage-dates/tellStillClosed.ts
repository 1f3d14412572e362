/*
 * Shows an alert if a change was to open days for booking but their schedule still says they are
 * unavailable. The cause is looked up in the calendar store and matched with a reason and a
 * settings screen; without a single known cause, a general sentence stands in. The second button
 * leads to the settings.
 */
import {
  AvailabilitySettingsForwardScreen as ForwardScreen,
  ListingAvailabilityStatus,
  UnavailabilitySource,
} from '@/core/enums/availability';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { systemAlert } from '@/platform/systemAlert';
import { calendarStore } from '@/screens/App/host/calendar/calendarStore';
import type { DetailedSchedule, OverrideInput } from '@/screens/App/host/calendar/scheduleDocuments';

/**
 * Partial, since a source without an entry here gets the general sentence.
 */
const CLOSERS: Partial<Record<UnavailabilitySource, { reason: string; forwardScreen: ForwardScreen }>> = {
  [UnavailabilitySource.AVAILABLE_DAYS]: {
    reason: 'Guests can book on your open days only.',
    forwardScreen: ForwardScreen.AvailabilityOnboarding,
  },
  [UnavailabilitySource.FUTURE_BOOKING_LIMIT]: {
    reason: "Guests can't book that far ahead yet.",
    forwardScreen: ForwardScreen.ReservationOnboarding,
  },
  [UnavailabilitySource.PAUSED]: {
    reason: 'Your listing is off season then.',
    forwardScreen: ForwardScreen.ListingStatus,
  },
};

/** Instant Book, on or off, opens no day that the listing's settings close: says so, with the way to them. */
export function tellStillClosed(
  { availabilityStatus }: DetailedSchedule,
  { listingId, days, listingStatus }: OverrideInput,
  onNavigateBack: () => void,
) {
  const isToOpen = listingStatus === 'INSTANT_BOOK' || listingStatus === 'REQUEST_BOOK';
  // Partly available days raise no alert.
  if (!isToOpen || availabilityStatus !== ListingAvailabilityStatus.UNAVAILABLE) return;

  const { summaries } = calendarStore.getState();
  // The set keeps each source once: two paused days leave others empty, while a paused day and one
  // beyond the booking limit don't. A day without a summary adds undefined, which counts as a
  // source of its own.
  const [source, ...others] = new Set(days.map((day) => summaries[day]?.unavailabilitySource));
  const closer = source && others.length === 0 ? CLOSERS[source] : undefined;

  systemAlert.show(
    days.length > 1 ? 'These dates stay closed' : 'This date stays closed',
    closer?.reason ?? 'Your availability settings decide when guests can book.',
    [
      { text: 'Not now', style: 'cancel' },
      {
        text: 'Change settings',
        // Without a closer, forwardScreen is undefined and the settings open with no particular
        // screen named.
        onPress: () =>
          RootNavigation.navigate('AvailabilitySettings', {
            listingId,
            forwardScreen: closer?.forwardScreen,
            onNavigateBack,
          }),
      },
    ],
    { cancelable: true },
  );
}
