import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAppStore } from '@/core/stores/appStore';
import { withDebugMenu } from '@/screens/App/debug/withDebugMenu';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';
import { useTabBarOptions } from '@/screens/App/navigation/useTabBarOptions';

const Tab = createBottomTabNavigator<GuestTabRoute>();

export function GuestNavigator() {
  const screenOptions = useTabBarOptions();
  const hasUnreadMessages = useAppStore((state) => state.hasUnreadMessages);

  return (
    <Tab.Navigator initialRouteName="TodayTab" screenOptions={screenOptions}>
      <Tab.Screen
        name="ExploreTab"
        getComponent={() => require('@/screens/App/explore/CategoriesScreen').CategoriesScreen}
        options={tabOptions('Explore', tabDrawings.explore)}
      />
      <Tab.Screen
        name="ForYouTab"
        getComponent={() => require('@/screens/App/favorites/Favorites').Favorites}
        options={tabOptions('For You', tabDrawings.forYou)}
      />
      <Tab.Screen
        name="TodayTab"
        getComponent={() => require('@/screens/App/today-tab/TodayTab').TodayTab}
        options={tabOptions('Home', tabDrawings.home)}
      />
      <Tab.Screen
        name="ChatTab"
        getComponent={() => require('@/screens/App/messages/chat-tab/ChatScreen').ChatScreen}
        options={tabOptions('Chat', tabDrawings.chat, hasUnreadMessages ? 'unread' : undefined)}
      />
      <Tab.Screen
        name="ProfileTab"
        getComponent={() => require('@/screens/App/profile/ProfileScreen').ProfileScreen}
        options={withDebugMenu(tabOptions('Profile', tabDrawings.profile))}
      />
    </Tab.Navigator>
  );
}
