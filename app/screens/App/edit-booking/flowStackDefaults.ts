import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { stackDefaults } from '@/core/navigation/stackDefaults';

/**
 * The first step has the name of the flow's own route. Whoever names a booking means the flow, and the app's stack
 * answers: or a second press on the button that opens it would lead from its review to its first step.
 */
function leaveFlowToApp<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  const rules = stackDefaults.UNSTABLE_router(router);
  return {
    ...rules,
    getStateForAction(state, action, options) {
      const { params } = (action.payload ?? {}) as { params?: object };
      if (action.type === 'NAVIGATE' && params && 'bookingId' in params) return null;
      return (rules.getStateForAction ?? router.getStateForAction)(state, action, options);
    },
  };
}

export const flowStackDefaults = { ...stackDefaults, UNSTABLE_router: leaveFlowToApp };
