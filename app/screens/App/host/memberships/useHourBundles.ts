import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { getHourBundles, type HourBundle } from '@/domain/passes/host/hourBundles';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';

/**
 * A listing's bundles of hours as its screen has found them. Later answers don't count: they would take away what the
 * host has changed since, or the screen itself under the good news of a launch.
 */
export function useHourBundles(listingId: number) {
  const { data, loading, reload } = useQuery(hostPassesV2, {
    ...loadAnew,
    variables: { input: { listingId } },
  });
  const [bundles, setBundles] = useState<HourBundle[]>();
  if (!bundles && data) setBundles(getHourBundles(data.hostPasses));

  const hasFailed = !bundles && !data && !loading;
  return {
    bundles,
    failure: hasFailed ? { message: 'Your Passes did not load.', onRetry: reload } : undefined,
  };
}
