import { clientRef } from '@/core/graphql/clientRef';
import { type FeatureFlagName, getFeatureFlagFromList } from './FeatureFlags';
import { featureFlagsQuery } from './useFeatureFlags';

/** A flag as last loaded, for code that is no component. Undefined as long as the server has told of none. */
export function readFeatureFlag(name: FeatureFlagName) {
  const flags = clientRef.client?.readQuery({ query: featureFlagsQuery })?.featureFlagsForUser;
  return flags && getFeatureFlagFromList(flags, name);
}
