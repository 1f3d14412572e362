/*
 * Turns the store's dismissal flags into badges to show, and passes its dismiss actions through.
 * The effect asks for a load when the user id changes; `loadOnce` ignores repeats, so several
 * components can use the hook.
 */
import { useEffect } from 'react';
import { useUserStore } from '@/core/stores/userStore';
import { hostProTabBadgesStore, useHostProTabBadgesStore } from './hostProTabBadgesStore';

export function useHostProTabBadges() {
  const userId = useUserStore(({ user }) => user?.id);
  const badges = useHostProTabBadgesStore();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user has other badges
  useEffect(() => hostProTabBadgesStore.getState().loadOnce(), [userId]);

  // Null is not yet read, so a badge waits for the answer instead of flashing up.
  const isDue = (isDismissed: boolean | null) => !!userId && isDismissed === false;
  return {
    showProNavBadge: isDue(badges.navDismissed),
    showPromoteBadge: isDue(badges.promoteDismissed),
    showHostingGuideBadge: isDue(badges.hostingGuideDismissed),
    dismissNavBadge: badges.dismissNavBadge,
    dismissPromoteBadge: badges.dismissPromoteBadge,
    dismissHostingGuideBadge: badges.dismissHostingGuideBadge,
  };
}
