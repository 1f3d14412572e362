import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';

/** Whether this screen lies on another one of its stack, to which it leads back. A tab doesn't. */
export function useHasScreenBeneath() {
  const state = use(NavigationContext)?.getState();
  const route = use(NavigationRouteContext);
  return state?.type === 'stack' && state.routes[0]?.key !== route?.key;
}
