/*
 * Loads the host's listings with little more than their status and keeps the live ones.
 */
import { type FetchPolicy, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { isListingLive } from '@/domain/listings/ListingStatus';
import { myActivePools } from './hostListingDocuments';

/** The ids of the host's live listings. */
export function useMyActivePools({ fetchPolicy = 'no-cache' }: { fetchPolicy?: FetchPolicy } = {}) {
  const { data, loading, error, refetch } = useQuery(myActivePools, {
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  // An empty list can also mean loading or a failure, so read those first. The array is new on
  // each render and would rerun an effect that depends on it.
  return {
    loading,
    data: data?.myPoolsQuery?.filter(isListingLive) ?? [],
    error,
    /** Never rejects: a failure is in `error`. */
    refetch: async () => {
      await refetch().catch(() => undefined);
    },
  };
}
