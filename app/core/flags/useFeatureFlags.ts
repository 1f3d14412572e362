import { useEffect, useRef } from 'react';
import type { FeatureFlagsQuery, FeatureFlagsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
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

/** Asks for the flags, and again for each user. Only the start does that: a screen reads them by `useFeatureFlag`. */
export function useFeatureFlags() {
  const userId = useUserStore((state) => state.user?.id ?? null);
  const { client, data, previousData, loading, refetch } = useQuery(featureFlagsQuery, {
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });

  // Emptying the cache at sign-out cancels whatever is on its way, so the flags are asked for after it.
  const signedOutAnswer = useRef<Promise<unknown>>(undefined);
  useEffect(
    () =>
      client.onClearStore(async () => {
        signedOutAnswer.current = refetch().catch(() => {});
      }),
    [client, refetch],
  );

  const askedFor = useRef(userId);
  useEffect(() => {
    if (askedFor.current === userId) return;
    askedFor.current = userId;
    // The client merges equal requests: asked any earlier, the next user would get the signed-out flags.
    Promise.resolve(userId && signedOutAnswer.current)
      .then(() => refetch())
      .catch(() => {});
  }, [userId, refetch]);

  // A refetch that fails must not switch off what is on.
  const known = (data ?? previousData)?.featureFlagsForUser;
  const featureFlags = known ?? NO_FLAGS;
  const getFeatureFlag = (name: FeatureFlagName, options?: FeatureFlagOptions) =>
    getFeatureFlagFromList(featureFlags, name, options);

  return { getFeatureFlag, featureFlags, isKnown: !!known, loading };
}
