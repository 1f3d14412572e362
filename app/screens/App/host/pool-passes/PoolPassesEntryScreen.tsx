/*
 * Shows a skeleton while it reads whether the introduction was seen, then replaces itself, so that
 * going back does not land here.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/core/navigation/routes';
import { hasSeenPoolPassesIntro } from './intro/introSeen';
import { PoolPassesSkeleton } from './PoolPassesSkeleton';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesEntry: { listingId: number | string };
  }
}

/** The way in: to the introduction, and once a host knows it, straight to the passes. */
export function PoolPassesEntryScreen({ navigation, route }: ScreenProps<'PoolPassesEntry'>) {
  const { listingId } = route.params;

  useEffect(() => {
    // Turned off on cleanup, so a late answer cannot navigate after the screen is gone.
    let isCurrent = true;

    async function decide() {
      // A failed read counts as not seen and leads to the introduction.
      const isKnown = await hasSeenPoolPassesIntro(listingId).catch(() => false);
      if (isCurrent) navigation.replace(isKnown ? 'PoolPassesSelection' : 'PoolPassesIntro', { listingId });
    }
    void decide();

    return () => {
      isCurrent = false;
    };
  }, [listingId, navigation]);

  return <PoolPassesSkeleton />;
}
