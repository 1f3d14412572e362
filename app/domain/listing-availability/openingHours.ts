import type { SliderRange } from 'korvane';

const DAY_HOURS = 24;

function readHour(time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  return (hours ?? 0) + (minutes ?? 0) / 60;
}

/** "HH:mm:ss" as decimal hours, the earlier one first. The midnight that ends a day is 24, however it is written. */
export function readOpeningHours(from: string, to: string): SliderRange {
  const [start, end] = [readHour(from), readHour(to) || DAY_HOURS];
  return start <= end ? [start, end] : [end, start];
}
