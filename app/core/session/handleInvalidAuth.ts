import { delay } from '@/core/delay';
import { UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { cleanUpAccessToken, getAccessToken } from './accessToken';
import { clearWithoutRegion } from './clearWithoutRegion';
import { handleLogout } from './handleLogout';

const SIGN_OUT_DELAY_MS = 500;

let isExpiring = false;
let isPaused = false;

type Answer = { errors?: readonly { message: string }[]; operationName?: string };

/** Ends the session when the server has refused its token. True when this answer started that. */
export function handleInvalidAuth({ errors }: Answer): boolean {
  if (errors?.[0]?.message !== UNAUTHENTICATED || isExpiring || isPaused) return false;
  isExpiring = true;
  hideSplashAfterPaint();
  void expireSession();
  return true;
}

/**
 * For a caller who knows that the server refuses the token, and will sign out itself. Returns the function that ends
 * the pause.
 */
export function pauseSessionExpiry() {
  isPaused = true;
  return () => {
    isPaused = false;
  };
}

async function expireSession() {
  await cleanUpAccessToken();
  await delay(SIGN_OUT_DELAY_MS);
  // A support link that opened the app may have signed somebody in meanwhile.
  if (await getAccessToken()) {
    isExpiring = false;
    return;
  }
  handleLogout();
  await clearWithoutRegion().catch(() => {});
  isExpiring = false;
  showToast({
    type: ToastTypes.API_ERROR,
    text1: 'Session expired, please login again.',
    visibilityTime: 3000,
    isFarewell: true,
  });
}
