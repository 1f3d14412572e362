import { BrazeService } from '@/core/engagement/BrazeService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { LinkHandler } from '@/core/links/LinkHandler';
import { setRootNavigation } from '@/core/navigation/RootNavigation';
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

  if (userStore.getState().user) await LinkHandler.handleDeviceToken();
  await LinkHandler.initNotifications();
  BrazeService.startListeningForContent();
}

/** Who signs in while the app runs gets pushes from then on, not from the next start. */
export function startPushesAtSignIn() {
  userStore.subscribe(({ user }, previous) => {
    if (!user && previous.user) BrazeService.reset();
    if (!user || previous.user || !LinkHandler.authBootstrapComplete) return;
    void LinkHandler.handleDeviceToken();
    BrazeService.startListeningForContent();
  });
}
