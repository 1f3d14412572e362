import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { ScreenLayout, type ScreenLayoutProps } from '@/components';

/** The frame of a host's tab: its name in large letters, and a way back only where it was opened on another screen. */
export const HostTabLayout = (props: ScreenLayoutProps) => (
  <ScreenLayout
    preset="fixed"
    headerPreset="largeBold"
    leftType={useHasScreenBeneath() ? 'left' : 'none'}
    {...props}
  />
);

/** Whether this screen lies on another one of its stack, to which it leads back. A tab doesn't. */
function useHasScreenBeneath() {
  const state = use(NavigationContext)?.getState();
  const route = use(NavigationRouteContext);
  return state?.type === 'stack' && state.routes[0]?.key !== route?.key;
}
