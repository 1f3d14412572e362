import type { RouteEntry } from '@/core/navigation/RouteEntry';
import { appStore } from '@/core/stores/appStore';

type Options = { fromHostingTab?: boolean; enteredFrom?: string };

/** The host's calendar of a listing, which is a tab until the Pro tab takes its place. */
export function calendarEntry(
  poolId: string | undefined,
  options?: Options,
  hasProTab = appStore.getState().proTab,
): RouteEntry {
  const params = { poolId, isTab: false, ...options };
  return hasProTab
    ? { navigationKey: 'CalendarScreen', navigationParams: params }
    : { navigationKey: 'HostView', navigationParams: { screen: 'CalendarTab', params } };
}
