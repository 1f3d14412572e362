import type { SliderRange } from 'korvane';

// Hours of a listing's day, opening and blocked ones, which the server writes as "HH:mm:ss".

const DAY_HOURS = 24;

function readHour(time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  return (hours ?? 0) + (minutes ?? 0) / 60;
}

/** As decimal hours, the earlier one first. The midnight that ends a day is 24, however it is written. */
export function readServerHours(from: string, to: string): SliderRange {
  const [start, end] = [readHour(from), readHour(to) || DAY_HOURS];
  return start <= end ? [start, end] : [end, start];
}

/** 13.5 is "13:30:00". */
export function formatHourToTimeString(hour: number): string {
  const minutes = Math.round(hour * 60);
  const digits = (count: number) => `${count}`.padStart(2, '0');
  return `${digits(Math.floor(minutes / 60))}:${digits(minutes % 60)}:00`;
}
