import { View } from 'react-native';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = {
  /** The other side of the booking. */
  user: Reservation['user'];
  /** Opens the conversation with them. */
  contact(): void;
  reservation: Reservation;
  /** An invited guest, who neither hosts nor made the booking. */
  isAttendee: boolean;
  /** The reservation was opened to write the review. */
  goToReview: boolean;
  isPartnershipReservation: boolean;
};

/** The host to a guest, the guest to a host. */
export function ReservationDetailsUserPanel(_props: Props) {
  return <View />;
}
