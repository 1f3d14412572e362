import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackDefaults } from '@/core/navigation/stackDefaults';

export type HostEarningsRoutes = {
  EarningsHome: { initialListingId?: string } | undefined;
  EarningsLedger: { initialInsightsTab?: 'Insights' | 'Transactions' } | undefined;
};

const Stack = createNativeStackNavigator<HostEarningsRoutes>();

export function HostEarningsTabStackNavigator() {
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
