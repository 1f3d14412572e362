import { millisecondsInDay, millisecondsInHour, millisecondsInSecond } from 'date-fns/constants';
import { startOfTomorrow } from 'date-fns/startOfTomorrow';
import { useEffect, useState } from 'react';
import { readSql } from '@/components/utils/time/readTime';
import type { TimedReservation } from './getLiveReservationStatus';

/** How long a booking's live state and its check-in stay as they are: until midnight at most. */
function getTimeToNextTurn({ start_datetime_utc, end_datetime_utc }: TimedReservation) {
  const now = Date.now();
  const [start, end] = [readSql(start_datetime_utc), readSql(end_datetime_utc)];
  const turns = [start - millisecondsInDay, start - millisecondsInHour, start, end - millisecondsInHour, end];
  const next = Math.min(startOfTomorrow().getTime(), ...turns.filter((turn) => turn > now));
  // A second late, since some states begin only after their moment.
  return next - now + millisecondsInSecond;
}

/**
 * Keeps what is drawn of a booking true to the clock: it gives the same booking, and a new object whenever the
 * time has something else to say about it.
 */
export function useReservationNow<Reservation extends TimedReservation>(
  reservation: Reservation,
): Reservation {
  const [latest, setLatest] = useState({ of: reservation, copy: reservation });
  const current = latest.of === reservation ? latest.copy : reservation;

  useEffect(() => {
    const turn = () => setLatest({ of: reservation, copy: { ...current } });
    const timer = setTimeout(turn, getTimeToNextTurn(current));
    return () => clearTimeout(timer);
  }, [reservation, current]);

  return current;
}
