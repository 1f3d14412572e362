/*
 * Passes the splash calls to Expo; a failed `hold` is swallowed rather than left as an unhandled
 * rejection.
 */
import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './types';

export const splash: Splash = {
  hold: () => void preventAutoHideAsync().catch(() => {}),
  hide,
  isInPage: false,
};
