import { lightFormat } from 'date-fns/lightFormat';
import { useSyncExternalStore } from 'react';
import { DateTimeFormats } from './DateTimeFormats';

function watchClock(notify: () => void) {
  const timer = setInterval(notify, 60_000);
  return () => clearInterval(timer);
}

/** The device's day ("yyyy-MM-dd"), which may change while a screen is open. */
export const useToday = () =>
  useSyncExternalStore(watchClock, () => lightFormat(new Date(), DateTimeFormats.DATE));
