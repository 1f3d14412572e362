/*
 * Draws the host's five bottom tabs: Today, Chat, Calendar, Hosting and the managed space. Each
 * screen takes its name and component from a shared `hostTabs` entry and gets its label, drawing
 * and dot here, so a change to an entry also reaches the other navigators that spread it. The dots
 * are computed in one hook for all tabs, while the last tab brings complete options of its own.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { screenLayout } from '@/components/error-boundary/screenLayout';
import { HostManageTabWarmup } from '@/screens/App/host/manage-listing/tab/HostManageTabWarmup';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { tabDrawings } from '@/screens/App/navigation/tabDrawings';
import { tabOptions } from '@/screens/App/navigation/tabOptions';
import { useTabBarOptions } from '@/screens/App/navigation/useTabBarOptions';
import { HostSelectedListingBootstrap } from './HostSelectedListingBootstrap';
import { hostTabs } from './hostTabs';
import { useHostTabDots } from './useHostTabDots';
import { useManageTabOptions } from './useManageTabOptions';

/**
 * `HostTabRoute` is the list of routes that screen names and params are checked against.
 */
const Tab = createBottomTabNavigator<HostTabRoute>();

/** The host's tabs under `onboardingV2`. */
export function HostNavigatorV2() {
  const screenOptions = useTabBarOptions();
  // An unfinished listing marks both Today and Hosting with `alert`, while a pending request alone
  // marks only Today.
  const dots = useHostTabDots();
  const manageTabOptions = useManageTabOptions();

  return (
    <>
      <HostSelectedListingBootstrap />
      <HostManageTabWarmup />
      {/* So that a calendar opened from the manage hub leads back there. */}
      <Tab.Navigator backBehavior="history" screenLayout={screenLayout} screenOptions={screenOptions}>
        <Tab.Screen {...hostTabs.home} options={tabOptions('Today', tabDrawings.today, dots.bookings)} />
        <Tab.Screen {...hostTabs.messages} options={tabOptions('Chat', tabDrawings.chat, dots.messages)} />
        <Tab.Screen
          {...hostTabs.calendar}
          options={tabOptions('Calendar', tabDrawings.calendar, dots.calendar)}
        />
        <Tab.Screen
          {...hostTabs.hosting}
          options={tabOptions('Hosting', tabDrawings.hosting, dots.hosting)}
        />
        <Tab.Screen {...hostTabs.manage} options={manageTabOptions} />
      </Tab.Navigator>
    </>
  );
}
