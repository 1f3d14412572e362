/*
 * Sets up the five bottom tabs of the guest's side. A small helper turns a label and two icons
 * into the options of a tab, and the unread flag in the app store reaches the Chat tab through it.
 * Each screen's module is required inside getComponent, so it is loaded when its tab is first
 * rendered and not along with the navigator.
 */
import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { colors } from 'korvane';
import { screenLayout } from '@/components/error-boundary/screenLayout';
import type { IconName } from '@/components/icon/findDrawing';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppStore } from '@/core/stores/appStore';
import { withDebugMenu } from '@/screens/App/debug/withDebugMenu';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { labelOptions, type TabDot } from '@/screens/App/navigation/tabOptions';
import { useTabBarOptions } from '@/screens/App/navigation/useTabBarOptions';
import { AnimatedTabIcon } from './AnimatedTabIcon';

const Tab = createBottomTabNavigator<GuestTabRoute>();

/**
 * Called anew at each render, so a changed dot reaches the bar. With "unread" the Chat tab is
 * announced as "Chat, unread".
 */
const tab = (
  label: string,
  icon: IconName,
  focusedIcon: IconName,
  dot?: TabDot,
): BottomTabNavigationOptions => ({
  ...labelOptions(label, dot),
  // The navigator also offers a colour and a size, but the icon has its own. The active tint set
  // below therefore does not change the drawings.
  tabBarIcon: ({ focused }) => <AnimatedTabIcon icon={icon} focusedIcon={focusedIcon} focused={focused} />,
});

/**
 * The tabs stand in the order in which they are listed, while initialRouteName picks the third,
 * labelled Home, to open first. The active tint comes after the shared options so that it wins
 * over theirs.
 */
export function GuestNavigator() {
  const screenOptions = useTabBarOptions();
  // Selects the one flag, so other changes in the store do not render the tabs again.
  const hasUnreadMessages = useAppStore((state) => state.hasUnreadMessages);

  return (
    <Tab.Navigator
      initialRouteName="TodayTab"
      screenLayout={screenLayout}
      screenOptions={{ ...screenOptions, tabBarActiveTintColor: colors['blackAlpha-full'] }}
    >
      <Tab.Screen
        name="ExploreTab"
        getComponent={() => require('@/screens/App/explore/CategoriesScreen').CategoriesScreen}
        options={tab('Explore', 'TabExploreNew', 'TabExploreNewActive')}
      />
      <Tab.Screen
        name="ForYouTab"
        getComponent={() => require('@/screens/App/favorites/Favorites').Favorites}
        options={tab('For You', 'TabForYou', 'TabForYouActive')}
        listeners={{ tabPress: () => SegmentService.client?.guestPressedToEnterFavoriteList({}) }}
      />
      <Tab.Screen
        name="TodayTab"
        getComponent={() => require('@/screens/App/today-tab/TodayTab').TodayTab}
        options={tab('Home', 'TabToday', 'TabTodayActive')}
      />
      <Tab.Screen
        name="ChatTab"
        getComponent={() => require('@/screens/App/messages/chat-tab/ChatScreen').ChatScreen}
        options={tab('Chat', 'TabChat', 'TabChatActive', hasUnreadMessages ? 'unread' : undefined)}
      />
      <Tab.Screen
        name="ProfileTab"
        getComponent={() => require('@/screens/App/profile/ProfileScreen').ProfileScreen}
        options={withDebugMenu(tab('Profile', 'TabProfileNew', 'TabProfileNewActive'))}
      />
    </Tab.Navigator>
  );
}
