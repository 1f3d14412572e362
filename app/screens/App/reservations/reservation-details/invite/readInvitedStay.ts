/*
 * Turns a booking's UTC times into the local day and the decimal hours that its invitation tells.
 * ReservationService splits the booking into a date and two clock times, and both times then go
 * through the same conversion.
 */
import { convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { DateTimeFormats } from '@/components/utils/time/DateTimeFormats';
import { toInvitedTime } from '@/domain/booking-invites/writeRsvpMessage';
import { ReservationService } from '@/domain/bookings/ReservationService';

/**
 * A missing time stays undefined instead of being parsed. 13:15 comes out as 13.25.
 */
const readHours = (time: string) =>
  time ? toInvitedTime(convertTimeToDecimal(time, DateTimeFormats.TIME)) : undefined;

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
