import { useEffectEvent, useLayoutEffect } from 'react';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { storeHours } from './storeHours';

/**
 * A picker starts with the hours that its caller brings. They belong to the caller's day, so they come before
 * any day is chosen.
 */
export function useCallersHours(hours?: { start?: number; end?: number }) {
  const seed = useEffectEvent(() => {
    const { selectedDate } = useSelectDateTimeStore.getState();
    if (!selectedDate && hours?.start && hours.end) storeHours(hours);
  });
  useLayoutEffect(() => seed(), []);
}
