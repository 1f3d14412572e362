import { refuse } from '../context';
import { HOUR, shifted } from './time';

/** On the day when the clocks go back. */
const LONGEST_DAY = 25 * HOUR;

export function readInstant(text: string): Date {
  const instant = new Date(text);
  const year = instant.getUTCFullYear();
  if (!(year > 1900 && year < 9999)) refuse('A time must be written like 2027-06-21T14:30:00-07:00.');
  return instant;
}

/** When somebody wants to come, or is asked to. */
export function readSpan(from: string, until: string): { start: Date; end: Date } {
  const [start, end] = [readInstant(from), readInstant(until)];
  if (end <= start) refuse('The end must be after the start.');
  if (end > shifted(start, LONGEST_DAY)) refuse('A visit lasts a day at most.');
  return { start, end };
}
