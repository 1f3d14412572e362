/*
 * Sends two kinds of analytics while the checkout is mounted: one once a pair of times is
 * complete, one for the day. Both effects watch the pickers' store and set it beside what the
 * booking already holds, and neither hands anything back to the component. Without a listing id
 * nothing is sent.
 */
import { useEffect } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { NO_ENTRY } from '@/domain/booking-entry/entryFlags';
import { trackTimeRange } from '@/domain/booking-entry/trackTimeRange';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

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
    // The store may have an end but no start yet: with 15:00 picked and a booked start of 13:00,
    // the pair told is 13:00 to 15:00.
    const beginTime = start || bookedStart;
    if (!listingId || !end || !beginTime) return;
    void trackTimeRange({
      listingId,
      beginTime,
      endTime: end,
      displayedPriceTotal: 0,
      searchId: searchId.current,
      ...NO_ENTRY,
    });
  }, [start, end, day, bookedStart, listingId, searchId]);

  useEffect(() => {
    if (!listingId) return;
    // The search id is read after the checkout id has arrived, so it is the one current by then.
    // With no day booked yet, the old and the new date are the same.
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
        ...NO_ENTRY,
        timesDisplayed: [],
        totalTimesAvailable: [],
      }),
    );
  }, [day, bookedDay, listingId, searchId]);
}
