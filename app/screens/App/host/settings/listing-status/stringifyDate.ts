import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { dayOfInstant } from '@/domain/listing-availability/dayOfInstant';

/** "Sun, Jun 1, 2031", or nothing. */
export function stringifyDate(instant?: string | null) {
  const day = dayOfInstant(instant);
  return day ? format(parseISO(day), 'EEE, MMM d, y') : '';
}
