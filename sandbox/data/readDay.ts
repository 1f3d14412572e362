import { refuse } from '../context';
import { readInstant } from './readInstant';
import { DAY, dayIn, dayText, HOUR, shifted } from './time';

/** As `dayIn` counts. */
export function readDay(text: string): number {
  const day = Date.parse(`${text}T00:00:00Z`) / DAY;
  // The way back catches a 30th of February, which the parser rolls over.
  if (Number.isNaN(day) || dayText(day) !== text) refuse('A day must be written like 2027-06-21.');
  return day;
}

/** The day whose midnight by a phone's clocks is sent, which may lie hours from the listing's. */
export const readPhoneDay = (midnight: string, timeZone: string): number =>
  dayIn(timeZone, shifted(readInstant(midnight), 12 * HOUR));
