import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import { BOOKING_STEPS } from './bookingSteps';
import { isAboutSame } from './isAboutSame';
import { placeLayout } from './places';
import { isView, type Route } from './stackRules';

/** The `path` marks what a link opens. */
type Payload = { name?: string; params?: object; pop?: boolean; merge?: boolean; path?: string };

/** Whatever else is open may hold what somebody is doing, so nothing closes but what it is asked to close. */
function closeNothingElse<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { type, source } = action;
      const { path, ...payload }: Payload = defined(action.payload);
      const follow = (changes: object) => {
        const next = router.getStateForAction(state, { ...action, ...changes }, options);
        return next && markLink(state, next, path);
      };

      if (type === 'NAVIGATE') return follow(navigate(state, payload));
      if (type === 'POP_TO') return follow(popTo(state, payload));
      if (type === 'PUSH') return follow({});
      if (type !== 'GO_BACK' && type !== 'REPLACE') return router.getStateForAction(state, action, options);

      // Without a source it comes from outside the screens, and means the one in front.
      if (!source) return follow({});
      const own = state.routes.find((route) => holds(route, source));
      // It has gone. With null for an answer, the next navigator would close something else.
      if (!own || isView(own)) return state;
      if (type === 'REPLACE') return follow({ source: own.key, target: state.key });
      const routes = state.routes.filter((route) => route !== own);
      return routes.length > 0 ? { ...state, index: routes.length - 1, routes } : null;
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

/** Whether this is the route with the key, or the key's lies in a navigator within it. */
const holds = (route: Route, key: string): boolean =>
  route.key === key || !!route.state?.routes.some((inner) => holds(inner, key));

/** The router forgets the path of most new routes. What takes the place of a link's screen lies where that lay. */
function markLink<State extends NavigationState | PartialState<NavigationState>>(
  { routes: before }: NavigationState,
  after: State,
  opened?: string,
): State {
  const place = after.routes.findIndex(({ key }) => !before.some((route) => route.key === key));
  const path = before[place]?.path ?? opened;
  if (place < 0 || !path) return after;
  return { ...after, routes: after.routes.map((route, at) => (at === place ? { ...route, path } : route)) };
}

/** Spread on every stack navigator, so that all behave alike. */
export const stackDefaults = {
  screenOptions: { headerShown: false, gestureEnabled: false },
  screenLayout: placeLayout,
  UNSTABLE_router: closeNothingElse,
};
