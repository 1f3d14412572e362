import { todayTabStoreRestored } from '@/core/notifications/todayTabStore';
import { appSnapshot } from '@/core/stores/appStore';
import { searchStoreRestored } from '@/core/stores/searchStore';
import { sheetsStoreRestored } from '@/core/stores/sheetsStore';
import { userSnapshot } from '@/core/stores/userStore';
import { toDoStoreRestored } from '@/domain/hosting/toDoStore';
import { referralMilestonesStoreRestored } from '@/domain/referrals/referralMilestonesStore';
import { allSearchFiltersStoreRestored } from '@/domain/search/allSearchFiltersStore';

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
