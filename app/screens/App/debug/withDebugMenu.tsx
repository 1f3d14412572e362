import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { isProduction } from '@/core/config';

/** For the last tab of a bottom bar: in a test build, a long press on it opens the debug menu. */
export function withDebugMenu(options: BottomTabNavigationOptions): BottomTabNavigationOptions {
  // The bundler can read the first test, and leaves the tools out of a live build.
  if (process.env.EXPO_PUBLIC_LIVE !== 'true' && !isProduction) {
    const { DebugTabButton }: typeof import('./DebugTabButton') = require('./DebugTabButton');
    return { ...options, tabBarButton: (props) => <DebugTabButton {...props} /> };
  }
  return options;
}
