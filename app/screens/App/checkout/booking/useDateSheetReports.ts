import { useEffect } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

const ENTERED_FROM = {
  enteredFromContactHostFlow: false,
  enteredFromReservationEdit: false,
  enteredFromPLP: false,
};

/** Tells of each day and of each pair of times that the checkout meets in the pickers' store. */
export function useDateSheetReports(
  listingId: string | undefined,
  { selectedDate: bookedDay, startTime: bookedStart }: BookingConfig,
) {
  const { searchId } = useSearchAnalytics();
  const day = useSelectDateTimeStore((state) => state.selectedDate);
  const start = useSelectDateTimeStore((state) => state.startTime);
  const end = useSelectDateTimeStore((state) => state.endTime);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same times on another day are told again
  useEffect(() => {
    const beginTime = start || bookedStart;
    if (!listingId || !end || !beginTime) return;
    void getCheckoutId().then((checkoutId) =>
      SegmentService.client?.userSubmittedTimeRange({
        checkoutId,
        listingId,
        beginTime,
        endTime: end,
        isMultiDip: false,
        displayedPriceTotal: 0,
        searchId: searchId.current || '',
        ...ENTERED_FROM,
      }),
    );
  }, [start, end, day, bookedStart, listingId, searchId]);

  useEffect(() => {
    if (!listingId) return;
    void getCheckoutId().then((checkoutId) =>
      SegmentService.client?.userChoseDate({
        checkoutId,
        searchId: searchId.current,
        existingDate: bookedDay || day,
        isMultidip: false,
        listingId,
        newDate: day,
        originalSearchIdDate: null,
        fromCalendar: true,
        ...ENTERED_FROM,
        timesDisplayed: [],
        totalTimesAvailable: [],
      }),
    );
  }, [day, bookedDay, listingId, searchId]);
}
