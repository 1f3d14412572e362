import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect, useRef } from 'react';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import { HostAnalyticsNavigator } from './HostAnalyticsNavigator';
import { HostEarningsTabStackNavigator } from './HostEarningsTabStackNavigator';

export function HostEarningsTab({ navigation }: BottomTabScreenProps<HostTabRoute, 'HostTab'>) {
  const hasNewEarnings = useFeatureFlag(FeatureFlags.EARNINGS_V2);

  // The feature flag can arrive after a link has tried to open a screen that only the new stack has. Setting the
  // parameters again makes that stack read them.
  const shown = useRef(hasNewEarnings);
  useEffect(() => {
    if (shown.current !== hasNewEarnings) navigation.setParams({});
    shown.current = hasNewEarnings;
  }, [hasNewEarnings, navigation]);

  return hasNewEarnings ? <HostEarningsTabStackNavigator /> : <HostAnalyticsNavigator />;
}
