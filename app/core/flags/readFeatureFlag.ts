import { clientRef } from '@/core/graphql/clientRef';
import { type FeatureFlagName, getFeatureFlagFromList } from './FeatureFlags';
import { featureFlagsQuery } from './useFeatureFlags';

/** A flag as last loaded, for code that is no component. */
export const readFeatureFlag = (name: FeatureFlagName) =>
  getFeatureFlagFromList(
    clientRef.client?.readQuery({ query: featureFlagsQuery })?.featureFlagsForUser,
    name,
  );
