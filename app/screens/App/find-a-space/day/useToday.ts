import { useSyncExternalStore } from 'react';
import { writeDay } from '@/domain/search/searchDates';

function watchClock(notify: () => void) {
  const timer = setInterval(notify, 60_000);
  return () => clearInterval(timer);
}

/** The device's day, which may change while a screen is open. */
export const useToday = () => useSyncExternalStore(watchClock, () => writeDay(new Date()));
