import { millisecondsInHour } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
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
  const hoursTo = (time?: string | null) => (readSql(time) - now) / millisecondsInHour;
  const [toStart, toEnd] = [hoursTo(start), hoursTo(end)];
  const today = toDayInZone(now);
  return {
    startsWithinTheNextHour: toStart > 0 && toStart < 1,
    startsWithinTheNext24Hours: toStart > 0 && toStart < 24,
    endsWithinTheNextHour: toEnd > 0 && toEnd < 1,
    isLive: toStart <= 0 && toEnd > 0,
    isToday: toDayInZone(start, poolPrivate?.time_zone) === today,
    didEnd: toEnd < 0,
  };
}
