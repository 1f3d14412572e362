/*
 * Builds the host's bottom tab bar for bookings, inbox, calendar, hosting and profile. The look of
 * the bar and the dots on its tabs come from two hooks, so a change in either renders the
 * navigator again with new options. Three of the tabs are taken from the shared hostTabs, the
 * other two are defined here, with getters that load their screens when needed.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { screenLayout } from '@/components/error-boundary/screenLayout';
import { withDebugMenu } from '@/screens/App/debug/withDebugMenu';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';
import { useTabBarOptions } from '@/screens/App/navigation/useTabBarOptions';
import { HostSelectedListingBootstrap } from './HostSelectedListingBootstrap';
import { hostTabs } from './hostTabs';
import { useHostTabDots } from './useHostTabDots';

/**
 * Stays at module level: created inside the component, it would be a new navigator on every render
 * and reset the tabs.
 */
const Tab = createBottomTabNavigator<HostTabRoute>();

/** The host's tabs while neither `proTab` nor `onboardingV2` is on. */
export function HostNavigator() {
  const screenOptions = useTabBarOptions();
  // Each dot goes into the options of its own tab. The profile has none, but its options pass
  // through withDebugMenu.
  const dots = useHostTabDots();

  // The bootstrap stands beside the navigator because a navigator takes only screens, groups and
  // fragments as children. For the tabs from hostTabs, options follows the spread, so what is set
  // here wins over any options in the shared entry.
  return (
    <>
      <HostSelectedListingBootstrap />
      {/* So that a calendar leads back to where it was opened. */}
      <Tab.Navigator backBehavior="history" screenLayout={screenLayout} screenOptions={screenOptions}>
        <Tab.Screen
          name="HostBookingsTab"
          getComponent={() =>
            require('@/screens/App/host/home/HostReservationsScreen').HostReservationsScreen
          }
          options={tabOptions('Bookings', tabDrawings.bookings, dots.bookings)}
        />
        <Tab.Screen {...hostTabs.messages} options={tabOptions('Inbox', tabDrawings.chat, dots.messages)} />
        <Tab.Screen
          {...hostTabs.calendar}
          options={tabOptions('Calendar', tabDrawings.calendar, dots.calendar)}
        />
        <Tab.Screen
          {...hostTabs.hosting}
          options={tabOptions('Hosting', tabDrawings.hosting, dots.hosting)}
        />
        <Tab.Screen
          name="ProfileTab"
          getComponent={() => require('@/screens/App/profile/ProfileScreen').ProfileScreen}
          options={withDebugMenu(tabOptions('Profile', tabDrawings.profile))}
        />
      </Tab.Navigator>
    </>
  );
}
