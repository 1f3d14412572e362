import { clientRef } from '@/core/graphql/clientRef';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { deleteCachedQueryData } from './cachedQuery';
import { setGhostUserStatus } from './ghostUser';
import { updateBadgeCount } from './updateBadgeCount';

/** Ends the session on this device, at once. Every store that holds something of the user is reset here. */
export function handleLogout() {
  appStore.getState().reset();
  userStore.getState().reset();

  // The next person on this phone must not be answered from what the last one loaded.
  clientRef.client?.clearStore().catch(() => {});
  void deleteCachedQueryData();
  setGhostUserStatus(false).catch(() => {});

  updateBadgeCount(false);
  RootNavigation.resetTo('IntroScreen');
}
