/*
 * Holds the dashboard's tabs in a navigator of their own and steers them by links. The first link
 * picks the tab to open with; each later one is recognised by a changed linkHandlingID, followed
 * once and then marked as handled. From there the host moves freely, and further renders with the
 * same link change nothing. Badges come from the open steps and from the stores.
 */
import { useNavigationContainerRef } from '@react-navigation/native';
import { colors } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Badge } from '@/components';
import { createTopTabNavigator } from '@/core/navigation/createTopTabNavigator';
import { IndependentTabs } from '@/core/navigation/IndependentTabs';
import { isFirstGeneration, useAppStore } from '@/core/stores/appStore';
import { isWakeUpViewed, useSheetsStore } from '@/core/stores/sheetsStore';
import { useHasOpenSteps } from '@/domain/hosting/to-dos/useHasOpenSteps';
import type { DashboardTabs } from './DashboardTabs';
import { TopNavigationTabBar } from './TopNavigationTabBar';

const Tab = createTopTabNavigator<DashboardTabs>();

type Props = {
  /** What a link asks for. */
  selectedTab?: keyof DashboardTabs;
  /** Any value that is another one for each link. */
  linkHandlingID?: unknown;
  /**
   * Reaches the Performance tab only, as its initial params or together with a later link.
   */
  scrollToReviews?: boolean;
};

/** All about the selected listing. A link shows its tab once, and then the host goes where they like. */
export function EarningsNavigator({ selectedTab, linkHandlingID, scrollToReviews }: Props) {
  const tabs = useNavigationContainerRef<DashboardTabs>();
  // The newer generations have a tab for it.
  const hasManage = useAppStore(() => isFirstGeneration());
  const hasSteps = useHasOpenSteps();
  // The store's own badge may still be that of the device's last user.
  const hasUnseenMarketing = useSheetsStore(() => !isWakeUpViewed());

  const first = hasManage ? 'Manage' : 'Performance';
  // A link to Manage counts only where that tab exists. Elsewhere the dashboard opens with
  // Performance.
  const hasTab = !!selectedTab && (selectedTab !== 'Manage' || hasManage);
  // Starts out as handled, since the link present at mounting is already met by the opening tab.
  // Starting empty would navigate a second time.
  const [handledLinkId, setHandledLinkId] = useState(linkHandlingID);
  // Kept from the first render, so the initial route stays the same when a later link brings
  // another tab.
  const [opening] = useState(hasTab ? selectedTab : first);

  // An effect event, so that it sees the current tab and params while only a new link, not a
  // change in these, makes the effect run.
  const follow = useEffectEvent(() => {
    if (selectedTab === 'Performance') tabs.navigate('Performance', { scrollToReviews });
    else if (selectedTab && hasTab) tabs.navigate(selectedTab);
  });
  useEffect(() => {
    // Links are compared by identity: a new params object with the same contents is a new link.
    // Navigating before the container is ready would have no navigator to act on.
    if (linkHandlingID === undefined || linkHandlingID === handledLinkId || !tabs.isReady()) return;
    follow();
    // Marked even when the link names no tab or one that is not there, in which case the host
    // stays on the current tab.
    setHandledLinkId(linkHandlingID);
  }, [linkHandlingID, handledLinkId, tabs]);

  return (
    <IndependentTabs tabs={tabs}>
      <Tab.Navigator initialRouteName={opening} tabBar={TopNavigationTabBar}>
        {hasManage && (
          <Tab.Screen
            name="Manage"
            getComponent={() => require('@/screens/App/host/analytics/manage/HostManageTab').HostManageTab}
            options={{
              tabBarBadge: () => hasSteps && <Badge backgroundColor={colors['red-500']} style={styles.dot} />,
            }}
          />
        )}
        <Tab.Screen
          name="Performance"
          getComponent={() =>
            require('@/screens/App/host/analytics/performance/HostPerformanceTab').HostPerformanceTab
          }
          initialParams={{ scrollToReviews }}
        />
        <Tab.Screen
          name="Marketing"
          getComponent={() => require('./DashboardMarketingTab').DashboardMarketingTab}
          options={{
            tabBarBadge: () =>
              hasUnseenMarketing && <Badge backgroundColor={colors['accent-500']} style={styles.dot} />,
          }}
        />
      </Tab.Navigator>
    </IndependentTabs>
  );
}

const styles = StyleSheet.create({ dot: { width: 6, height: 6, borderRadius: 3 } });
