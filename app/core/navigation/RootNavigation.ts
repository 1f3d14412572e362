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

function forward<Name extends 'navigate' | 'dispatch' | 'setParams'>(name: Name) {
  return ((...args: unknown[]) => {
    const ref = current();
    if (ref) Reflect.apply(ref[name], ref, args);
  }) as RootNavigationRef[Name];
}

let routesReset = 0;

type ResetRoute = { name: string; key?: string };

/** The router would give a route its key only when it is drawn, and until then nobody could tell which is in front. */
const withKeys = <State extends { routes: readonly ResetRoute[] }>(state: State): State => ({
  ...state,
  routes: state.routes.map((route) => ({
    ...route,
    key: route.key ?? `${route.name}-reset-${++routesReset}`,
  })),
});

/** Navigation for code that is no screen. Calls made before the root navigator is ready are dropped. */
export const RootNavigation = {
  navigate: forward('navigate'),
  dispatch: forward('dispatch'),
  setParams: forward('setParams'),
  reset: ((state: Parameters<RootNavigationRef['reset']>[0]) =>
    current()?.reset(withKeys(state) as typeof state)) as RootNavigationRef['reset'],
  /** Makes this route the only one. */
  resetTo: (name: RouteName) => current()?.resetRoot(withKeys({ index: 0, routes: [{ name }] })),
  /** The root stack, bottom first. To decide something by it, ask `whereabouts`. */
  openRoutes: () => current()?.getRootState()?.routes ?? [],
  goBack: () => current()?.goBack(),
  canGoBack: () => current()?.canGoBack() ?? false,
};
