import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';

/** Whether the invite screen is the one of the second generation. */
export function useGuestReferralV2FeatureFlag() {
  const { getFeatureFlag, featureFlags, loading } = useFeatureFlags();
  return {
    enabled: getFeatureFlag(FeatureFlags.GUEST_REFERRAL_V2),
    // Flags that are asked for again, such as after a sign-in, must not take the screen away meanwhile.
    loading: loading && featureFlags.length === 0,
  };
}
