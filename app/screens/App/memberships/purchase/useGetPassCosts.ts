import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { getPassCosts } from '@/domain/memberships/membershipDocuments';

/** What each membership costs this guest now, in currency units. Absent until the server has said so. */
export function useGetPassCosts() {
  const userId = useUserStore((state) => Number(state.user?.id ?? 0));
  const { data, loading } = useQuery(getPassCosts, { variables: { userId }, skip: !userId });
  const costs = data?.getPassCosts.__typename === 'PassCostsResult' ? data.getPassCosts : undefined;

  return { premiumCosts: costs?.premium, nivloCosts: costs?.nivlo, loading };
}
