import { clientRef } from '@/core/graphql/clientRef';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { deletePushToken } from '@/core/notifications/formerPushes';
import { pusher } from '@/core/realtime/pusher';
import { emptyUserStores } from '@/core/stores/createUserStore';
import { zendeskService } from '@/core/zendeskService';
import { localNotifications } from '@/platform/localNotifications';
import { webView } from '@/platform/webView';
import { cleanUpAccessToken } from './accessToken';
import { deleteCachedQueryData } from './cachedQuery';
import { setGhostUserStatus } from './ghostUser';
import { forgetStoredValues } from './storedValues';
import { updateBadgeCount } from './updateBadgeCount';

/** Ends the session on this device, at once and without a word to the server. */
export function handleLogout() {
  // First, so that whatever the emptied stores set off belongs to the next session.
  void cleanUpAccessToken();
  void pusher.dispose();
  emptyUserStores();

  // The next person on this phone must not be answered from what the last one loaded.
  clientRef.client?.clearStore().catch(() => {});
  void deleteCachedQueryData();
  setGhostUserStatus(false).catch(() => {});
  void forgetStoredValues();
  void zendeskService.endSession();
  webView.clearCookies();

  // Nor may the last one's notifications stay, or more of them come.
  void deletePushToken();
  localNotifications.dismissAll().catch(() => {});
  updateBadgeCount(false);
  RootNavigation.resetTo('IntroScreen');
}
