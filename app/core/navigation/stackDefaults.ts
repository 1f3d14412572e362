import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import { BOOKING_STEPS } from './bookingSteps';
import { isAboutSame } from './isAboutSame';
import { placeLayout } from './places';
import { RootNavigation } from './RootNavigation';
import { isView, type Routes } from './stackRules';

type Payload = { name?: string; params?: object; pop?: boolean; merge?: boolean };

/** Whatever else is open may hold what somebody is doing, so nothing closes but what it is asked to close. */
function closeNothingElse<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { type, source } = action;
      const { path, ...payload }: Payload & { path?: string } = defined(action.payload);
      const follow = (changes: object) =>
        keepMarks(state, router.getStateForAction(state, { ...action, ...changes }, options), path);

      if (type === 'NAVIGATE') return follow(navigate(state, payload));
      if (type === 'POP_TO') return follow(popTo(state, payload));
      // Without a source it comes from outside the screens, and means the one in front.
      if (!source || (type !== 'GO_BACK' && type !== 'REPLACE')) return follow({});

      const way = wayTo(source);
      const own = state.routes.find(({ key }) => key === source || way.includes(key));
      // It has gone. With null for an answer, the next navigator would close something else.
      if (!own || isView(own)) return state;
      if (type === 'REPLACE') return follow({ source: own.key, target: state.key });
      const routes = state.routes.filter((route) => route !== own);
      return routes.length > 0 ? keepMarks(state, { ...state, index: routes.length - 1, routes }) : null;
    },
  };
}

/**
 * `navigate` returns to an open route of that name, and merges its parameters. If that one is about another listing,
 * booking or person, or if a link's screen lies on it and something else would close, too, it opens a new one, as
 * `push` always does. So does a booking's step, since a link may have opened this booking on top of another one's.
 */
function navigate(state: NavigationState, given: Payload) {
  const payload = { pop: !BOOKING_STEPS.includes(given.name ?? ''), merge: true, ...given };
  const open = findOpen(state, payload);
  const isOther = open && (!isAboutSame(open.name, open.params, payload.params) || isUnderLink(state, open));
  return { type: isOther ? 'PUSH' : 'NAVIGATE', payload };
}

/** `popTo` returns in the same way to what is about the same, and otherwise closes only the route in front. */
function popTo(state: NavigationState, payload: Payload) {
  const open = findOpen(state, { ...payload, pop: true });
  const isOther = open && !isAboutSame(open.name, open.params, payload.params);
  return { type: isOther ? 'REPLACE' : 'POP_TO', payload };
}

// The action's creator writes the options that were not given as `undefined`.
const defined = (payload: object = {}) =>
  Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined));

/** Only with `pop` does the router look beneath the screen in front. */
function findOpen({ routes, index }: NavigationState, { name, pop }: Payload) {
  const candidates = pop ? routes : routes.slice(index, index + 1);
  return candidates.findLast((route) => route.name === name);
}

type OpenRoute = NavigationState['routes'][number];

/** From the screen right above, the way back closes nothing else, and a view's tabs are where everything begins. */
function isUnderLink({ routes, index }: NavigationState, open: OpenRoute) {
  const place = routes.indexOf(open);
  return place < routes.findLastIndex(({ path }) => path) && place < index - 1 && !isView(open);
}

/**
 * The keys of the routes within which this one lies, and its own. The whole app is asked for them, since a stack knows
 * nothing of one within it before that one changes for the first time. While that is first drawn, nobody does.
 */
function wayTo(key: string, routes: Routes = RootNavigation.openRoutes()): (string | undefined)[] {
  for (const route of routes) {
    if (route.key === key) return [key];
    const within = wayTo(key, route.state?.routes ?? []);
    if (within.length > 0) return [route.key, ...within];
  }
  return [];
}

/**
 * A link's screen is marked by its `path`. Should it go alone, the mark is left to what lies on it, or takes its place:
 * what lies beneath is still covered.
 */
function keepMarks<After extends NavigationState | PartialState<NavigationState> | null>(
  { routes: before }: NavigationState,
  after: After,
  opened?: string,
): After {
  const open = after?.routes.map(({ key }) => key) ?? [];
  const marks: { [place: number]: string | undefined } = {};
  if (opened && !before.some(({ key }) => key === open.at(-1))) marks[open.length - 1] = opened;
  for (const [place, { key, path }] of before.entries()) {
    if (!path || open.includes(key)) continue;
    const beneath = before.slice(0, place).findLast((route) => open.includes(route.key));
    if (beneath) marks[open.indexOf(beneath.key) + 1] = path;
  }
  if (!after || Object.keys(marks).length === 0) return after;
  const routes = after.routes.map((route, at) => (marks[at] ? { ...route, path: marks[at] } : route));
  return { ...after, routes };
}

/** Spread on every stack navigator, so that all behave alike. */
export const stackDefaults = {
  screenOptions: { headerShown: false, gestureEnabled: false },
  screenLayout: placeLayout,
  UNSTABLE_router: closeNothingElse,
};
