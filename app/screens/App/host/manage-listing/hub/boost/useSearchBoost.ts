import { useEffect, useEffectEvent } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { searchBoostQuery } from './boostDocuments';

/** Where a listing stands with its boost, asked for anew whenever the host comes back to it. */
export function useSearchBoost(listingId: number, { skip }: { skip: boolean }) {
  const { data, loading, reload } = useQuery(searchBoostQuery, {
    variables: { listingId },
    skip,
    // What is known already keeps its place meanwhile.
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });

  const isFocused = useIsScreenFocused();
  const renew = useEffectEvent(() => {
    if (!skip && !loading) reload();
  });
  useEffect(() => {
    if (isFocused) renew();
  }, [isFocused]);

  return { boost: data?.searchBoost, isLoading: loading && !data };
}
