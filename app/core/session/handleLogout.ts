import { setGhostUserStatus } from '@/core/credentials/ghostUser';
import { clientRef } from '@/core/graphql/clientRef';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { pusher } from '@/core/realtime/pusher';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { hostAnalyticsStore } from '@/domain/hosting/hostAnalyticsStore';
import { useHostManageTabDisplayStore } from '@/domain/hosting/hostManageTabDisplayStore';
import { resetHostSelectedListingPrefetch } from '@/domain/hosting/hostSelectedListing';
import { listingStore } from '@/domain/hosting/listingStore';
import { clearPromotionUnlockedSheetPending } from '@/domain/hosting/promotionUnlockedSheet';
import { useToDoStore } from '@/domain/hosting/toDoStore';
import { referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { usePartnershipStore } from '@/domain/search/partnershipStore';
import { searchFilterStore } from '@/domain/search/searchFilterStore';
import { spaceTypesBarVisibilityStore } from '@/domain/search/spaceTypesBarVisibilityStore';
import { useAuthStore } from './authStore';
import { deleteCachedQueryData } from './cachedQuery';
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
