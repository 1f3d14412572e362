/*
 * Maps each checklist item to the screen that shows its setting, for one listing. The calendar's
 * entry depends on the app store at the moment of the call, so resolve at the press and do not
 * keep the result.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { AvailabilitySettingsForwardScreen } from '@/core/enums/availability';
import type { WakeupChecklistItemName } from '@/core/enums/manage';
import type { RouteEntry } from '@/core/navigation/RouteEntry';
import { calendarEntry } from '@/domain/hosting/calendarEntry';

/** Where each item of a listing's wake-up checklist is looked at, by its name. */
export function hostWakeUpNavigatorResolver(listingId: string): Partial<Record<string, RouteEntry>> {
  const settings = (forwardScreen: AvailabilitySettingsForwardScreen): RouteEntry => ({
    navigationKey: 'AvailabilitySettings',
    navigationParams: { listingId, isEditing: true, forwardScreen },
  });

  // `satisfies` makes the compiler ask for an entry for each known item name. The looser return
  // type makes callers handle a name that has none.
  return {
    ReviewAdvancedAvailabilitySettings: settings(AvailabilitySettingsForwardScreen.ReservationOnboarding),
    ReviewCalendar: calendarEntry(listingId, { enteredFrom: EnteredFrom.HostExistingListingManagement }),
    ReviewGeneralAvailabilitySettings: settings(AvailabilitySettingsForwardScreen.AvailabilityOnboarding),
    ReviewNotificationSetting: { navigationKey: 'EditNotifications' },
    ReviewStickers: {
      navigationKey: 'DynamicForm',
      navigationParams: { screen: 'space-features', listingId },
    },
  } satisfies Record<WakeupChecklistItemName, RouteEntry>;
}
