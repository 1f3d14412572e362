/*
 * Measures how many hours lie between one reading of the clock and a booking's start and end, and
 * turns the signs and sizes of those two distances into flags. Whether it is today is asked apart
 * from that, in the listing's own zone.
 */
import { millisecondsInHour } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import { isTodayInZone } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';

export type TimedReservation = {
  start_datetime_utc?: string | null;
  end_datetime_utc?: string | null;
  poolPrivate?: { time_zone?: Zone } | null;
};

/** Where a booking stands at this moment. Without times, nothing of it holds. */
export function getLiveReservationStatus(reservation?: TimedReservation | null) {
  const { start_datetime_utc: start, end_datetime_utc: end, poolPrivate } = reservation ?? {};
  const now = Date.now();
  // A missing time has to come out as NaN, with which each comparison is false. A zero would read
  // as ended long ago.
  const hoursTo = (time?: string | null) => (readSql(time) - now) / millisecondsInHour;
  const [toStart, toEnd] = [hoursTo(start), hoursTo(end)];
  return {
    startsWithinTheNextHour: toStart > 0 && toStart < 1,
    startsWithinTheNext24Hours: toStart > 0 && toStart < 24,
    endsWithinTheNextHour: toEnd > 0 && toEnd < 1,
    isLive: toStart <= 0 && toEnd > 0,
    /** By the space's clocks. */
    isToday: isTodayInZone(start, poolPrivate?.time_zone),
    didEnd: toEnd < 0,
  };
}
