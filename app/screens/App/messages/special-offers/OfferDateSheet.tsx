/*
 * Edits the day and time of an offer in a sheet. The selection is read from the date-time store,
 * apart from the checkout store that holds the offer's terms, and saving copies it from the one to
 * the other. Saving also reports the new values together with `start.dateTime`, then closes the
 * sheet. The props type here is shared with the amenities and guests sheets.
 */
import type { RefObject } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { EditSelector } from '@/domain/date-time/EditSelector';
import type { OfferListing } from './OfferRoutes';
import type { OfferStart } from './startOffer';

export type OfferSheetProps = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: OfferListing;
  bookingId: string | number;
  start: OfferStart;
};

/** When the guest is to come. */
export function OfferDateSheet({ forwardRef, listing, bookingId, start }: OfferSheetProps) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate);
  const startTime = useSelectDateTimeStore((state) => state.startTime);
  const endTime = useSelectDateTimeStore((state) => state.endTime);

  function save() {
    // Repeats the button's disabled test, and narrows the three values to present ones for the
    // calls below.
    if (!selectedDate || !startTime || !endTime) return;
    SegmentService.client?.hostPressedSaveChangeDateTime({
      bookingId,
      newDate: selectedDate,
      newStartTime: startTime,
      newEndTime: endTime,
      ...start.dateTime,
    });
    // The old configuration is spread first so that the new day and times win while the rest, such
    // as the guests, is kept.
    useCheckoutStore.getState().updateBookingConfig({ ...bookingConfig, selectedDate, startTime, endTime });
    forwardRef.current?.close();
  }

  return (
    <EditSheet
      isFullWidth
      forwardRef={forwardRef}
      title="Choose a day and time"
      height="90%"
      save={{
        text: 'Save date and time',
        disabled: !selectedDate || !startTime || !endTime,
        onPress: save,
      }}
    >
      <EditSelector listing={listing} bookingConfig={bookingConfig} />
    </EditSheet>
  );
}
