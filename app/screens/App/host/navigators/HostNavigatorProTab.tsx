import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { withDebugMenu } from '@/screens/App/debug/withDebugMenu';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';
import { useTabBarOptions } from '@/screens/App/navigation/useTabBarOptions';
import { hostTabs } from './hostTabs';
import { useHostTabDots } from './useHostTabDots';

const Tab = createBottomTabNavigator<HostTabRoute>();

/** The host's tabs under `proTab`. */
export function HostNavigatorProTab() {
  const screenOptions = useTabBarOptions();
  const dots = useHostTabDots();
  const { getFeatureFlag } = useFeatureFlags();

  return (
    <Tab.Navigator screenOptions={screenOptions}>
      <Tab.Screen {...hostTabs.home} options={tabOptions('Today', tabDrawings.today, dots.bookings)} />
      <Tab.Screen {...hostTabs.messages} options={tabOptions('Chat', tabDrawings.chat, dots.messages)} />
      <Tab.Screen
        name="HostTab"
        getComponent={
          getFeatureFlag(FeatureFlags.EARNINGS_V2)
            ? () => require('./HostEarningsTabStackNavigator').HostEarningsTabStackNavigator
            : hostTabs.hosting.getComponent
        }
        options={tabOptions('Earnings', tabDrawings.earnings, dots.hosting)}
      />
      <Tab.Screen
        name="ProTab"
        getComponent={() => require('@/screens/App/host/pro-tab/ProTabEntryScreen').ProTabEntryScreen}
        options={tabOptions('Pro', tabDrawings.pro)}
      />
      <Tab.Screen {...hostTabs.manage} options={withDebugMenu(tabOptions('My Space', tabDrawings.manage))} />
    </Tab.Navigator>
  );
}
