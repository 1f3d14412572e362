import type { RouteEntry } from '@/core/navigation/RouteEntry';
import { isFirstGeneration } from '@/core/stores/appStore';

/** Only the first generation of the host's tabs has one for the profile, which holds the payouts. */
export function profileEntry(): RouteEntry {
  const navigationParams = isFirstGeneration()
    ? ({ screen: 'ProfileTab' } as const)
    : ({ screen: 'HostHomeTab', params: { screen: 'ProfileScreen', initial: false } } as const);
  return { navigationKey: 'HostView', navigationParams };
}
