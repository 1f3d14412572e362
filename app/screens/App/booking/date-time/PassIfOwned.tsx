import { Spacer } from 'korvane';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { BookingMembershipCard } from '@/domain/passes/BookingMembershipCard';

/** What the guest's own pass has left for this booking. */
export function PassIfOwned({ guestPass, ...booking }: BookingFlowParams) {
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate) || booking.selectedDate;
  const startTime = useSelectDateTimeStore((state) => state.startTime) || booking.startTime;
  const endTime = useSelectDateTimeStore((state) => state.endTime) || booking.endTime;
  if (!guestPass) return null;

  const { adults = 1, children = 0, infants = 0, pets = 0 } = booking;
  return (
    <>
      <BookingMembershipCard
        screen="date-time"
        guestPass={guestPass}
        bookingConfig={{ adults, children, infants, pets, selectedDate, startTime, endTime }}
      />
      <Spacer height={3} />
    </>
  );
}
