import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { getAccessToken } from '@/core/credentials/accessToken';
import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import type { RootNavigationRef } from '@/core/stores/appStore';
import { loadSecondScript, useSecondScript } from './secondScript';

/** Fetches the second script: at once for somebody who is signed in, else when the intro screen is up. */
export async function preloadAppScreens() {
  if (!(await getAccessToken())) await splashHidden;
  loadSecondScript();
}

/** The routes of the second script, once it is there. Navigation to one of them waits until then. */
export function useAppScreens(navigation: RootNavigationRef) {
  const renderAppScreens = useSecondScript((script) => script.renderAppScreens);
  const waiting = useRef<NavigationAction[]>([]);

  useEffect(() => {
    if (renderAppScreens) for (const action of waiting.current.splice(0)) navigation.dispatch(action);
  }, [renderAppScreens, navigation]);

  const keepForLater = (action: NavigationAction) => void waiting.current.push(action);
  return { renderAppScreens, onUnhandledAction: renderAppScreens ? undefined : keepForLater };
}
