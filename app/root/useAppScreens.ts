import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { create } from 'zustand';
import { getAccessToken } from '@/core/session/accessToken';
import { splashHidden } from '@/core/startup/hideSplashAfterPaint';
import type { RootNavigationRef } from '@/core/stores/appStore';
import type { RenderAppScreens } from './renderAppScreens';

const RETRY_MS = 2000;

const useScript = create<{ renderAppScreens?: RenderAppScreens }>(() => ({}));

function load() {
  import('./renderAppScreens').then(
    ({ renderAppScreens }) => useScript.setState({ renderAppScreens }),
    () => setTimeout(load, RETRY_MS),
  );
}

/** Fetches the second script: at once for somebody who is signed in, else when the intro screen is up. */
export async function preloadAppScreens() {
  if (!(await getAccessToken())) await splashHidden;
  load();
}

/** The routes of the second script, once it is there. Navigation to one of them waits until then. */
export function useAppScreens(navigation: RootNavigationRef) {
  const renderAppScreens = useScript((state) => state.renderAppScreens);
  const waiting = useRef<NavigationAction[]>([]);

  useEffect(() => {
    if (renderAppScreens) for (const action of waiting.current.splice(0)) navigation.dispatch(action);
  }, [renderAppScreens, navigation]);

  const keepForLater = (action: NavigationAction) => void waiting.current.push(action);
  return { renderAppScreens, onUnhandledAction: renderAppScreens ? undefined : keepForLater };
}
