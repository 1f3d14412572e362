import { millisecondsInMinute } from 'date-fns/constants';
import { format } from 'date-fns/format';
import { getDeviceDateLocale } from './getDeviceDateLocale';
import { WallClock } from './WallClock';
import { getZoneOffset, type Zone } from './zones';

/** An instant as a zone's clocks show it. Empty where the instant or the zone can't be read. */
export function formatInZone(instant: number, zone: Zone, pattern: string): string {
  const offset = getZoneOffset(instant, zone);
  if (Number.isNaN(instant + offset)) return '';
  return format(instant + offset, pattern, {
    in: (reading) => new WallClock(reading, offset / millisecondsInMinute),
    locale: getDeviceDateLocale(),
  });
}
