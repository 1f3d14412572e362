import { Text } from 'korvane';
import type { Reservation } from '@/domain/reservations/reservationDetails';

export type DetailsPanelProps = Reservation & {
  /** The signed-in user made the booking. */
  isPrime: boolean;
  showMakeChanges?: boolean;
};

/** When a booking takes place, who comes and why, and the way into changing it. */
export function ReservationDetailsDetailsPanel(_props: DetailsPanelProps) {
  return <Text preset="headline">Date and time</Text>;
}
