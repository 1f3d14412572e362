import { convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { DateTimeFormats } from '@/components/utils/time/DateTimeFormats';
import { ReservationService } from '@/domain/bookings/ReservationService';

const MIDNIGHT = 24;
const NO_TIME = 0;

/** In an invitation 0 is no time at all, so a stay from or to midnight names 24. */
const readHours = (time: string) =>
  time ? convertTimeToDecimal(time, DateTimeFormats.TIME) || MIDNIGHT : NO_TIME;

/** The day and hours of a booking, as its invitation tells them. */
export function readInvitedStay(
  reservation: Parameters<typeof ReservationService.getReservationDateAndTime>[0],
) {
  const stay = ReservationService.getReservationDateAndTime(reservation, DateTimeFormats.DATE);
  return {
    reservationDate: stay.date,
    reservationStartTime: readHours(stay.startTime),
    reservationEndTime: readHours(stay.endTime),
  };
}
