import { useEffect } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import { entryFlags } from '@/screens/App/booking/entryFlags';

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
    void getCheckoutId().then((checkoutId) =>
      SegmentService.client?.userSubmittedTimeRange({
        checkoutId,
        listingId,
        beginTime: startTime,
        endTime,
        isMultiDip: false,
        displayedPriceTotal,
        searchId: searchId.current || '',
        ...entryFlags(fromScreen, 'PoolDetailsLong'),
      }),
    );
  }, [listingId, startTime, endTime, displayedPriceTotal, searchId, fromScreen]);
}
