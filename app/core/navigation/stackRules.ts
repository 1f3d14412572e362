import type { NavigationAction } from '@react-navigation/native';
import type { AppView } from '@/core/stores/appStore';
import { isAboutSame } from './isAboutSame';

/** The root stack, bottom first. */
export type Routes = readonly Route[];

export type Route = {
  name: string;
  key?: string;
  params?: object;
  path?: string;
  /** A navigator's own stack. It has none until it has been drawn. */
  state?: { routes: Routes; type?: string; index?: number };
};

export const VIEW_ROUTES = { guest: 'GuestView', host: 'HostView' } as const;

/** Marks the route that the action opens: a link puts it on top of what somebody is doing. */
export const byLink = (action: NavigationAction): NavigationAction => ({
  ...action,
  payload: { ...action.payload, path: 'link' },
});

const EMPTY = 'SplashScreen';
const INTRO = 'IntroScreen';
const CONSENT = 'ATTConsentScreen';
const SIGN_IN = 'Authentication';

export const isView = ({ name }: Pick<Route, 'name'>) =>
  name === VIEW_ROUTES.guest || name === VIEW_ROUTES.host;
const isEntrance = ({ name }: Route) => [EMPTY, INTRO, CONSENT].includes(name);

export const hasFirstScreen = (routes: Routes) => routes.some(({ name }) => name !== EMPTY);

export function viewOf(routes: Routes): AppView | undefined {
  const view = routes.filter(isView).at(-1);
  return view && (view.name === VIEW_ROUTES.host ? 'host' : 'guest');
}

/** Also while a page that the flow has opened lies over it. */
export const isSigningIn = (routes: Routes) => routes.some(({ name }) => name === SIGN_IN);

/** The flow's open steps, while it is the screen in front. */
export function signInSteps(routes: Routes) {
  const front = routes.at(-1);
  if (front?.name !== SIGN_IN) return [];
  const { screen = 'AuthIntro' } = (front.params ?? {}) as { screen?: string };
  return front.state?.routes.map(({ name }) => name) ?? [screen];
}

/** A view is never left for what lies under it, and nothing returns to the empty route or the consent screen. */
export function mayGoBack(routes: Routes) {
  const [front, below] = [routes.at(-1), routes.at(-2)];
  // What is alone can only go back within itself.
  if (!front || !below) return true;
  return hasInnerStep(front) || (!isView(front) && below.name !== EMPTY && below.name !== CONSENT);
}

/** Whether the screen in front lies on another in a stack inside this route, such as a tab's. */
function hasInnerStep({ state }: Route): boolean {
  const front = state?.routes[state.index ?? 0];
  if (!state || !front) return false;
  return (state.type === 'stack' && state.routes.length > 1) || hasInnerStep(front);
}

/** The guest's or the host's tab that is open beneath everything else. */
export function tabOf(routes: Routes) {
  const view = routes.filter(isView).at(-1);
  const { screen } = (view?.params ?? {}) as { screen?: string };
  return view?.state?.routes[view.state.index ?? 0]?.name ?? screen;
}

/** A screen takes the place of the steps that led to it, wherever they lie. */
export const inPlaceOf = (routes: Routes, steps: readonly string[], route: Route): Routes => [
  ...routes.filter(({ name }) => !steps.includes(name)),
  route,
];

export type IsStep = (route: Route) => boolean;

/** Without the steps, parted where the last of them was: what has been opened on top of them stays there. */
function partAt(routes: Routes, isStep: IsStep) {
  const end = routes.findLastIndex(isStep) + 1;
  return { beneath: routes.slice(0, end).filter((route) => !isStep(route)), above: routes.slice(end) };
}

/** Like `inPlaceOf`, but leaves what lies on the steps in front. */
export function beneathOthers(routes: Routes, isStep: IsStep, route: Route): Routes {
  const { beneath, above } = partAt(routes, isStep);
  return [...beneath, route, ...above];
}

/**
 * Like `beneathOthers`, but a screen about the same thing that already lies beneath the steps stays, with the parameters
 * that it was opened with.
 */
export function backFrom(routes: Routes, isStep: IsStep, route: Route): Routes {
  const { beneath, above } = partAt(routes, isStep);
  const below = beneath.at(-1);
  return below?.name === route.name && isAboutSame(route.name, below.params, route.params)
    ? [...beneath.slice(0, -1), { ...below, params: { ...below.params, ...route.params } }, ...above]
    : [...beneath, route, ...above];
}

/** Puts the view above the entrance and beneath the other open screens. It ends a sign-in flow. */
export function withView(routes: Routes, view: AppView): Routes {
  const name = VIEW_ROUTES[view];
  return [
    ...routes.filter(isEntrance),
    routes.find((route) => route.name === name) ?? { name },
    ...routes.filter((route) => !isEntrance(route) && !isView(route) && route.name !== SIGN_IN),
  ];
}

/** Without the screens that only a visitor may see. */
export const forSignedIn = (routes: Routes): Routes =>
  routes.filter(({ name }) => ![INTRO, CONSENT, SIGN_IN].includes(name));
