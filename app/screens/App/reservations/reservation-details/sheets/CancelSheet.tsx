import type { Ref } from 'react';
import type { SheetHandle } from '@/components';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { GuestCancelFlow } from '@/screens/App/cancellation/GuestCancelFlow';
import { HostCancelReservation } from '@/screens/App/cancellation/HostCancelReservation';
import { useReservationContext } from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { ConfirmCancelPartnershipReservation } from './ConfirmCancelPartnershipReservation';

type Props = {
  sheetRef: Ref<SheetHandle>;
  reservation: Reservation;
  isPartnership: boolean;
  contact(): void;
  reschedule(): void;
  refresh(): Promise<Reservation | undefined>;
};

/** The way to cancel that fits the booking and who looks at it. */
export function CancelSheet({ sheetRef, reservation, isPartnership, ...props }: Props) {
  const { isHost, guestPass, afterChange } = useReservationContext();
  const { contact, reschedule, refresh } = props;

  if (isPartnership) {
    return (
      <ConfirmCancelPartnershipReservation
        sheetRef={sheetRef}
        reservationId={reservation.id}
        isHost={isHost}
        refresh={refresh}
        onCancelled={() => afterChange?.()}
      />
    );
  }
  return isHost ? (
    <HostCancelReservation
      forwardRef={sheetRef}
      reservation={reservation}
      guestPass={guestPass}
      onReschedule={reschedule}
      onContactGuest={contact}
      onDismiss={refresh}
    />
  ) : (
    <GuestCancelFlow
      sheetRef={sheetRef}
      reservation={reservation}
      onReschedule={reschedule}
      onContactHost={contact}
    />
  );
}
