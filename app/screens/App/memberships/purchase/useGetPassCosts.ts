import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useUserStore } from '@/core/stores/userStore';
import { getPassCosts } from '@/domain/memberships/membershipDocuments';

/** What each membership costs this guest now, in currency units. Absent until the server has said so. */
export function useGetPassCosts() {
  const userId = useUserStore((state) => Number(state.user?.id ?? 0));
  const { data, loading, reload } = useQuery(getPassCosts, {
    variables: { userId },
    skip: !userId,
    notifyOnNetworkStatusChange: true,
    // Whoever is about to pay reads that the price is missing, in its place.
    context: ownErrors.context,
  });
  const costs = data?.getPassCosts.__typename === 'PassCostsResult' ? data.getPassCosts : undefined;

  return {
    premiumCosts: costs?.premium,
    nivloCosts: costs?.nivlo,
    loading,
    hasFailed: !!userId && !loading && !costs,
    reload,
  };
}
