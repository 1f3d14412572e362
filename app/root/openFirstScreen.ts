import type { GraphQLClient } from '@/core/graphql/clientRef';
import { connectionStore, onReconnect } from '@/core/graphql/connectionStore';
import { whereabouts } from '@/core/navigation/whereabouts';
import { getAccessToken } from '@/core/session/accessToken';
import { handleAuthStatus } from '@/core/session/handleAuthStatus';
import type { RootNavigationRef } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/**
 * The sign-in check. When the user of a stored token cannot be loaded, the intro screen opens and the token
 * is kept: after an outage the check runs again by itself.
 */
export async function openFirstScreen(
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
