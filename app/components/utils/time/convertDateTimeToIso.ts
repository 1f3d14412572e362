import { millisecondsInHour, millisecondsInMinute } from 'date-fns/constants';
import { formatInZone } from './formatInZone';
import { readIso } from './readTime';
import { getInstantInZone, type Zone } from './zones';

/** "2024-06-01" and 9.5 as an instant of that zone's clocks. 24 is the midnight that ends the day. */
export function convertDateTimeToIso(day: string, hours: number, zone?: Zone): string {
  const midnight = readIso(day);
  // In minutes, so that no fraction of an hour leaves seconds behind.
  const reading =
    midnight + Math.round((hours * millisecondsInHour) / millisecondsInMinute) * millisecondsInMinute;
  return formatInZone(getInstantInZone(reading, zone), undefined, "yyyy-MM-dd'T'HH:mm:ssXXX");
}
