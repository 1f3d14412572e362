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

/** The days of a stretch of the calendar, both ends included. */
export function readDays(from: string, to: string, most: number): number[] {
  const [first, last] = [readDay(from), readDay(to)];
  if (last < first || last - first > most) refuse('These days make no stretch of the calendar.');
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/** Of HH:mm:ss. An offset may follow, and is left unread: it is that of today, not of the day that is meant. */
export function readHour(text: string): number {
  const [, hours, minutes] = /^([01]\d|2[0-4]):([0-5]\d):\d\d/.exec(text) ?? [];
  const hour = Number(hours) + Number(minutes) / 60;
  return hour <= 24 ? hour : refuse('A time must be written like 17:30:00.');
}

/** As the end of a day, midnight is also written 00:00:00. */
export const readEndHour = (text: string): number => readHour(text) || 24;

/**
 * The day whose midnight by a phone's clocks is sent, wherever that phone is: from Hawaii, where it comes 10 hours
 * after that of UTC, to New Zealand, where it comes up to 13 before.
 */
export const readPhoneDay = (midnight: string): number =>
  dayIn('UTC', shifted(readInstant(midnight), 13 * HOUR));
