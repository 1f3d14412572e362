import { millisecondsInHour } from 'date-fns/constants';
import { readIso, readSql } from '@/components/utils/time/readTime';
import { toDayInZone, toExactIsoTime } from '@/components/utils/time/serverTimes';
import { getInstantOfHour, getZoneOffset, type Zone } from '@/components/utils/time/zones';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { type BookedParty, readParty } from '@/domain/reservations/readParty';
import type { TimeEdits } from './EditBookingValue';
import type { BookingInfo } from './editBookingDocuments';

/**
 * Hours since the day began, by the listing's clocks: a stay until midnight ends at 24. Undefined without an instant.
 */
function hoursInto(day: string, instant: number, zone: Zone): number | undefined {
  const hours = (instant + getZoneOffset(instant, zone) - readIso(day)) / millisecondsInHour;
  return Number.isNaN(hours) ? undefined : hours;
}

type Booked = BookedParty &
  Pick<BookingInfo, 'start_datetime_utc' | 'end_datetime_utc'> & {
    pool: Pick<BookingInfo['pool'], 'time_zone'>;
  };

export function readBookedConfig(booking: Booked): BookingConfig {
  const zone = booking.pool.time_zone;
  const start = readSql(booking.start_datetime_utc);
  const selectedDate = toDayInZone(start, zone);
  return {
    selectedDate,
    startTime: hoursInto(selectedDate, start, zone),
    endTime: hoursInto(selectedDate, readSql(booking.end_datetime_utc), zone),
    ...readParty(booking),
  };
}

export const haveSameTimes = (one: TimeEdits, other: TimeEdits = {}) =>
  one.selectedDate === other.selectedDate &&
  one.startTime === other.startTime &&
  one.endTime === other.endTime;

/** When a changed booking is to be. What stays is as booked: clocks can't tell the hour that they repeat in autumn. */
export function readPeriod(booking: Booked, { selectedDate, startTime, endTime }: TimeEdits) {
  const zone = booking.pool.time_zone;
  const booked = readBookedConfig(booking);
  const startsAsBooked = selectedDate === booked.selectedDate && startTime === booked.startTime;
  // Midnight is a start like any other.
  if (!selectedDate || startTime === undefined || !endTime) return undefined;
  return {
    start: startsAsBooked
      ? readSql(booking.start_datetime_utc)
      : getInstantOfHour(selectedDate, startTime, zone),
    end:
      startsAsBooked && endTime === booked.endTime
        ? readSql(booking.end_datetime_utc)
        : getInstantOfHour(selectedDate, endTime, zone),
  };
}

/** For questions about a visit's time, as the server takes it. */
export function readStartTime(booking: Booked, times: TimeEdits) {
  const period = readPeriod(booking, times);
  return period && toExactIsoTime(period.start, 'UTC');
}

/** A change that leaves the times alone has none; what it leaves of the party is the booking's. */
export function readRequestedConfig(
  booking: BookingInfo,
  change: BookingInfo['edited_fields'],
): Partial<BookingConfig> | undefined {
  if (!change) return undefined;
  const zone = booking.pool.time_zone;
  const start = readIso(change.start_datetime);
  const end = readIso(change.end_datetime);
  const isMoved = !Number.isNaN(start) || !Number.isNaN(end);
  // A new end alone may lie past midnight, and is still that of the booked day.
  const day = toDayInZone(Number.isNaN(start) ? readSql(booking.start_datetime_utc) : start, zone);
  return {
    selectedDate: isMoved ? day : undefined,
    startTime: hoursInto(day, start, zone),
    endTime: hoursInto(day, end, zone),
    adults: change.adult_guests ?? booking.adult_guests,
    children: change.children_guests ?? booking.children_guests,
    infants: change.infant_guests ?? booking.infant_guests,
    pets: change.pet_guests ?? booking.pet_guests,
  };
}
