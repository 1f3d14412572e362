import { parseISO } from 'date-fns/parseISO';
import type { RefObject } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { haveSameTimes } from '@/domain/booking-changes/readConfigs';
import { EditSelector } from '@/domain/date-time/EditSelector';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import { countsHours } from '@/domain/passes/guest-pass/countsHours';
import { trackEdit } from './trackEdit';
import { useRunningStay } from './useRunningStay';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  /** Called when other times than the booked ones were saved into the context. */
  onMoved?(): void;
};

/** Midnight of that day where the phone is. */
const writeDay = (day = '') => (day ? parseISO(day).toISOString() : undefined);

/** Another day and time for a booking. Nothing changes until they are saved. */
export function EditDateSheet({ forwardRef, onMoved }: Props) {
  const edit = useEditBookingContext();
  const { booking, bookingConfig: booked, localPendingBookingConfig: pending, guestPass } = edit;
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate);
  const startTime = useSelectDateTimeStore((state) => state.startTime) ?? undefined;
  const endTime = useSelectDateTimeStore((state) => state.endTime) ?? undefined;
  const { isRunning, canOnlyGrow, leastEnd } = useRunningStay(edit);
  if (!booking || !booked || !pending) return null;

  // Midnight is a start like any other.
  const isChosen = !!selectedDate && startTime !== undefined && !!endTime;

  // The host may have asked for longer bookings since. On its own day, this one keeps its length.
  const isOwnDay = (selectedDate || pending.selectedDate) === booked.selectedDate;
  const bookedHours = (booked.endTime ?? 0) - (booked.startTime ?? 0);
  const usualHours = booking.pool.min_booking_length ?? 0;
  const leastHours = isOwnDay ? Math.min(usualHours, bookedHours) : usualHours;

  function save() {
    if (!isChosen || !booked) return;
    const names = {
      host: 'hostPressedSaveChangeDateTime',
      guest: 'guestReservationSaveChangeDateTime',
    } as const;
    trackEdit(edit, names, {
      newDate: writeDay(selectedDate),
      orginalDate: writeDay(booked.selectedDate),
      newStartTime: startTime,
      newEndTime: endTime,
      originalStartTime: booked.startTime,
      originalEndTime: booked.endTime,
    });

    const times = { selectedDate, startTime, endTime };
    const isAsBooked = haveSameTimes(times, booked);
    edit.setPendingTimeEdits(isAsBooked ? undefined : times);
    forwardRef.current?.close();
    if (!isAsBooked) onMoved?.();
  }

  return (
    <EditSheet
      isFullWidth
      forwardRef={forwardRef}
      title="Change date and time"
      subtitle={canOnlyGrow ? "Your stay has begun. It can't be made shorter." : undefined}
      height="90%"
      save={{ text: 'Save date and time', disabled: !isChosen, onPress: save }}
    >
      {guestPass && (
        <BookingMembershipCard
          screen="date-time"
          // The pass has already been charged for the hours of this booking.
          guestPass={{
            ...guestPass,
            hoursLeft: countsHours(guestPass.hoursLeft)
              ? (guestPass.hoursLeft ?? 0) + (booking.pass_hours_used ?? 0)
              : guestPass.hoursLeft,
          }}
          bookingConfig={{ ...pending, selectedDate, startTime, endTime }}
          listingTimezone={booking.pool.time_zone}
          useHostLanguage={edit.currentUserIsHost}
          booking={booking}
        />
      )}
      <EditSelector
        // A partial refund may leave less than the shortest booking.
        listing={{ ...booking.pool, min_booking_length: edit.isFromRefund ? 0 : leastHours }}
        bookingConfig={pending}
        bookingId={booking.id}
        keepsStart={isRunning || edit.isFromRefund}
        leastEnd={leastEnd}
      />
    </EditSheet>
  );
}
