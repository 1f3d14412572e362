/*
 * Stack with the new earnings home and the ledger, which HostEarningsTab shows while the flag for
 * it is on.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { HostEarningsRoutes } from '@/screens/App/navigation/HostEarningsRoutes';

/**
 * Has to stay outside the component, so that a render doesn't make a new navigator and drop the
 * open screens.
 */
const Stack = createNativeStackNavigator<HostEarningsRoutes>();

export function HostEarningsTabStackNavigator() {
  // The ledger loads the same HostEarningsScreen that the older stack has under the name Earnings,
  // so a change to that screen shows in both.
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen
        name="EarningsHome"
        getComponent={() => require('@/screens/App/host/earnings/EarningsScreenV2').EarningsScreenV2}
      />
      <Stack.Screen
        name="EarningsLedger"
        getComponent={() => require('@/screens/App/host/analytics/HostEarningsScreen').HostEarningsScreen}
      />
    </Stack.Navigator>
  );
}
