import { appStore, type RootNavigationRef } from '@/core/stores/appStore';
import type { RouteName } from './routes';

const listeners = new Set<() => void>();

function notify() {
  for (const listener of listeners) listener();
}

export function setRootNavigation(navigationRef: RootNavigationRef) {
  appStore.setState({ navigationRef });
  navigationRef.addListener('state', notify);
  notify();
}

/** Follows the root navigator and those that take its place. Returns the function that ends it. */
export function onStackChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function current() {
  const ref = appStore.getState().navigationRef;
  return ref?.isReady() ? ref : undefined;
}

function forward<Name extends 'navigate' | 'dispatch' | 'setParams' | 'reset'>(name: Name) {
  return ((...args: unknown[]) => {
    const ref = current();
    if (ref) Reflect.apply(ref[name], ref, args);
  }) as RootNavigationRef[Name];
}

/** Navigation for code that is no screen. Calls made before the root navigator is ready are dropped. */
export const RootNavigation = {
  navigate: forward('navigate'),
  dispatch: forward('dispatch'),
  setParams: forward('setParams'),
  reset: forward('reset'),
  /** Makes this route the only one. */
  resetTo: (name: RouteName) => current()?.resetRoot({ index: 0, routes: [{ name }] }),
  /** The root stack, bottom first. To decide something by it, ask `whereabouts`. */
  openRoutes: () => current()?.getRootState()?.routes ?? [],
  goBack: () => current()?.goBack(),
  canGoBack: () => current()?.canGoBack() ?? false,
};
