/*
 * Chooses between three ways to cancel: one plain question for a partnership, and separate flows
 * for host and guest. All three get the same sheet handle. The host's and guest's flows share one
 * follow-up here, while the partnership question is given the refresh itself and reports back
 * through the context's `afterChange`.
 */
import type { Ref } from 'react';
import type { SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { GuestCancelFlow } from '@/screens/App/cancellation/guest/GuestCancelFlow';
import { HostCancelReservation } from '@/screens/App/cancellation/host/HostCancelReservation';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { ConfirmCancelPartnershipReservation } from './ConfirmCancelPartnershipReservation';

type Props = {
  sheetRef: Ref<SheetHandle>;
  reservation: Reservation;
  isPartnership: boolean;
  contact(): void;
  reschedule(): void;
  refresh(): Promise<Reservation | undefined>;
  /** Scrolls the page below to where it says that the booking is cancelled. */
  showStatus(): void;
};

/** The way to cancel that fits the booking and who looks at it. */
export function CancelSheet({ sheetRef, reservation, isPartnership, ...props }: Props) {
  const { isHost, guestPass, afterChange, setReservationChanged } = useReservationContext();
  const { contact, reschedule, refresh, showStatus } = props;
  // The caller presents the sheet through its own ref; this handle lets the code here dismiss it
  // too.
  const sheet = useSheetHandle(sheetRef);

  // The refresh is started last and not awaited, so marking the change and scrolling don't wait
  // for the network.
  function tellCancelled() {
    setReservationChanged(true);
    showStatus();
    void refresh();
  }

  // Tested before the side, because host and guest of a partnership get the same question.
  if (isPartnership) {
    return (
      <ConfirmCancelPartnershipReservation
        sheetRef={sheet}
        reservationId={reservation.id}
        isHost={isHost}
        refresh={refresh}
        onCancelled={() => afterChange?.()}
      />
    );
  }
  return isHost ? (
    <HostCancelReservation
      forwardRef={sheet}
      reservation={reservation}
      guestPass={guestPass}
      onReschedule={reschedule}
      onContactGuest={contact}
      onDismiss={tellCancelled}
    />
  ) : (
    <GuestCancelFlow
      sheetRef={sheet}
      reservation={reservation}
      guestPass={guestPass}
      onReschedule={() => {
        // Closes the sheet before rescheduling starts, so it isn't left open over the page.
        sheet.current?.dismiss();
        reschedule();
      }}
      onContactHost={contact}
      refresh={refresh}
      onCancelled={tellCancelled}
    />
  );
}
