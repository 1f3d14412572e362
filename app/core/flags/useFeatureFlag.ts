import { useQuery } from '@/core/graphql/hooks';
import { type FeatureFlagName, getFeatureFlagFromList } from './FeatureFlags';
import { featureFlagsQuery } from './useFeatureFlags';

/** One flag as it was last answered. For rows of a list: `useFeatureFlags` would ask anew for each. */
export function useFeatureFlag(name: FeatureFlagName) {
  const { data } = useQuery(featureFlagsQuery, { fetchPolicy: 'cache-first' });
  return getFeatureFlagFromList(data?.featureFlagsForUser, name);
}
