import { AppState } from 'react-native';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { connectionStore, onReconnect } from '@/core/graphql/connectionStore';
import { LinkHandler } from '@/core/links/LinkHandler';
import { setRootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { BrazeService } from '@/core/notifications/BrazeService';
import { endFormerPushes } from '@/core/notifications/formerPushes';
import { getAccessToken } from '@/core/session/accessToken';
import { handleAuthStatus } from '@/core/session/handleAuthStatus';
import type { RootNavigationRef } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { monitoring } from '@/platform/monitoring';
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

/**
 * The sign-in check. When the user of a stored token cannot be loaded, the intro screen opens and the token
 * is kept: after an outage the check runs again by itself.
 */
async function openFirstScreen(
  client: GraphQLClient,
  navigation: RootNavigationRef,
  isSecondAttempt = false,
) {
  try {
    await handleAuthStatus(client);
    return;
  } catch {
    // A navigator that has been replaced meanwhile runs a check of its own.
    if (!navigation.isReady()) return;
  }
  if (!whereabouts.hasFirstScreen()) navigation.navigate('IntroScreen');

  // A token that the server refused is gone by now, and its own message is on the way.
  if (!(await getAccessToken())) return;

  await connectionStore.getState().retry();
  const isConnected = connectionStore.getState().status === 'connected';
  if (isConnected && isSecondAttempt) {
    showToast({ type: ToastTypes.API_ERROR, text1: "We couldn't load your account. Please login again." });
    return;
  }
  const tryAgain = async () => {
    if (navigation.isReady() && !userStore.getState().user)
      await openFirstScreen(client, navigation, isConnected);
  };
  // An outage may have ended since the user was asked for.
  if (isConnected) return tryAgain();
  const stopListening = onReconnect(() => {
    stopListening();
    void tryAgain();
  });
}

/** The pushes of somebody who signed out end before those of the next user begin. */
function passOnPushes({ unlessKnown = false } = {}) {
  void endFormerPushes();
  if (userStore.getState().user) void LinkHandler.handleDeviceToken({ unlessKnown });
}

/** Does again what got lost. Until the start has had its own turn, nothing has. */
function catchUpOnPushes() {
  if (LinkHandler.authBootstrapComplete) passOnPushes({ unlessKnown: true });
}

/**
 * Whoever signs in while the app runs gets pushes and cards from then on, not only from the next start. What fails
 * is done again with the next connection, and at each return to the app.
 */
export function startPushesAtSignIn() {
  onReconnect(catchUpOnPushes);
  AppState.addEventListener('change', (state) => {
    if (state === 'active') catchUpOnPushes();
  });
  userStore.subscribe(({ user }, previous) => {
    if (Boolean(user) === Boolean(previous.user)) return;
    if (!user) BrazeService.reset();
    if (!LinkHandler.authBootstrapComplete) return;
    if (user) passOnPushes();
    BrazeService.startListeningForContent();
  });
}
