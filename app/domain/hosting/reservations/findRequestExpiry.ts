import { millisecondsInHour } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import type { HostReservation } from './HostReservation';

const DEFAULT_HOURS_TO_ANSWER = 24;

type Request = Pick<HostReservation, 'created_at' | 'expiration_limit' | 'start_datetime_utc'>;

/** Until when the host can answer, in milliseconds since 1970. */
export const findRequestExpiry = ({ created_at, expiration_limit, start_datetime_utc }: Request) =>
  Math.min(
    readSql(created_at) + (expiration_limit ?? DEFAULT_HOURS_TO_ANSWER) * millisecondsInHour,
    // Nobody can accept it once the visit would have begun.
    readSql(start_datetime_utc),
  );
