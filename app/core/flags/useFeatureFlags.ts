import { useEffect, useRef } from 'react';
import type { FeatureFlagsQuery, FeatureFlagsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { type FeatureFlagName, type FeatureFlagOptions, getFeatureFlagFromList } from './FeatureFlags';

export const featureFlagsQuery: TypedDocumentNode<FeatureFlagsQuery, FeatureFlagsQueryVariables> = gql`
  query featureFlags {
    featureFlagsForUser {
      id
      default_value
      value
      description
      name
    }
  }
`;

const NO_FLAGS: FeatureFlagsQuery['featureFlagsForUser'] = [];

export function useFeatureFlags() {
  const userId = useUserStore((state) => state.user?.id ?? null);
  const { client, data, previousData, loading, refetch } = useQuery(featureFlagsQuery, {
    fetchPolicy: 'network-only',
  });

  const askedFor = useRef(userId);
  useEffect(() => {
    if (askedFor.current === userId) return;
    askedFor.current = userId;
    refetch().catch(() => {});
  }, [userId, refetch]);

  // Emptying the cache at sign-out cancels whatever is on its way, the refetch above included.
  useEffect(() => client.onClearStore(async () => void refetch().catch(() => {})), [client, refetch]);

  // A refetch that fails must not switch off what is on.
  const featureFlags = (data ?? previousData)?.featureFlagsForUser ?? NO_FLAGS;
  const getFeatureFlag = (name: FeatureFlagName, options?: FeatureFlagOptions) =>
    getFeatureFlagFromList(featureFlags, name, options);

  return { getFeatureFlag, featureFlags, loading };
}
