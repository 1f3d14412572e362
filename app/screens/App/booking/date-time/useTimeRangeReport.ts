import { useEffect } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { entryFlags } from '@/domain/booking-entry/entryFlags';
import { trackTimeRange } from '@/domain/booking-entry/trackTimeRange';

type Report = {
  listingId?: string;
  startTime?: number | null;
  endTime?: number | null;
  displayedPriceTotal: number;
  fromScreen?: string;
};

/** Tells of each pair of times that the guest settles on, and again of its price once that is known. */
export function useTimeRangeReport({
  listingId,
  startTime,
  endTime,
  displayedPriceTotal,
  fromScreen,
}: Report) {
  const { searchId } = useSearchAnalytics();

  useEffect(() => {
    if (!startTime || !endTime) return;
    void trackTimeRange({
      listingId,
      beginTime: startTime,
      endTime,
      displayedPriceTotal,
      searchId: searchId.current,
      ...entryFlags(fromScreen, 'PoolDetailsLong'),
    });
  }, [listingId, startTime, endTime, displayedPriceTotal, searchId, fromScreen]);
}
