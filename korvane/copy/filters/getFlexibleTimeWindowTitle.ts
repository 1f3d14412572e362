/*
 * Picks the title for a time window. Without a window it is the anytime text; any layout other
 * than 'mobile', undefined included, gets the desktop wording.
 */
import type { TimeFilterLayout, TimeWindow } from '../../filters/time/timeFilterValue';
import { timeFilter } from './timeFilter';

export function getFlexibleTimeWindowTitle(
  layoutVariant: TimeFilterLayout | undefined,
  timeWindow?: TimeWindow | '' | null,
): string {
  const { timeWindowAnytime, timeWindowStartMobile, timeWindowStartDesktop } = timeFilter.flexible;
  if (!timeWindow) return timeWindowAnytime;
  return (layoutVariant === 'mobile' ? timeWindowStartMobile : timeWindowStartDesktop)[timeWindow];
}
