/*
 * Turns two ISO days into one text, naming the month once where both ends share it.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isSameMonth } from 'date-fns/isSameMonth';
import { readIso } from '@/components/utils/time/readTime';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { readDay } from './searchDates';

type Range = { flexibleStartDate?: string; flexibleEndDate?: string };

/** Both ends, in the region's order: "Jul 26 – 27", "26 – 27 July". Nothing where a middle day can name the range. */
export function writeRangeWithoutMiddle({ flexibleStartDate: start, flexibleEndDate: end }: Range) {
  const first = readDay(start);
  const last = readDay(end);
  // An odd difference has no middle: the 24th to the 27th is 3 and goes on, to the 26th is 2 and
  // stops. NaN from an unreadable day stops here too, as does a reversed pair, at -1.
  if (differenceInCalendarDays(last, first) % 2 !== 1) return undefined;

  const [from, to] = [start, end].map((day) => writeForRegion(readIso(day), 'Jul 4', 'UTC'));
  if (!isSameMonth(first, last)) return `${from} – ${to}`;
  // "25 Jul" starts with a digit, so there the first end drops its month; in "Jul 24" the last one
  // does.
  const isDayFirst = /^\d/.test(`${to}`);
  return isDayFirst ? `${first.getDate()} – ${to}` : `${from} – ${last.getDate()}`;
}
