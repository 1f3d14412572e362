import { searchStore } from '@/core/stores/searchStore';
import { removeStoredCopy } from '@/core/stores/storedCopies';
import { todayTabStoreRestored, useTodayTabStore } from '@/core/stores/todayTabStore';

/** A visitor who has moved would go on searching around their former home, where the new marketplace has nothing. */
export async function forgetFormerRegion() {
  searchStore.getState().reset();
  removeStoredCopy('all-search-filters-storage').catch(() => {});
  // A late restore would bring the place back.
  await todayTabStoreRestored;
  useTodayTabStore.setState({ location: undefined });
}
