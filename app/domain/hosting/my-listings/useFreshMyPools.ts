import { useEffect, useEffectEvent } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useMyPools } from './useMyPools';

/** The host's listings, asked for anew whenever the screen comes back to the front. */
export function useFreshMyPools() {
  const pools = useMyPools({ fetchPolicy: 'cache-and-network' });
  const isFocused = useIsScreenFocused();

  const renew = useEffectEvent(() => {
    if (!pools.loading) void pools.refetch();
  });
  useEffect(() => {
    if (isFocused) renew();
  }, [isFocused]);

  return pools;
}
