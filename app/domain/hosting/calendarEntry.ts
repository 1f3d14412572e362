import { nextLinkHandlingID } from '@/core/links/linkNavigation';
import type { RouteEntry } from '@/core/navigation/RouteEntry';
import { appStore } from '@/core/stores/appStore';

type Options = { fromHostingTab?: boolean; enteredFrom?: string };

/**
 * The host's calendar of a listing, which is a tab until the Pro tab takes its place. To be made for each press: one that
 * is open already turns back to the listing only for a new visit.
 */
export function calendarEntry(
  poolId: string | undefined,
  options?: Options,
  hasProTab = appStore.getState().proTab,
): RouteEntry {
  const params = { poolId, isTab: false, linkHandlingID: nextLinkHandlingID(), ...options };
  return hasProTab
    ? { navigationKey: 'CalendarScreen', navigationParams: params }
    : { navigationKey: 'HostView', navigationParams: { screen: 'CalendarTab', params } };
}
