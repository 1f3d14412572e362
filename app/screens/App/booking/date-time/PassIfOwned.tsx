import { Spacer } from 'korvane';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { BookingMembershipCard } from '@/domain/passes/BookingMembershipCard';

/** What the guest's own pass has left for this booking. */
export function PassIfOwned({ guestPass, ...booking }: BookingFlowParams) {
  const startTime = useSelectDateTimeStore((state) => state.startTime) || booking.startTime;
  const endTime = useSelectDateTimeStore((state) => state.endTime) || booking.endTime;
  if (!guestPass) return null;

  return (
    <>
      <BookingMembershipCard
        screen="date-time"
        guestPass={guestPass}
        bookingConfig={{ startTime, endTime }}
      />
      <Spacer height={3} />
    </>
  );
}
