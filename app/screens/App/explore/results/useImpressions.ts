import { useEffect, useRef } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { trackListingImpression } from '@/domain/search/searchTracking';
import type { ResultRow } from './resultRows';

const CALM_MS = 300;

export const FULLY_VISIBLE = { itemVisiblePercentThreshold: 100, minimumViewTime: 0 };

/** Reports the cards that a scroll comes to rest on. */
export function useImpressions() {
  const { searchId } = useSearchAnalytics();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function report(rows: (ResultRow | undefined)[]) {
    for (const row of rows) {
      if (row?.kind !== 'listing') continue;
      const { listing, position } = row;
      trackListingImpression({ listing, orderInSearchResults: position + 1, searchId: searchId.current });
    }
  }

  return ({ viewableItems }: { viewableItems: { item?: ResultRow }[] }) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => report(viewableItems.map(({ item }) => item)), CALM_MS);
  };
}
