import { allSearchFiltersStoreRestored } from '@/core/stores/allSearchFiltersStore';
import { appSnapshot } from '@/core/stores/appStore';
import { referralMilestonesStoreRestored } from '@/core/stores/referralMilestonesStore';
import { searchStoreRestored } from '@/core/stores/searchStore';
import { sheetsStoreRestored } from '@/core/stores/sheetsStore';
import { toDoStoreRestored } from '@/core/stores/toDoStore';
import { todayTabStoreRestored } from '@/core/stores/todayTabStore';
import { userSnapshot } from '@/core/stores/userStore';

/**
 * A store reads its stored copy when its module is first used. Left to a screen, the copy would land after that
 * screen's first change and undo it; so every persisted store is named here.
 */
export const restoreStores = () =>
  Promise.all([
    appSnapshot.restored,
    userSnapshot.restored,
    searchStoreRestored,
    allSearchFiltersStoreRestored,
    referralMilestonesStoreRestored,
    sheetsStoreRestored,
    toDoStoreRestored,
    todayTabStoreRestored,
  ]);
