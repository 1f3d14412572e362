import { millisecondsInDay } from 'date-fns/constants';
import { readIso, readSql } from '@/components/utils/time/readTime';

type Booked = { start_datetime_utc: string };

/** Until when the other side can answer: for a day, but no longer than until the visit begins, as booked or as asked. */
export function describeDeadline(
  asked: 'guest' | 'host',
  booking: Booked | null | undefined,
  wantedStart: string | null | undefined,
) {
  const inADay = Date.now() + millisecondsInDay;
  const hasADay = readSql(booking?.start_datetime_utc) >= inADay && !(readIso(wantedStart) < inADay);
  return hasADay
    ? `Your ${asked} has 24 hours to respond before your request expires.`
    : `Your request expires if your ${asked} doesn't respond in time.`;
}
