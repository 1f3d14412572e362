import { readSql } from '@/components/utils/time/readTime';
import { STAYS } from '@/domain/bookings/statusGroups';
import type { Reservation } from '@/domain/reservations/reservationDetails';

type Stay = Pick<Reservation, 'status' | 'end_datetime_utc' | 'host_review' | 'swimmer_review'>;

/** Whether the stay is over and this side has yet to review it. */
export function canRateStay(stay: Stay, isHost: boolean) {
  const isOver = STAYS.includes(stay.status) && readSql(stay.end_datetime_utc) < Date.now();
  return isOver && !(isHost ? stay.host_review : stay.swimmer_review);
}
