import { useEffect, useEffectEvent } from 'react';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';

type Query = {
  loading: boolean;
  refetch(): Promise<unknown>;
};

/** Has a query ask anew whenever its screen comes to the front. Without one, there is nothing to ask yet. */
export function useRenewOnVisit(query: Query | undefined) {
  const isFocused = useIsScreenFocused();
  const renew = useEffectEvent(() => {
    // A failure leaves what had loaded before.
    if (query && !query.loading) void query.refetch().catch(() => {});
  });
  useEffect(() => {
    if (isFocused) renew();
  }, [isFocused]);
}
