import { CommonActions, StackActions } from '@react-navigation/native';
import { type AppView, appStore } from '@/core/stores/appStore';
import { isAboutSame } from './isAboutSame';
import { onStackChange, RootNavigation } from './RootNavigation';
import type { RootRoutes, RouteName } from './routes';
import * as rules from './stackRules';

const stack = () => RootNavigation.openRoutes();

function replaceStack(routes: rules.Routes) {
  if (routes.length > 0) RootNavigation.reset({ index: routes.length - 1, routes } as never);
}

/**
 * Where the person is, and whether they may leave. Only this reads the root stack, which is empty between two
 * navigators.
 */
export const whereabouts = {
  hasFirstScreen: () => rules.hasFirstScreen(stack()),
  view: () => rules.viewOf(stack()),
  isSigningIn: () => rules.isSigningIn(stack()),
  signInSteps: () => rules.signInSteps(stack()),
  mayGoBack: () => RootNavigation.canGoBack() && rules.mayGoBack(stack()),
  tab: () => rules.tabOf(stack()),
  /** The view on whose tabs something lies, which a way to one of them would close. */
  coveredView: () => (rules.viewOf(stack().slice(-1)) ? undefined : whereabouts.view()),
  /** Whether nothing but the tabs lies beneath the screen in front, apart from screens that may be closed. */
  liesOnTabs(mayClose: readonly RouteName[] = []) {
    const beneath = stack().slice(0, -1);
    return !!rules.viewOf(beneath.filter(({ name }) => !mayClose.includes(name as RouteName)).slice(-1));
  },
  /** Changes when another screen comes to the front. */
  frontKey: () => stack().at(-1)?.key,
  isAtStep: (isStep: rules.IsStep) => stack().slice(-1).some(isStep),
  /** Whether this screen is in front, and about the same thing. */
  isInFront(name: RouteName, params?: object) {
    const front = stack().at(-1);
    return front?.name === name && isAboutSame(name, front.params, params);
  },

  /**
   * Tells from now on whether the person has gone to another screen or tab. Whatever opens something after a wait asks
   * it first. Nobody has left because the app asks by itself where they are.
   */
  watch() {
    const front = () => stack().findLast(({ name }) => name !== 'UserLocation')?.key;
    const key = front();
    let tab = whereabouts.tab();
    // A view that is yet to be drawn has none.
    if (!tab && whereabouts.view())
      void whereabouts.when(() => !!whereabouts.tab()).then(() => (tab = whereabouts.tab()));
    return () => key !== front() || tab !== whereabouts.tab();
  },

  /** Resolves as soon as the condition holds, in this navigator or a later one. */
  when: (condition: () => boolean) =>
    new Promise<void>((resolve) => {
      const stop = onStackChange(check);
      function check() {
        if (!condition()) return;
        stop();
        resolve();
      }
      check();
    }),

  /** Readies the stack for a link's screen: a view beneath it, the guest's if none is open, and no sign-in flow. */
  putViewBeneath() {
    const view = whereabouts.view();
    if (!view) appStore.getState().handleAppView('guest');
    if (!view || whereabouts.isSigningIn()) replaceStack(rules.withView(stack(), view ?? 'guest'));
  },

  /** Opens the view of somebody who turns out to be signed in. A screen that is open already stays on top. */
  openHome(view: AppView) {
    if (whereabouts.hasFirstScreen()) replaceStack(rules.forSignedIn(rules.withView(stack(), view)));
    else RootNavigation.navigate(rules.VIEW_ROUTES[view]);
  },

  /** Opens a screen in place of the steps that led to it, so that nobody returns to what is done. */
  finishSteps<Name extends RouteName>(steps: readonly RouteName[], name: Name, params: RootRoutes[Name]) {
    replaceStack(rules.inPlaceOf(stack(), steps, { name, params: params as object }));
  },

  /**
   * Like `finishSteps`, for one flow of several. What has been opened on top of its steps stays there, and whoever has
   * left them is not led back.
   */
  finishFlow<Name extends RouteName>(isStep: rules.IsStep, name: Name, params: RootRoutes[Name]) {
    if (!stack().some(isStep)) return;
    replaceStack(rules.beneathOthers(stack(), isStep, { name, params: params as object }));
  },

  /**
   * Like `finishFlow`, for a screen that may have opened the steps itself. Then it is returned to. Steps that
   * are given by their names are left whatever they are about, or only the one that has the key.
   */
  returnFrom<Name extends RouteName>(
    steps: readonly RouteName[] | rules.IsStep,
    name: Name,
    params: RootRoutes[Name],
    only?: string,
  ) {
    const isStep: rules.IsStep = (route) =>
      (typeof steps === 'function' ? steps(route) : steps.includes(route.name as RouteName)) &&
      (!only || route.key === only);
    if (!stack().some(isStep)) return;
    replaceStack(rules.backFrom(stack(), isStep, { name, params: params as object }));
  },

  /** Closes the steps in front. That leads to a tab, unless they were opened over something that this would close. */
  leaveFlow(isStep: rules.IsStep, openTab: () => unknown) {
    const beneath = stack().slice(0, stack().findLastIndex((route) => !isStep(route)) + 1);
    if (rules.viewOf(beneath.slice(-1))) return openTab();
    return RootNavigation.dispatch(StackActions.pop(stack().length - beneath.length));
  },

  /** Changes what the open screens of these names were opened with, where that fits. */
  updateParams(names: readonly RouteName[], params: object, fits: (current: object, key: string) => boolean) {
    for (const { name, key, params: current = {} } of stack()) {
      if (key && names.includes(name as RouteName) && fits(current, key)) {
        RootNavigation.dispatch({ ...CommonActions.setParams(params), source: key });
      }
    }
  },

  /** Closes the flow of somebody who is signed in by now, and leaves no way back to the intro screen. */
  handleRemoveAuthenticationStack: () => replaceStack(rules.forSignedIn(stack())),
};
