/*
 * Writes the day of an instant as text, or gives an empty string when `dayOfInstant` finds none.
 */
import { writeDay } from '@/components/utils/time/writeTime';
import { dayOfInstant } from '@/domain/listing-availability/dayOfInstant';

/** "Sun, Jun 1, 2031", or nothing. */
export function stringifyDate(instant?: string | null) {
  const day = dayOfInstant(instant);
  return day ? writeDay(day, 'Thu, Jul 4, 2024') : '';
}
