import { useEffectEvent, useLayoutEffect } from 'react';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';

/** Calls back at first and whenever a new day begins, since a searched day can end while its listings are shown. */
export function useEachDay(callback: () => void) {
  const today = useToday(DEVICE_ZONE);
  const onDay = useEffectEvent(callback);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day is a reason, whichever it is
  useLayoutEffect(() => onDay(), [today]);
}
