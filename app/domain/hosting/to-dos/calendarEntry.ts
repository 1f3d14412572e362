import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { appStore } from '@/core/stores/appStore';
import type { RouteEntry } from './RouteEntry';

/** The host's calendar of a listing, which is a tab until the Pro tab takes its place. */
export function calendarEntry(listingId: string, more?: { fromHostingTab?: boolean }): RouteEntry {
  const params = {
    enteredFrom: EnteredFrom.HostExistingListingManagement,
    isTab: false,
    poolId: listingId,
    ...more,
  };
  return appStore.getState().proTab
    ? { navigationKey: 'CalendarScreen', navigationParams: params }
    : { navigationKey: 'HostView', navigationParams: { screen: 'CalendarTab', params } };
}
