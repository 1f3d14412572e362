import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { readIso, readPattern } from '@/components/utils/time/readTime';
import { writeInstant } from '@/components/utils/time/writeTime';

export type InvitedStay = {
  /** "2027-07-04", or "Jul 4" of this year. */
  date?: string;
  /** Decimal hours of the day, by `toInvitedTime`. */
  startTime?: number;
  endTime?: number;
};

/** In an invitation 0 is no time at all, so midnight is 24. */
export const toInvitedTime = (hours: number) => hours || 24;

/** Rounded down to the minute. The margin keeps a third of an hour at 20 minutes. */
const writeTime = (hours: number) => convertDecimalToTime(Math.floor(hours * 60 + 0.001) / 60);

/** What a friend reads above the link. */
export function writeRsvpMessage({ date = '', startTime, endTime }: InvitedStay) {
  const day = writeInstant(readDay(date), 'Thursday, July 4th', 'UTC');
  const start = startTime ? `from ${writeTime(startTime)}` : '';
  const end = endTime ? ` to ${writeTime(endTime)}` : '';
  return `I’m inviting you to a lagunex on ${day} ${start}${end}! RSVP using the link below!\n\n`;
}

const FULL_DATE = /^\d{4}-\d\d-\d\d$/;

const DAY_OF_YEAR = /^[A-Z][a-z]{2} \d{1,2}$/;

function readDay(date: string) {
  if (FULL_DATE.test(date)) return readIso(date);
  return DAY_OF_YEAR.test(date) ? readPattern(`${date} ${new Date().getFullYear()}`, 'MMM d yyyy') : NaN;
}
