/*
 * Fetches a listing's passes, groups them by family and labels each group, other than the screen's
 * own, with the names in it.
 */
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';
import { hostPassName } from './hostPassName';
import { type PassFamily, passFamilyOf } from './passFamilies';

/**
 * Their order here is the order of the groups returned.
 */
const FAMILIES = ['newer', 'bundles', 'typed'] as const;

/** The names of a listing's passes that are looked after elsewhere than on the screen of `family`. */
export function useOtherPasses(listingId: number | string, family: PassFamily) {
  const { data, previousData, loading, reload } = useQuery(hostPassesV2, {
    variables: { input: { listingId: Number(listingId) } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  // The last answer stands in while a new one is on its way.
  const passes = (data ?? previousData)?.hostPasses;

  const others = FAMILIES.flatMap((other) => {
    const ofOther = passes?.filter((pass) => passFamilyOf(pass) === other) ?? [];
    if (other === family || ofOther.length === 0) return [];
    // Passes of the same name are named once; if no name is left, the label falls back to
    // 'Passes'.
    const names = new Set(ofOther.map((pass) => hostPassName(pass.type, pass)).filter(Boolean));
    return [{ family: other, label: [...names].join(', ') || 'Passes' }];
  });
  const hasOwn = !!passes?.some((pass) => passFamilyOf(pass) === family);
  // An empty list is still an answer, so it counts as neither loading nor failed.
  return { others, hasOwn, isLoading: loading && !passes, hasFailed: !loading && !passes, retry: reload };
}
