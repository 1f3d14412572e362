import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import {
  availableListingPassesFromQuery,
  passesForListing,
  passesForListingVariables,
} from './listingPassesQueries';

/** What the host sells there, as the server last said. `refetchPasses` renews it. */
export function usePassesOnSale(listingId: string | undefined) {
  const { data, previousData, loading, refetch } = useQuery(passesForListing, {
    variables: passesForListingVariables(Number(listingId)),
    skip: !listingId,
    // What the listing's page has found may be off sale since.
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
  });
  const read = (answer: typeof data) => answer && availableListingPassesFromQuery(answer);
  return {
    /** Undefined until the server has said so. */
    passes: read(data ?? previousData),
    loading,
    askAgain: () =>
      refetch().then(
        (answer) => read(answer.data),
        () => undefined,
      ),
  };
}
