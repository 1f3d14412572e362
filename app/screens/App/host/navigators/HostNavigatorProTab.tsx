import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';
import { useTabBarOptions } from '@/screens/App/navigation/useTabBarOptions';
import type { HostTabRoute } from './HostTabRoute';
import { useHostTabDots } from './useHostTabDots';

const Tab = createBottomTabNavigator<HostTabRoute>();

const loadEarningsStack = () => require('./HostEarningsTabStackNavigator').HostEarningsTabStackNavigator;
const loadHostingStack = () => require('./HostAnalyticsNavigator').HostAnalyticsNavigator;

/** The host's tabs under `proTab`. */
export function HostNavigatorProTab() {
  const screenOptions = useTabBarOptions();
  const dots = useHostTabDots();
  const { getFeatureFlag } = useFeatureFlags();

  return (
    <Tab.Navigator screenOptions={screenOptions}>
      <Tab.Screen
        name="HostHomeTab"
        getComponent={() => require('./HostHomeStack').HostHomeStack}
        options={tabOptions('Today', tabDrawings.today, dots.bookings)}
      />
      <Tab.Screen
        name="MessageTab"
        getComponent={() => require('@/screens/App/messages/chat-tab/ChatScreen').ChatScreen}
        options={tabOptions('Chat', tabDrawings.chat, dots.messages)}
      />
      <Tab.Screen
        name="HostTab"
        getComponent={getFeatureFlag(FeatureFlags.EARNINGS_V2) ? loadEarningsStack : loadHostingStack}
        options={tabOptions('Earnings', tabDrawings.earnings, dots.hosting)}
      />
      <Tab.Screen
        name="ProTab"
        getComponent={() => require('@/screens/App/host/pro-tab/ProTabEntryScreen').ProTabEntryScreen}
        options={tabOptions('Pro', tabDrawings.pro)}
      />
      <Tab.Screen
        name="ManageTab"
        getComponent={() =>
          require('@/screens/App/host/manage-tab/ManageTabEntryScreen').ManageTabEntryScreen
        }
        options={tabOptions('My Space', tabDrawings.manage)}
      />
    </Tab.Navigator>
  );
}
