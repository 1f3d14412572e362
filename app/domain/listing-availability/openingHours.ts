import type { SliderRange } from 'korvane';
import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { DateTimeFormats } from '@/components/utils/time/DateTimeFormats';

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

/** 13.5 is "13:30:00", and either midnight "00:00:00". */
export const writeHour = (hour: number) => convertDecimalToTime(hour, DateTimeFormats.TIME);
