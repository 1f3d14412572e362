import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { isAboutSame } from './isAboutSame';
import { placeLayout } from './places';

type Payload = { name?: string; params?: object; pop?: boolean; merge?: boolean };

/** What happens instead where the open route is about something else. */
const TO_OTHER: { [type: string]: string } = { NAVIGATE: 'PUSH', POP_TO: 'REPLACE' };

/**
 * `navigate` returns to a route of that name that is already open, and merges its parameters. If that one is about
 * another listing, booking or person, it opens a new one, as `push` always does. In the same way, `popTo` then closes
 * only the route in front.
 */
function returnToOpenRoute<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const toOther = TO_OTHER[action.type];
      if (!toOther) return router.getStateForAction(state, action, options);
      const defaults = action.type === 'NAVIGATE' && { pop: true, merge: true };
      const payload: Payload = { ...defaults, ...defined(action.payload) };
      const open = findOpen(state, { pop: true, ...payload });
      const isOther = open && !isAboutSame(open.name, open.params, payload.params);
      const opening = { ...action, type: isOther ? toOther : action.type, payload };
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
