import { useEffect, useState } from 'react';
import { FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { Logger } from '@/core/logging/Logger';
import { appStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';

/** Copies the server's switches into the app store. True from the first time on, also when the flags failed. */
export function useAppStartup() {
  const { featureFlags, loading } = useFeatureFlags();
  const userId = useUserStore((state) => state.user?.id);
  const [hasStarted, setHasStarted] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: sign-out resets the switches, so a new user id sets them again
  useEffect(() => {
    if (loading) return;
    try {
      const { setOnboardingV2, setProTab, setErrorBoundaryActive } = appStore.getState();
      setOnboardingV2(getFeatureFlagFromList(featureFlags, FeatureFlags.ONBOARDING_V2));
      setProTab(getFeatureFlagFromList(featureFlags, FeatureFlags.PRO_TAB));
      setErrorBoundaryActive(getFeatureFlagFromList(featureFlags, FeatureFlags.MOBILE_ERROR_BOUNDARY_ACTIVE));
    } catch (error) {
      Logger.ddReport({ name: 'useAppStartup', message: 'Error in useAppStartup', stacktrace: error });
    }
    setHasStarted(true);
  }, [loading, featureFlags, userId]);

  return hasStarted;
}
