import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { trackListingImpression } from '@/domain/search/searchTracking';
import type { ResultRow } from './resultRows';

const CALM_MS = 300;

/**
 * Reports the cards that stand whole in the list when it comes to rest; returns its scroll listener. The list's own
 * reports go by index, so they miss new results in old places, and know nothing of a lowered sheet.
 */
export function useImpressions(list: RefObject<FlashListRef<ResultRow> | null>, isInSight: boolean) {
  const { searchId } = useSearchAnalytics();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function report() {
    for (const row of list.current ? wholeRowsOf(list.current) : []) {
      if (row.kind !== 'listing') continue;
      const { listing, position } = row;
      trackListingImpression({ listing, orderInSearchResults: position + 1, searchId: searchId.current });
    }
  }

  function reportWhenCalm() {
    clearTimeout(timer.current);
    if (isInSight) timer.current = setTimeout(report, CALM_MS);
  }

  const onSight = useEffectEvent(reportWhenCalm);
  useEffect(() => {
    if (isInSight) onSight();
    return () => clearTimeout(timer.current);
  }, [isInSight]);

  return reportWhenCalm;
}

function wholeRowsOf(list: FlashListRef<ResultRow>) {
  const top = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();
  return (list.props.data ?? []).filter((_, index) => {
    const layout = list.getLayout(index);
    return layout && layout.y >= top && layout.y + layout.height <= top + list.getWindowSize().height;
  });
}
