import { MINUTES_A_DAY } from './timeFilterValue';

/** 90 minutes after midnight are "1:30AM". Minutes outside the day are folded into it. */
export function formatMinutesToTimeLabel(minutes: number): string {
  const ofDay = ((minutes % MINUTES_A_DAY) + MINUTES_A_DAY) % MINUTES_A_DAY;
  const hour = Math.floor(ofDay / 60);
  return `${hour % 12 || 12}:${String(ofDay % 60).padStart(2, '0')}${hour < 12 ? 'AM' : 'PM'}`;
}
