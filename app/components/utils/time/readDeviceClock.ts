import { parseISO } from 'date-fns/parseISO';
import { device } from '@/platform/device';
import { formatInZone } from './formatInZone';

/**
 * What the device's clocks show, by default now, as the day and hours of a local `Date`. After a flight
 * `new Date()` still has those of the old zone.
 */
export const readDeviceClock = (instant = Date.now()) =>
  device.timeZone()
    ? parseISO(formatInZone(instant, undefined, "yyyy-MM-dd'T'HH:mm:ss.SSS"))
    : new Date(instant);
