/*
 * Draws the host's bottom tabs with Earnings and Pro in the middle: Today, Chat, Earnings, Pro and
 * the tab of the managed space. Hooks supply what changes, namely the dots, the badge on Pro and
 * the options of the last tab, so a change in their stores redraws the bar. The bootstrap and the
 * warm-up are siblings of the navigator, not screens, so they are mounted with it whichever tab is
 * open.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { screenLayout } from '@/components/error-boundary/screenLayout';
import { useHostProTabBadges } from '@/domain/hosting/pro-tab/useHostProTabBadges';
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
 * Created once for the module: a navigator made inside the component would be a new type on each
 * render, and React would remount every tab.
 */
const Tab = createBottomTabNavigator<HostTabRoute>();

/** The host's tabs under `proTab`. */
export function HostNavigatorProTab() {
  const screenOptions = useTabBarOptions();
  // `calendar` has no tab here, and `hosting` is narrowed below: `alert` is kept, `unread` becomes
  // undefined.
  const dots = useHostTabDots();
  // These tabs don't contain the marketing cards, so a dot for unseen ones would never disappear.
  const earningsDot = dots.hosting === 'alert' ? dots.hosting : undefined;
  const { showProNavBadge } = useHostProTabBadges();
  const manageTabOptions = useManageTabOptions();

  return (
    <>
      <HostSelectedListingBootstrap />
      <HostManageTabWarmup />
      <Tab.Navigator screenLayout={screenLayout} screenOptions={screenOptions}>
        <Tab.Screen {...hostTabs.home} options={tabOptions('Today', tabDrawings.today, dots.bookings)} />
        <Tab.Screen {...hostTabs.messages} options={tabOptions('Chat', tabDrawings.chat, dots.messages)} />
        <Tab.Screen
          name="HostTab"
          getComponent={() => require('./HostEarningsTab').HostEarningsTab}
          options={tabOptions('Earnings', tabDrawings.earnings, earningsDot)}
        />
        <Tab.Screen
          name="ProTab"
          getComponent={() => require('@/screens/App/host/pro-tab/ProTabEntryScreen').ProTabEntryScreen}
          options={tabOptions('Pro', tabDrawings.pro, showProNavBadge ? 'unread' : undefined)}
        />
        <Tab.Screen {...hostTabs.manage} options={manageTabOptions} />
      </Tab.Navigator>
    </>
  );
}
