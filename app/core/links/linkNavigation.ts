import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { byLink, VIEW_ROUTES } from '@/core/navigation/stackRules';
import { whereabouts } from '@/core/navigation/whereabouts';
import { type AppView, appStore } from '@/core/stores/appStore';

let linksHandled = 0;
/** Screens apply a link's parameters once for each of these. */
export const nextLinkHandlingID = () => ++linksHandled;

function open(action: NavigationAction) {
  whereabouts.putViewBeneath();
  RootNavigation.dispatch(action);
  // The home tab that would have done this may never be drawn.
  hideSplashAfterPaint();
}

/**
 * On top of what the person is doing, such as a booking, to which the back button returns. If that is the same screen
 * about the same listing or booking, it is only handed the parameters, and keeps its others.
 */
export const openScreen = <Name extends RouteName>(name: Name, params: RootRoutes[Name]) =>
  open(byLink(CommonActions.navigate(name, params, { merge: true, pop: false })));

type NestedTab = { screen: string; params: { screen: string; params?: object } };

/**
 * Spelled out as a state: a navigator that is yet to be drawn would show a screen given with `initial: false`, but
 * lack it in its state.
 */
const withScreenBeneath = ({ screen, params: top }: NestedTab, beneath: string) => ({
  routes: [
    {
      name: screen,
      state: { index: 1, routes: [{ name: beneath }, { name: top.screen, params: top.params }] },
    },
  ],
});

/**
 * Makes this the app's view. With a tab, that tab comes to the front, and what lies on the tabs is closed. Without one,
 * whoever is doing something stays where they are, also in the other view: a screen is about to open on top of that.
 */
export function openView<View extends AppView>(
  view: View,
  tab?: RootRoutes[(typeof VIEW_ROUTES)[View]],
  /** The first screen of the tab's stack, where the one to open lies on top of it. */
  beneath?: string,
) {
  if (!tab && whereabouts.coveredView()) return;
  const name = VIEW_ROUTES[view];
  appStore.getState().handleAppView(view);

  if (view !== (whereabouts.view() ?? 'guest')) {
    // The back button must not lead into the view that was left.
    const route = beneath
      ? { name, state: withScreenBeneath(tab as NestedTab, beneath) }
      : { name, params: tab };
    RootNavigation.reset({ index: 0, routes: [route] });
    hideSplashAfterPaint();
  } else if (tab) {
    open(CommonActions.navigate(name, tab, { merge: false, pop: true }));
  }
}
