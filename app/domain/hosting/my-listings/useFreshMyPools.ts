import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useMyPools } from './useMyPools';

/** The host's listings, asked for anew whenever the screen comes back to the front. */
export function useFreshMyPools() {
  const pools = useMyPools({ fetchPolicy: 'cache-and-network' });
  useOnReturn(pools.refetch);
  return pools;
}
