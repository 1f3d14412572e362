import { lightFormat } from 'date-fns/lightFormat';
import { useSyncExternalStore } from 'react';
import { device } from '@/platform/device';
import { DateTimeFormats } from './DateTimeFormats';
import { formatInZone } from './formatInZone';
import { readDeviceClock } from './readDeviceClock';
import type { Zone } from './zones';

function watchClock(notify: () => void) {
  const timer = setInterval(notify, 60_000);
  const stopWatching = device.onTimeZoneChange(notify);
  return () => {
    clearInterval(timer);
    stopWatching();
  };
}

/** The day in a zone ("yyyy-MM-dd"), by default the device's. It may change while a screen is open. */
export const useToday = (zone?: Zone) =>
  useSyncExternalStore(
    watchClock,
    () =>
      (zone && formatInZone(Date.now(), zone, DateTimeFormats.DATE)) ||
      lightFormat(readDeviceClock(), DateTimeFormats.DATE),
  );
