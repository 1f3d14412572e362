import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type FeatureFlagName, type FeatureFlagOptions, getFeatureFlagFromList } from './FeatureFlags';
import { featureFlagsQuery } from './useFeatureFlags';

/** One flag as it was last answered. It is asked for only where none is known: asking anew could fail. */
export function useFeatureFlag(name: FeatureFlagName, options?: FeatureFlagOptions) {
  const { data } = useQuery(featureFlagsQuery, {
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  return getFeatureFlagFromList(data?.featureFlagsForUser, name, options);
}
