/*
 * Gives the guest's side of a cancellation its sheet, by passing the ref and both handlers to
 * CancellationStandIn with a label for contacting the host.
 */
import type { Ref } from 'react';
import type { SheetHandle } from '@/components';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { CancellationStandIn } from './CancellationStandIn';

type Props = {
  sheetRef: Ref<SheetHandle>;
  reservation: Reservation;
  onReschedule(): void;
  onContactHost(): void;
};

/** In which a guest cancels. */
export const GuestCancelFlow = ({ sheetRef, onReschedule, onContactHost }: Props) => (
  <CancellationStandIn
    sheetRef={sheetRef}
    contactLabel="Contact host"
    onContact={onContactHost}
    onReschedule={onReschedule}
  />
);
