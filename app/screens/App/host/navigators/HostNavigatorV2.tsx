import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';
import { UnmountOnBlur } from '@/screens/App/navigation/UnmountOnBlur';
import { useTabBarOptions } from '@/screens/App/navigation/useTabBarOptions';
import type { HostTabRoute } from './HostTabRoute';
import { useHostTabDots } from './useHostTabDots';

const Tab = createBottomTabNavigator<HostTabRoute>();

/** The host's tabs under `onboardingV2`. */
export function HostNavigatorV2() {
  const screenOptions = useTabBarOptions();
  const dots = useHostTabDots();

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
        name="CalendarTab"
        getComponent={() => require('@/screens/App/host/calendar/Calendar').Calendar}
        initialParams={{ isTab: true }}
        layout={({ children }) => <UnmountOnBlur>{children}</UnmountOnBlur>}
        options={tabOptions('Calendar', tabDrawings.calendar)}
      />
      <Tab.Screen
        name="HostTab"
        getComponent={() => require('./HostAnalyticsNavigator').HostAnalyticsNavigator}
        options={tabOptions('Hosting', tabDrawings.hosting, dots.hosting)}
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
