/*
 * Lets the guest pick another day and time in a sheet over the checkout. Two stores are at work:
 * the picker's store holds the choice in progress, and the checkout store holds the booking.
 * Saving copies the choice from the first to the second, then closes the sheet. A hook beside the
 * sheet watches the picker's store and reports choices as they are made, saved or not.
 */
import { type RefObject, useEffect } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { NO_ENTRY } from '@/domain/booking-entry/entryFlags';
import { trackTimeRange } from '@/domain/booking-entry/trackTimeRange';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { EditSelector } from '@/domain/date-time/EditSelector';
import { shareChoice } from '@/domain/date-time/pickerTurns';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: BookedListing;
  /** On the day of this one, the host has agreed to any time. */
  inquiryId?: string | number;
};

/** Another day and time for the booking that is being paid. Nothing changes until the guest saves. */
export function CheckoutDateSheet({ forwardRef, listing, inquiryId }: Props) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  // With a pass, its card is shown against the times being picked, so the guest sees it for the
  // new choice before saving.
  const selectedPass = useCheckoutStore((state) => state.selectedPass);
  const updateBookingConfig = useCheckoutStore((state) => state.updateBookingConfig);
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate);
  const startTime = useSelectDateTimeStore((state) => state.startTime);
  const endTime = useSelectDateTimeStore((state) => state.endTime);
  // Runs before the return below to keep the order of hooks fixed. It accepts a missing listing id
  // and then reports nothing.
  useDateSheetReports(listing.id, bookingConfig);
  if (!listing.id) return null;

  function save() {
    // The same condition disables the button; here it also narrows the types for the update.
    if (!selectedDate || !startTime || !endTime) return;
    // The length is cleared by name, because the spread below would otherwise keep it. A booking
    // from 10 to 12.5 with a length of 2.5, moved to 14 to 24, would still claim 2.5 hours.
    const times = { selectedDate, startTime, endTime, flexibleDuration: undefined };
    // The new times come last so that they win, and the guests in the booking stay as they were.
    updateBookingConfig({ ...bookingConfig, ...times });
    shareChoice(listing.id);
    forwardRef.current?.close();
  }

  return (
    <EditSheet
      isFullWidth
      forwardRef={forwardRef}
      title="Change date and time"
      height="90%"
      save={{
        text: 'Save date and time',
        disabled: !selectedDate || !startTime || !endTime,
        onPress: save,
      }}
    >
      {selectedPass && (
        <BookingMembershipCard
          guestPass={selectedPass}
          bookingConfig={{
            ...bookingConfig,
            selectedDate,
            startTime: startTime ?? undefined,
            endTime: endTime ?? undefined,
          }}
          listingTimezone={listing.time_zone}
        />
      )}
      <EditSelector isInquiry listing={listing} bookingConfig={bookingConfig} bookingId={inquiryId} />
    </EditSheet>
  );
}

/** Reports each day and each pair of times that the guest picks. */
function useDateSheetReports(
  listingId: string | undefined,
  { selectedDate: bookedDay, startTime: bookedStart }: BookingConfig,
) {
  const { searchId } = useSearchAnalytics();
  const day = useSelectDateTimeStore((state) => state.selectedDate);
  const start = useSelectDateTimeStore((state) => state.startTime);
  const end = useSelectDateTimeStore((state) => state.endTime);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the same times on another day are told again
  useEffect(() => {
    // An end alone is enough for a report: with 14 picked as the end and a booked start of 10, it
    // tells of 10 to 14.
    const beginTime = start || bookedStart;
    // The end has no such fallback, so nothing goes out until one is picked.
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

  // Kept apart from the times, so a new time on the same day is not reported as a new day. Where
  // no day was booked, the picked one also stands as the existing date.
  useEffect(() => {
    if (!listingId) return;
    // The days are those of the render that started this effect, even if the guest picks again
    // before the checkout id arrives.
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
