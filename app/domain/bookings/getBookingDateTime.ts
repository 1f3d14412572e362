import { millisecondsInMinute } from 'date-fns/constants';
import { formatInZone } from '@/components/utils/time/formatInZone';
import { readIso } from '@/components/utils/time/readTime';
import { getInstantInZone, type Zone } from '@/components/utils/time/zones';

const ISO_WITH_OFFSET = "yyyy-MM-dd'T'HH:mm:ssxxx";

/**
 * A decimal hour of a day on the listing's clocks, as in "2024-06-01T13:30:00-04:00". 24 is the midnight that
 * ends the day, 0 is no time. Empty where something is missing.
 */
export function getBookingDateTime(
  day: string | null | undefined,
  hours: number | null | undefined,
  zone: Zone,
): string {
  if (!hours || !zone) return '';
  const reading = readIso(day) + Math.round(hours * 60) * millisecondsInMinute;
  return formatInZone(getInstantInZone(reading, zone), zone, ISO_WITH_OFFSET);
}
