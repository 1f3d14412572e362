import type { GraphQLClient } from '@/core/graphql/clientRef';
import { onReconnect } from '@/core/graphql/connectionStore';
import { LinkHandler } from '@/core/links/LinkHandler';
import { setRootNavigation } from '@/core/navigation/RootNavigation';
import { BrazeService } from '@/core/notifications/BrazeService';
import { endFormerPushes } from '@/core/notifications/formerPushes';
import type { RootNavigationRef } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { monitoring } from '@/platform/monitoring';
import { openFirstScreen } from './openFirstScreen';
import { openPendingLink } from './openingLink';

/** Hands a navigator that has become ready to the services, and opens its first screen. */
export async function runReadySequence(client: GraphQLClient, navigation: RootNavigationRef) {
  setRootNavigation(navigation);
  LinkHandler.setNavigation({ navigation });
  monitoring.trackViews(navigation);

  await openFirstScreen(client, navigation);
  LinkHandler.markAuthBootstrapComplete();
  // A navigator that has been replaced meanwhile leaves the rest to its successor.
  if (!navigation.isReady()) return;

  await LinkHandler.initListeners();
  openPendingLink();

  await LinkHandler.initNotifications();
  BrazeService.startListeningForContent();
  // Last, and not waited for: a press on a notification must not depend on the push service or the server.
  passOnPushes();
}

/** Those of somebody who signed out end before the next one's begin. */
function passOnPushes() {
  void endFormerPushes();
  if (userStore.getState().user) void LinkHandler.handleDeviceToken();
}

/**
 * Who signs in while the app runs gets pushes from then on, not from the next start. Who signed out without a
 * connection gets none as soon as there is one.
 */
export function startPushesAtSignIn() {
  onReconnect(() => void endFormerPushes());
  userStore.subscribe(({ user }, previous) => {
    if (!user && previous.user) BrazeService.reset();
    if (!user || previous.user || !LinkHandler.authBootstrapComplete) return;
    passOnPushes();
    BrazeService.startListeningForContent();
  });
}
