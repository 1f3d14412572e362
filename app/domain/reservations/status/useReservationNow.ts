import { millisecondsInDay, millisecondsInHour, millisecondsInSecond } from 'date-fns/constants';
import { useEffect, useMemo, useState } from 'react';
import { readSql } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { getInstantOfHour } from '@/components/utils/time/zones';
import { currentStatus } from './currentStatus';
import type { TimedReservation } from './getLiveReservationStatus';

/** How long a booking's live state and its check-in stay as they are: until the space's midnight at most. */
function getTimeToNextTurn({ start_datetime_utc, end_datetime_utc, poolPrivate }: TimedReservation) {
  const now = Date.now();
  const zone = poolPrivate?.time_zone;
  const midnight = getInstantOfHour(toDayInZone(now, zone), 24, zone);
  const [start, end] = [readSql(start_datetime_utc), readSql(end_datetime_utc)];
  const turns = [
    midnight,
    start - millisecondsInDay,
    start - millisecondsInHour,
    start,
    end - millisecondsInHour,
    end,
  ];
  const next = Math.min(now + millisecondsInDay, ...turns.filter((turn) => turn > now));
  // A second late, since some states begin only after their moment.
  return next - now + millisecondsInSecond;
}

type Held = TimedReservation & { status?: number };

function inStateOfNow<Reservation extends Held>(reservation: Reservation): Reservation {
  const { status, end_datetime_utc } = reservation;
  const latest = status === undefined ? status : currentStatus({ status, end_datetime_utc });
  return latest === status ? reservation : { ...reservation, status: latest };
}

/**
 * Keeps what is drawn of a booking true to the clock: it gives the same booking in its state of now, and a new object
 * whenever the time has something else to say about it.
 */
export function useReservationNow<Reservation extends Held>(reservation: Reservation): Reservation {
  const [latest, setLatest] = useState({ of: reservation, copy: reservation });
  const current = latest.of === reservation ? latest.copy : reservation;

  useEffect(() => {
    const turn = () => setLatest({ of: reservation, copy: { ...current } });
    const timer = setTimeout(turn, getTimeToNextTurn(current));
    return () => clearTimeout(timer);
  }, [reservation, current]);

  // A new object means news: prices are asked for again with each.
  return useMemo(() => inStateOfNow(current), [current]);
}
