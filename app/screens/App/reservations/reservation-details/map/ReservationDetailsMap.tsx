import { View } from 'react-native';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Props = Pick<Reservation, 'id' | 'poolPrivate' | 'latitude' | 'longitude'>;

/** Where the space is, and the way there. */
export function ReservationDetailsMap(_props: Props) {
  return <View />;
}
