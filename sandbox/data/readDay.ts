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

/**
 * The day whose midnight by a phone's clocks is sent, wherever that phone is: from Hawaii, where it comes 10 hours
 * after that of UTC, to New Zealand, where it comes up to 13 before.
 */
export const readPhoneDay = (midnight: string): number =>
  dayIn('UTC', shifted(readInstant(midnight), 13 * HOUR));
