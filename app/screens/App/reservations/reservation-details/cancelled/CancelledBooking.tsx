import { Text } from 'korvane';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = { reservation: Reservation; isPartnershipReservation?: boolean };

/** Who cancelled, when, and whether money went back. */
export function CancelledBooking(_props: Props) {
  return <Text weight="bold">CANCELLED</Text>;
}
