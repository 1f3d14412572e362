/*
 * Shows two tabs, insights and transactions, in a navigation container that is steered through its
 * own ref. A tab asked for takes effect in two ways: it picks the first tab on mounting, and an
 * effect keyed on the request object moves there later, when the tabs are already open.
 */
import { useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { createTopTabNavigator } from '@/core/navigation/createTopTabNavigator';
import { IndependentTabs } from '@/core/navigation/IndependentTabs';
import { EarningsInsightsTabBar } from './EarningsInsightsTabBar';
import {
  EARNINGS_INSIGHTS_TAB,
  type EarningsInsightsRoutes,
  type EarningsInsightsTab,
} from './earningsInsightsTabs';

const Tab = createTopTabNavigator<EarningsInsightsRoutes>();

type Props = {
  /** The parameters of the navigation that led here. Each navigation brings a new object, and shows its tab once. */
  request?: { initialInsightsTab?: EarningsInsightsTab };
};

export function EarningsInsightsNavigator({ request }: Props) {
  const tabs = useNavigationContainerRef<EarningsInsightsRoutes>();
  const asked = request?.initialInsightsTab;

  // The in check drops a name that is no key of the tab table. The isReady check is needed because
  // navigate works on a mounted container; before that, initialRouteName does the work.
  const follow = useEffectEvent(() => {
    if (asked && asked in EARNINGS_INSIGHTS_TAB && tabs.isReady()) tabs.navigate(asked);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same tab may be asked for again
  useEffect(() => follow(), [request]);

  // A missing or unknown name starts on Insights. A tab's module is required when its screen first
  // renders.
  return (
    <IndependentTabs tabs={tabs}>
      <Tab.Navigator
        initialRouteName={
          asked === EARNINGS_INSIGHTS_TAB.Transactions ? asked : EARNINGS_INSIGHTS_TAB.Insights
        }
        tabBar={EarningsInsightsTabBar}
      >
        <Tab.Screen
          name={EARNINGS_INSIGHTS_TAB.Insights}
          getComponent={() => require('./HostInsightsTab').HostInsightsTab}
        />
        <Tab.Screen
          name={EARNINGS_INSIGHTS_TAB.Transactions}
          getComponent={() => require('./transactions/HostTransactionsTab').HostTransactionsTab}
        />
      </Tab.Navigator>
    </IndependentTabs>
  );
}
