/*
 * Loads the host's passes for a listing and reduces them to its bundles of hours, along with a
 * failure that is ready to show and can be retried.
 */
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { getHourBundles } from '@/domain/passes/host/hourBundles';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';

/** A listing's bundles of hours, on sale or not. */
export function useHourBundles(listingId: number) {
  // Undefined bundles mean that nothing has loaded, which differs from an empty list. A failure is
  // reported only when there is neither data nor a request under way, so a failed reload leaves
  // the bundles in view without a message.
  const { data, loading, reload } = useFormQuery(hostPassesV2, { variables: { input: { listingId } } });
  return {
    bundles: data && getHourBundles(data.hostPasses),
    failure: data || loading ? undefined : { message: 'Your Passes did not load.', onRetry: reload },
  };
}
