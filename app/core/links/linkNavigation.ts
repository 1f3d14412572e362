import { CommonActions } from '@react-navigation/native';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { type AppView, appStore, type RootNavigationRef } from '@/core/stores/appStore';

const VIEW_ROUTES = { guest: 'GuestView', host: 'HostView' } as const;

let navigation: RootNavigationRef | undefined;
let stopFollowing: (() => void) | undefined;
const waiting = new Set<() => void>();

/** Links go to this navigator from now on, also those that were waiting for the one before it. */
export function followNavigator(next: RootNavigationRef) {
  const recheck = () => {
    for (const check of waiting) check();
  };
  stopFollowing?.();
  navigation = next;
  stopFollowing = next.addListener('state', recheck);
  recheck();
}

/** The root stack, bottom first; empty between two navigators. */
const openRoutes = () =>
  (navigation?.isReady() ? (navigation.getRootState()?.routes ?? []) : []).map(
    ({ name }) => name as RouteName,
  );

/**
 * Resolves once the sign-in check has opened the navigator's first screen, which would otherwise land on top of
 * a link's, and the root stack meets the condition.
 */
export function whenStackIsUp(condition: (routes: RouteName[]) => boolean = () => true) {
  return new Promise<void>((resolve) => {
    function check() {
      const routes = openRoutes();
      if (routes.every((name) => name === 'SplashScreen') || !condition(routes)) return;
      waiting.delete(check);
      resolve();
    }
    waiting.add(check);
    check();
  });
}

/** A route that is open already forgets its parameters: they were about another listing or booking. */
export function openScreen<Name extends RouteName>(name: Name, params: RootRoutes[Name]) {
  navigation?.dispatch(CommonActions.navigate(name, params, { merge: false }));
}

/** Makes this the app's view. With a tab, that tab comes to the front; without, what is open on the view stays. */
export function openView<View extends AppView>(view: View, tab?: RootRoutes[(typeof VIEW_ROUTES)[View]]) {
  const name = VIEW_ROUTES[view];
  const routes = openRoutes();
  appStore.getState().handleAppView(view);

  if (routes.includes(VIEW_ROUTES[view === 'host' ? 'guest' : 'host'])) {
    // The back button must not lead into the view that was left.
    navigation?.resetRoot({ index: 0, routes: [{ name, params: tab }] });
    // The home tab that would have done this may be gone before it has.
    hideSplashAfterPaint();
  } else if (tab || !routes.includes(name)) {
    openScreen(name, tab as RootRoutes[typeof name]);
  }
}
