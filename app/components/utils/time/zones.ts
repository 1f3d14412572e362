import { millisecondsInDay, millisecondsInMinute } from 'date-fns/constants';
import { dateFormatter } from '@/core/localization/formatters';
import { device } from '@/platform/device';
import { readIso, type TimeText } from './readTime';

/** An IANA name. Absent means the device's zone, unless a function says otherwise. */
export type Zone = string | null | undefined;

/** For times that belong to the person who holds the device, not to a listing. */
export const DEVICE_ZONE = undefined;

// Digits only: Hermes can't be relied on to name an offset, which the zone libraries need it to do.
const CLOCK_FIELDS = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  hour12: false,
} as const;

/** How far a zone's clocks are ahead of UTC at an instant, in milliseconds. NaN for an unknown zone. */
export function getZoneOffset(instant: number, zone: Zone): number {
  const name = zone || device.timeZone();
  if (!name) return -new Date(instant).getTimezoneOffset() * millisecondsInMinute;
  if (name.toUpperCase() === 'UTC') return 0;
  try {
    const text = dateFormatter('en-US', { ...CLOCK_FIELDS, timeZone: name }).format(instant);
    const [month = NaN, day, year = NaN, hour = NaN, minute] = text.match(/\d+/g)?.map(Number) ?? [];
    const startOfMinute = Math.floor(instant / millisecondsInMinute) * millisecondsInMinute;
    // Some engines call the first hour of a day 24.
    return Date.UTC(year, month - 1, day, hour % 24, minute) - startOfMinute;
  } catch {
    return NaN;
  }
}

/**
 * The instant at which a zone's clocks show a reading (given as if it were UTC). A time that a clock change
 * repeats is its first occurrence; one that it skips moves forward by the change.
 */
export function getInstantInZone(reading: number, zone: Zone): number {
  const before = getZoneOffset(reading - millisecondsInDay, zone);
  const after = getZoneOffset(reading + millisecondsInDay, zone);
  const fits = (offset: number) => getZoneOffset(reading - offset, zone) === offset;
  return reading - (before === after || fits(before) || !fits(after) ? before : after);
}

/** A decimal hour of a day on a zone's clocks, to the minute. 24 is the midnight that ends the day. */
export const getInstantOfHour = (day: TimeText, hours: number, zone: Zone) =>
  getInstantInZone(readIso(day) + Math.round(hours * 60) * millisecondsInMinute, zone);
