import { lightFormat } from 'date-fns/lightFormat';
import { useSyncExternalStore } from 'react';
import { DateTimeFormats } from './DateTimeFormats';
import { formatInZone } from './formatInZone';
import type { Zone } from './zones';

function watchClock(notify: () => void) {
  const timer = setInterval(notify, 60_000);
  return () => clearInterval(timer);
}

/** The day in a zone ("yyyy-MM-dd"), by default the device's. It may change while a screen is open. */
export const useToday = (zone?: Zone) =>
  useSyncExternalStore(
    watchClock,
    () =>
      (zone && formatInZone(Date.now(), zone, DateTimeFormats.DATE)) ||
      lightFormat(new Date(), DateTimeFormats.DATE),
  );
