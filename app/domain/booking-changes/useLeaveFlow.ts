import { CommonActions, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';

/** Takes the whole flow away, however many steps are open in it, and never what lies beneath. */
export function useLeaveFlow() {
  const screen = use(NavigationContext);
  const route = use(NavigationRouteContext);

  return () => {
    const app = screen?.getState();
    // A link may have taken it away already.
    if (!app?.routes.some(({ key }) => key === route?.key)) return;
    screen?.dispatch({ ...CommonActions.goBack(), target: app.key });
  };
}
