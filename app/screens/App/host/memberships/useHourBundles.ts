import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { getHourBundles, type HourBundle } from '@/domain/passes/host/hourBundles';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';

/**
 * A listing's bundles of hours, as first loaded. Later answers don't count: they would undo what the host has changed
 * since, or close the screen under the news that passes are on sale.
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
