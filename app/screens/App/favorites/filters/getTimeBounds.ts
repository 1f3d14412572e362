import type { SliderRange } from 'korvane';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { TIME_BOUNDARIES } from '@/core/constants';

/** The hours that can be chosen: those still to come, where the day is today. */
export function getTimeBounds(isToday: boolean): SliderRange {
  const { min, max, step } = TIME_BOUNDARIES;
  if (!isToday) return [min, max];
  const now = readDeviceClock();
  const next = now.getHours() + (now.getMinutes() <= 30 ? 0.5 : 1);
  return next < max ? [Math.max(next, min), max] : [max - step, max];
}
