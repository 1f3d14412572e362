import { parseISO } from 'date-fns/parseISO';
import { useSyncExternalStore } from 'react';
import { device } from '@/platform/device';
import { formatInZone } from './formatInZone';
import { toInstant } from './readTime';
import { toDayInZone, toDayText } from './serverTimes';
import type { Zone } from './zones';

/**
 * What the device's clocks show, by default now, as the day and hours of a local `Date`. After a flight
 * `new Date()` still has those of the old zone.
 */
export function readDeviceClock(time: number | string = Date.now()) {
  const instant = toInstant(time);
  return device.timeZone()
    ? parseISO(formatInZone(instant, undefined, "yyyy-MM-dd'T'HH:mm:ss.SSS"))
    : new Date(instant);
}

/** The device's zone, for times that stay on the screen: a flight changes them. Absent as for every `Zone`. */
export const useTimeZone = () => useSyncExternalStore(device.onTimeZoneChange, device.timeZone);

function watchClock(notify: () => void) {
  const timer = setInterval(notify, 60_000);
  const stopWatching = device.onTimeZoneChange(notify);
  return () => {
    clearInterval(timer);
    stopWatching();
  };
}

/** The day in a zone ("yyyy-MM-dd"). It may change while a screen is open. */
export const useToday = (zone: Zone) =>
  useSyncExternalStore(
    watchClock,
    () => (zone && toDayInZone(Date.now(), zone)) || toDayText(readDeviceClock()),
  );
