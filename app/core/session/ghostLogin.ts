import { clientRef } from '@/core/graphql/clientRef';
import { getErrorMessage, UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { whereabouts } from '@/core/navigation/whereabouts';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { cleanUpAccessToken, setAccessToken } from './accessToken';
import { clearWithoutRegion } from './clearWithoutRegion';
import { setGhostUserStatus } from './ghostUser';
import { handleAuthStatus } from './handleAuthStatus';
import { handleLogout } from './handleLogout';

let lastLogin = Promise.resolve();

/**
 * Signs somebody of support in as the owner of this (already decoded) token. Never rejects: after a failure
 * nobody is signed in, and a toast says why.
 */
export function ghostLogin(accessToken: string): Promise<void> {
  // One at a time, or the failure of one would remove the token of the next.
  lastLogin = lastLogin.then(async () => {
    showToast({ type: ToastTypes.TOAST_LOADING, text1: 'Ghosting into account...', autoHide: false });
    try {
      await switchAccount(accessToken);
      hideToast();
    } catch (error) {
      await forgetAccount();
      const text1 = getErrorMessage(error);
      // A refused token ends as an expired session, which has its own message.
      if (text1 === UNAUTHENTICATED) hideToast();
      else showToast({ type: ToastTypes.API_ERROR, text1 });
    }
  });
  return lastLogin;
}

async function switchAccount(accessToken: string) {
  handleLogout();
  await clearWithoutRegion().catch(() => {});
  // The flag first: no request may carry this token as if its owner had sent it.
  await setGhostUserStatus(true);
  await setAccessToken({ accessToken });
  if (clientRef.client) await handleAuthStatus(clientRef.client, true);

  const { user } = userStore.getState();
  if (!user) throw new Error('The token brought no user.');
  const view = user.role === 'Host' ? 'host' : 'guest';
  // The new user's flags may restart the navigator, which then opens the stored view.
  appStore.getState().handleAppView(view);
  whereabouts.openHome(view);
}

async function forgetAccount() {
  await cleanUpAccessToken();
  await setGhostUserStatus(false).catch(() => {});
}
