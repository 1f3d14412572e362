import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { isAboutSame } from './isAboutSame';
import { placeLayout } from './places';

type Payload = { name?: string; params?: object; pop?: boolean; merge?: boolean };

/**
 * `navigate` returns to a route of that name that is already open, and merges its parameters. If that one is about
 * another listing, booking or person, it opens a new one, as `push` always does.
 */
function returnToOpenRoute<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
      const payload: Payload = { pop: true, merge: true, ...defined(action.payload) };
      const open = findOpen(state, payload);
      const isOther = open && !isAboutSame(open.name, open.params, payload.params);
      const opening = { ...action, type: isOther ? 'PUSH' : 'NAVIGATE', payload };
      return router.getStateForAction(state, opening, options);
    },
  };
}

// The action's creator writes the options that were not given as `undefined`.
const defined = (payload: object = {}) =>
  Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined));

/** Only with `pop` does the router look beneath the screen in front. */
function findOpen({ routes, index }: NavigationState, { name, pop }: Payload) {
  const candidates = pop ? routes : routes.slice(index, index + 1);
  return candidates.findLast((route) => route.name === name);
}

/** Spread on every stack navigator, so that all behave alike. */
export const stackDefaults = {
  screenOptions: { headerShown: false, gestureEnabled: false },
  screenLayout: placeLayout,
  UNSTABLE_router: returnToOpenRoute,
};
