import { useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import type { OverlappingBookingError } from '@/screens/App/host/calendar/scheduleDocuments';
import { ConflictDialog } from './ConflictDialog';
import { describeConflict } from './describeConflict';

type Props = {
  /** A new one, even if it says the same, asks the host anew. */
  conflict: OverlappingBookingError;
  listing: HostListing;
  /** Blocks the hours all the same. */
  onApply(): void;
  /** Before the reservation opens, and once the host is back from it. */
  onView(): void;
  onReturn(): void;
  /** Called after each change of the reservation there. */
  onReservationChange(): void;
};

/** Asks the host what to do about the reservations in the hours that they want to block. */
export function ReservationConflict({
  conflict,
  listing,
  onApply,
  onView,
  onReturn,
  onReservationChange,
}: Props) {
  const [answered, setAnswered] = useState<OverlappingBookingError>();
  const { bookings } = conflict;
  const hide = () => setAnswered(conflict);

  function close() {
    SegmentService.client?.hostCalendarCloseScheduleConflict({});
    hide();
  }

  function apply() {
    const bookingIds = bookings.map(({ id }) => id);
    const bookingDateTimes = bookings.map(({ from }) => from);
    SegmentService.client?.hostCalendarPressedApplyBlockScheduleConflict({
      conflictedBookingId: bookingIds,
      conflictedDate: bookingDateTimes,
      conflictedHour: bookingDateTimes,
      listingId: listing.id,
    });
    hide();
    onApply();
  }

  function view({ id, from, to }: OverlappingBookingError['bookings'][number]) {
    SegmentService.client?.hostCalendarViewReservationScheduleConflict({
      conflictedBookingId: id,
      conflictedDate: from,
      conflictedHour: to,
    });
    hide();
    onView();
    SegmentService.client?.hostPressedViewReservation({ bookingId: Number(id) });
    let isAsTold = true;
    RootNavigation.navigate('ReservationDetails', {
      bookingId: id,
      isHost: true,
      afterChange() {
        isAsTold = false;
        onReservationChange();
      },
      onBack() {
        // It may be out of the way by now: the next save finds out.
        if (isAsTold) setAnswered(undefined);
        onReturn();
      },
    });
  }

  const [only, another] = bookings;
  return (
    <ConflictDialog
      isVisible={answered !== conflict}
      text={describeConflict(conflict, listing)}
      onApply={apply}
      onView={only && !another ? () => view(only) : undefined}
      onClose={close}
    />
  );
}
