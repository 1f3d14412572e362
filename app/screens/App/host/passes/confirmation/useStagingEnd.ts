import { useLayoutEffect } from 'react';
import { usePassesStore } from '@/screens/App/host/passes/store/passesStore';

/**
 * Drops what the host has changed and not saved once they leave, or the pass is off sale. A step above the screen
 * leaves it be.
 */
export function useStagingEnd(passId: string, isOnSale: boolean) {
  // Before the screen beneath is seen, which would show it as sold.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with its sale, what was staged for it ends
  useLayoutEffect(() => () => usePassesStore.getState().resetPendingPassChanges(passId), [passId, isOnSale]);
}
