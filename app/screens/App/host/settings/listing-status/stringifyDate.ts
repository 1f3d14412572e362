import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

/** "yyyy-MM-dd". An off season's instants are days in UTC, the same ones on every phone. */
export const dayOfInstant = (instant?: string | null) => instant?.slice(0, 10) || undefined;

/** "Sun, Jun 1, 2031", or nothing. */
export function stringifyDate(instant?: string | null) {
  const day = dayOfInstant(instant);
  return day ? format(parseISO(day), 'EEE, MMM d, y') : '';
}
