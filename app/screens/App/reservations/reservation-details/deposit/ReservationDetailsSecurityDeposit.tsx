import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = { reservation: Reservation };

/** For the host: the deposit held, what became of it, and the way to claim it. */
export function ReservationDetailsSecurityDeposit(_props: Props) {
  return null;
}
