import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { selectedListingQuery } from '@/domain/hosting/my-listings/hostListingDocuments';

/** The listing that the host has selected last, as the server remembers it. */
export function useServerSelection({ skip = false } = {}) {
  const { data, loading, reload } = useQuery(selectedListingQuery, {
    skip,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  return { listingId: data?.selectedListingQuery?.id, loading, hasFailed: !data && !loading, reload };
}
