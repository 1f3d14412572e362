/*
 * Gives the host's side of a cancellation its sheet, by handing the ref and both handlers to
 * CancellationStandIn with a label for contacting the guest.
 */
import type { Ref } from 'react';
import type { SheetHandle } from '@/components';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { CancellationStandIn } from './CancellationStandIn';

type Props = {
  /**
   * An ordinary prop despite its name; React's forwardRef is not involved.
   */
  forwardRef: Ref<SheetHandle>;
  reservation: Reservation;
  guestPass?: GuestPass | null;
  onReschedule(): void;
  onContactGuest(): void;
  /** Called when its last step closes the sheet. */
  onDismiss(): void;
};

/** In which a host cancels. */
export const HostCancelReservation = ({ forwardRef, onReschedule, onContactGuest }: Props) => (
  <CancellationStandIn
    sheetRef={forwardRef}
    contactLabel="Contact guest"
    onContact={onContactGuest}
    onReschedule={onReschedule}
  />
);
