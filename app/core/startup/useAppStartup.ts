import { useEffect, useState } from 'react';
import { type FeatureFlagName, FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import { Logger } from '@/core/logging/Logger';
import { appStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';

/**
 * Copies the server's switches into the app store. True from the first time on, also when the flags failed: the app
 * is then the one of the last start, and not an older one whose tabs change once the flags arrive.
 */
export function useAppStartup() {
  const { featureFlags, isKnown, loading } = useFeatureFlags();
  const userId = useUserStore((state) => state.user?.id);
  const [hasStarted, setHasStarted] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: sign-out resets the switches, so a new user id sets them again
  useEffect(() => {
    if (loading) return;
    try {
      const { setOnboardingV2, setProTab, setErrorBoundaryActive, ...last } = appStore.getState();
      const read = (name: FeatureFlagName, lastValue: boolean) =>
        isKnown ? getFeatureFlagFromList(featureFlags, name) : lastValue;
      setOnboardingV2(read(FeatureFlags.ONBOARDING_V2, last.onboardingV2));
      setProTab(read(FeatureFlags.PRO_TAB, last.proTab));
      setErrorBoundaryActive(read(FeatureFlags.MOBILE_ERROR_BOUNDARY_ACTIVE, last.errorBoundaryActive));
    } catch (error) {
      Logger.ddReport({ name: 'useAppStartup', message: 'Error in useAppStartup', stacktrace: error });
    }
    setHasStarted(true);
  }, [loading, isKnown, featureFlags, userId]);

  return hasStarted;
}
