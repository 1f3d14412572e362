import { millisecondsInDay, millisecondsInHour, millisecondsInSecond } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import type { TimedReservation } from '@/domain/reservations/getLiveReservationStatus';

/** In how many milliseconds a card begins to say or offer something else by itself, if that is within a day. */
export function findNextTurn(
  bookings: readonly TimedReservation[] | undefined,
  now: number,
): number | undefined {
  const waits = (bookings ?? [])
    .flatMap(({ start_datetime_utc, end_datetime_utc }) => {
      const [start, end] = [readSql(start_datetime_utc), readSql(end_datetime_utc)];
      return [start - millisecondsInDay, start - millisecondsInHour, start, end - millisecondsInHour, end];
    })
    .map((moment) => moment - now)
    .filter((wait) => wait > 0 && wait < millisecondsInDay);
  // Each of these is strictly before or after its moment.
  return waits.length > 0 ? Math.min(...waits) + millisecondsInSecond : undefined;
}
