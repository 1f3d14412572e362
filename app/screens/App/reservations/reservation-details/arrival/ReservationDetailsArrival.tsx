import { View } from 'react-native';
import type { ArrivalDetails, Reservation } from '@/domain/reservations/reservationDetails';

type Props = {
  pool: Reservation['poolPrivate'];
  /** Absent until it has loaded. */
  additionalDetails?: ArrivalDetails;
};

/** How to get in, where to park, and how to behave. */
export function ReservationDetailsArrival(_props: Props) {
  return <View />;
}
