/*
 * Builds the options of the managed space's tab from the listing type name in the store, so the
 * tab is renamed when that changes.
 */
import { useHostManageTabDisplayStore } from '@/domain/hosting/manage/hostManageTabDisplayStore';
import { withDebugMenu } from '@/screens/App/debug/withDebugMenu';
import { getManageTabDisplay } from '@/screens/App/host/manage-listing/tab/getManageTabDisplay';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';

/** The last tab is named after the space that the host manages. */
export function useManageTabOptions() {
  const { label, icon } = getManageTabDisplay(useHostManageTabDisplayStore((state) => state.listingTypeName));
  // Only the house has separate resting and focused drawings. Another icon serves for both states.
  const drawings = icon === 'house-line' ? tabDrawings.manage : { resting: icon, focused: icon };
  return withDebugMenu(tabOptions(label, drawings));
}
