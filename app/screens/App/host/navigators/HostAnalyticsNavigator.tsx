import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackDefaults } from '@/core/navigation/stackDefaults';

export type HostAnalyticsRoutes = {
  Dashboard:
    | {
        initialListingId?: string;
        initialTab?: 'Manage' | 'Performance' | 'Marketing';
        linkHandlingID?: unknown;
        scrollToReviews?: boolean;
      }
    | undefined;
  Earnings: { initialInsightsTab?: 'Insights' | 'Transactions' } | undefined;
};

const Stack = createNativeStackNavigator<HostAnalyticsRoutes>();

export function HostAnalyticsNavigator() {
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
