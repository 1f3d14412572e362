import { useState } from 'react';
import { type FeatureFlagName, FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { Logger } from '@/core/logging/Logger';
import { appStore } from '@/core/stores/appStore';

/**
 * Copies the server's switches into the app store. True from the first time on, also when the flags failed: the app
 * is then the one of the last start, and stays so. Tabs that change later would close what a host has open.
 */
export function useAppStartup() {
  const [hasStarted, setHasStarted] = useState(false);

  useFeatureFlags((flags) => {
    try {
      const { setOnboardingV2, setProTab, setErrorBoundaryActive, ...last } = appStore.getState();
      const getFeatureFlag = (name: FeatureFlagName, lastValue: boolean) =>
        flags ? getFeatureFlagFromList(flags, name) : lastValue;
      setOnboardingV2(getFeatureFlag(FeatureFlags.ONBOARDING_V2, last.onboardingV2));
      setProTab(getFeatureFlag(FeatureFlags.PRO_TAB, last.proTab));
      setErrorBoundaryActive(
        getFeatureFlag(FeatureFlags.MOBILE_ERROR_BOUNDARY_ACTIVE, last.errorBoundaryActive),
      );
    } catch (error) {
      Logger.ddReport({ name: 'useAppStartup', message: 'Error in useAppStartup', stacktrace: error });
    }
    setHasStarted(true);
  });

  return hasStarted;
}
