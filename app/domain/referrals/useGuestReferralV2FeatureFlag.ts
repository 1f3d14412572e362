import { FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';

/** Whether the invite screen is the one of the second generation. */
export function useGuestReferralV2FeatureFlag() {
  // The app has loaded the flags at its start. Asking again would leave the screen empty meanwhile.
  const { data, loading } = useQuery(featureFlagsQuery, {
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  return {
    enabled: getFeatureFlagFromList(data?.featureFlagsForUser, FeatureFlags.GUEST_REFERRAL_V2),
    loading: loading && !data,
  };
}
