import type { MyPassListingsQuery, MyPassListingsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useUserStore } from '@/core/stores/userStore';
import { isListingFinished } from '@/domain/listings/ListingStatus';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';
import { getHourBundles } from '@/domain/passes/hourBundles';

const myPassListings: TypedDocumentNode<MyPassListingsQuery, MyPassListingsQueryVariables> = gql`
  query myPassListings {
    myPoolsQuery { id status }
  }
`;

/** The given listing, else the only one that the host has finished; and whether it has bundles of hours to manage. */
export function useListingToSell(given: number | undefined) {
  const isSignedIn = useUserStore((state) => !!state.user);
  // Whoever reads the slides has not asked for these answers: a failure is no news.
  const { context } = ownErrors;

  const listings = useQuery(myPassListings, { skip: given !== undefined || !isSignedIn, context });
  const finished = listings.data?.myPoolsQuery.filter(isListingFinished) ?? [];
  const [only] = finished.length === 1 ? finished : [];
  const listingId = given ?? (only && Number(only.id));

  const passes = useQuery(hostPassesV2, {
    variables: { input: { listingId: Number(listingId) } },
    skip: !listingId,
    fetchPolicy: 'network-only',
    context,
  });

  return {
    listingId,
    hasPasses: getHourBundles(passes.data?.hostPasses).length > 0,
    isLoading: listings.loading || passes.loading,
  };
}
