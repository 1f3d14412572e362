/*
 * Stack with the host's dashboard and earnings screens, which HostEarningsTab shows while the flag
 * for the new earnings is off.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';

/**
 * Created once, outside the component. A new stack on each render would be a new component type
 * and lose the navigation state.
 */
const Stack = createNativeStackNavigator<HostAnalyticsRoutes>();

export function HostAnalyticsNavigator() {
  // The getters put off loading a screen's module until it is needed. Dashboard stands first,
  // which React Navigation opens by default.
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen
        name="Dashboard"
        getComponent={() => require('@/screens/App/host/analytics/HostAnalyticsScreen').HostAnalyticsScreen}
      />
      <Stack.Screen
        name="Earnings"
        getComponent={() => require('@/screens/App/host/analytics/HostEarningsScreen').HostEarningsScreen}
      />
    </Stack.Navigator>
  );
}
