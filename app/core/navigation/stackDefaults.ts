import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** `navigate` returns to a route of that name that is already open, and merges its parameters; `push` opens another. */
function returnToOpenRoute<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const returning =
        action.type === 'NAVIGATE'
          ? { ...action, payload: { pop: true, merge: true, ...defined(action.payload) } }
          : action;
      return router.getStateForAction(state, returning, options);
    },
  };
}

// The action's creator writes the options that were not given as `undefined`.
const defined = (payload: object = {}) =>
  Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== undefined));

/** Spread on every stack navigator, so that all behave alike. */
export const stackDefaults = {
  screenOptions: { headerShown: false, gestureEnabled: false },
  UNSTABLE_router: returnToOpenRoute,
};
