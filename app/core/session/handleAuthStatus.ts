import { SegmentService } from '@/core/analytics/SegmentService';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { waitOutOutage } from '@/core/graphql/connectionStore';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { appSnapshot, appStore } from '@/core/stores/appStore';
import { userSnapshot, userStore } from '@/core/stores/userStore';
import { trackingConsent } from '@/platform/trackingConsent';
import { getAccessToken, setAccessToken } from './accessToken';
import { handleLogout } from './handleLogout';
import { refreshUser } from './refreshUser';

/**
 * Decides whether there is a session and opens the first screen. After a `freshLogin` the caller navigates.
 * Rejects, without navigating, when there is a token but its user can be neither restored nor fetched.
 */
export async function handleAuthStatus(client: GraphQLClient, freshLogin = false) {
  const hasSignedOut = watchSession();
  const [token, consent] = await Promise.all([
    getAccessToken(),
    trackingConsent.read().catch(() => ({ granted: false, canAsk: false })),
    userSnapshot.restored,
    appSnapshot.restored,
  ]);
  if (consent.granted) SegmentService.initAdvertisingId();

  // The app was closed between the end of a session and its sign-out.
  if (!token && !freshLogin && userStore.getState().user) handleLogout();

  if (token || freshLogin) {
    if (token && freshLogin) await setAccessToken(token);
    await loadUser(client);
    if (freshLogin) return;
    // The session may have ended while the user was on its way.
    if (!hasSignedOut()) {
      whereabouts.openHome(appStore.getState().appView === 'host' ? 'host' : 'guest');
      return;
    }
  }
  appStore.getState().handleAppView('guest');
  RootNavigation.navigate('IntroScreen', { askForConsent: consent.canAsk });
}

async function loadUser(client: GraphQLClient) {
  const hasUser = () => !!userStore.getState().user?.id;
  const hasSignedOut = watchSession();
  // With a user at hand the app can go on: only the refresh, or the copy on the device, has failed.
  if (hasUser()) {
    refreshUser(client, ownErrors).catch(async () => {
      await waitOutOutage();
      if (!hasSignedOut()) await refreshUser(client, ownErrors).catch(() => {});
    });
    return;
  }
  await refreshUser(client, ownErrors).catch((error) => {
    if (!hasUser()) throw error;
  });
}
