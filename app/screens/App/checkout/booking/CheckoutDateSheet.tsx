import type { RefObject } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { EditSelector } from '@/domain/date-time/EditSelector';
import { shareChoice } from '@/domain/date-time/pickerTurns';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { BookingMembershipCard } from '@/domain/passes/BookingMembershipCard';
import { useDateSheetReports } from './useDateSheetReports';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: BookedListing;
};

/** Another day and time for the booking that is being paid. Nothing changes until the guest saves. */
export function CheckoutDateSheet({ forwardRef, listing }: Props) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const selectedPass = useCheckoutStore((state) => state.selectedPass);
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate);
  const startTime = useSelectDateTimeStore((state) => state.startTime);
  const endTime = useSelectDateTimeStore((state) => state.endTime);
  useDateSheetReports(listing.id, bookingConfig);
  if (!listing.id) return null;

  function save() {
    if (!selectedDate || !startTime || !endTime) return;
    const times = { selectedDate, startTime, endTime, flexibleDuration: undefined };
    useCheckoutStore.getState().updateBookingConfig({ ...bookingConfig, ...times });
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
          bookingConfig={{ selectedDate, startTime: startTime ?? undefined, endTime: endTime ?? undefined }}
        />
      )}
      <EditSelector listing={listing} bookingConfig={bookingConfig} />
    </EditSheet>
  );
}
