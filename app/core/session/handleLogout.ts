import { clientRef } from '@/core/graphql/clientRef';
import { resetHostSelectedListingPrefetch } from '@/core/listings/hostSelectedListing';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { pusher } from '@/core/realtime/pusher';
import { appStore } from '@/core/stores/appStore';
import { useAuthStore } from '@/core/stores/authStore';
import { useCategoryStore } from '@/core/stores/categoryStore';
import { checkoutStore } from '@/core/stores/checkoutStore';
import { useFavoritesStore } from '@/core/stores/favoritesStore';
import { hostAnalyticsStore } from '@/core/stores/hostAnalyticsStore';
import { useHostManageTabDisplayStore } from '@/core/stores/hostManageTabDisplayStore';
import { hostSettingsStore } from '@/core/stores/hostSettingsStore';
import { listingStore } from '@/core/stores/listingStore';
import { onboardingStore } from '@/core/stores/onboardingStore';
import { usePartnershipStore } from '@/core/stores/partnershipStore';
import { clearPromotionUnlockedSheetPending } from '@/core/stores/promotionUnlockedSheet';
import { referralMilestonesStore } from '@/core/stores/referralMilestonesStore';
import { searchFilterStore } from '@/core/stores/searchFilterStore';
import { spaceTypesBarVisibilityStore } from '@/core/stores/spaceTypesBarVisibilityStore';
import { useToDoStore } from '@/core/stores/toDoStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { deleteCachedQueryData } from './cachedQuery';
import { setGhostUserStatus } from './ghostUser';
import { forgetStoredValues } from './storedValues';
import { updateBadgeCount } from './updateBadgeCount';

/** Ends the session on this device, at once and without a word to the server. */
export function handleLogout() {
  const userId = userStore.getState().user?.id;
  if (userId) void clearPromotionUnlockedSheetPending(userId);
  void pusher.dispose();
  resetStores();

  // The next person on this phone must not be answered from what the last one loaded.
  clientRef.client?.clearStore().catch(() => {});
  void deleteCachedQueryData();
  setGhostUserStatus(false).catch(() => {});
  void forgetStoredValues();

  updateBadgeCount(false);
  RootNavigation.resetTo('IntroScreen');
}

/** Every store that holds something of the user. Searches, filter definitions and sheets belong to the device. */
function resetStores() {
  appStore.getState().reset();
  userStore.getState().reset();
  useAuthStore.getState().reset();
  listingStore.getState().reset();
  useHostManageTabDisplayStore.getState().reset();
  useCategoryStore.getState().reset();
  searchFilterStore.getState().reset();
  spaceTypesBarVisibilityStore.getState().reset();
  onboardingStore.getState().reset();
  hostSettingsStore.getState().reset();
  hostAnalyticsStore.getState().reset();
  resetHostSelectedListingPrefetch();
  useFavoritesStore.getState().reset();
  useToDoStore.getState().reset();
  checkoutStore.getState().resetStore();
  useTodayTabStore.getState().reset();
  usePartnershipStore.getState().reset();
  referralMilestonesStore.getState().reset();
}
