import { refuse } from '../context';
import { DAY, dayText } from './time';

/** As `dayIn` counts. */
export function readDay(text: string): number {
  const day = Date.parse(`${text}T00:00:00Z`) / DAY;
  // The way back catches a 30th of February, which the parser rolls over.
  if (Number.isNaN(day) || dayText(day) !== text) refuse('A day must be written like 2027-06-21.');
  return day;
}
