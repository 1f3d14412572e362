import { CommonActions } from '@react-navigation/native';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { VIEW_ROUTES } from '@/core/navigation/stackRules';
import { whereabouts } from '@/core/navigation/whereabouts';
import { type AppView, appStore } from '@/core/stores/appStore';

/** A route that is open already forgets its parameters: they were about another listing or booking. */
export function openScreen<Name extends RouteName>(name: Name, params: RootRoutes[Name]) {
  whereabouts.putViewBeneath();
  RootNavigation.dispatch(CommonActions.navigate(name, params, { merge: false }));
  // The home tab that would have done this may never be drawn.
  hideSplashAfterPaint();
}

/** Makes this the app's view. With a tab, that tab comes to the front; without, what is open on the view stays. */
export function openView<View extends AppView>(view: View, tab?: RootRoutes[(typeof VIEW_ROUTES)[View]]) {
  const name = VIEW_ROUTES[view];
  appStore.getState().handleAppView(view);

  if (view !== (whereabouts.view() ?? 'guest')) {
    // The back button must not lead into the view that was left.
    RootNavigation.reset({ index: 0, routes: [{ name, params: tab }] });
    hideSplashAfterPaint();
  } else if (tab) {
    openScreen(name, tab as RootRoutes[typeof name]);
  }
}
