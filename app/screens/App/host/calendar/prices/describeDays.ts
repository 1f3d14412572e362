/*
 * Merges neighbouring days into stretches, then writes each stretch as text. No days give an empty
 * string.
 */
import { isSameMonth, parseISO } from 'date-fns';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { writeDay } from '@/components/utils/time/writeTime';

/** Writes sorted days as ranges: "Jun 3 – 6, Jun 29 – Jul 1, Jul 9". */
export function describeDays(days: readonly string[]): string {
  const stretches: [first: Date, last: Date][] = [];
  for (const day of days.map((text) => parseISO(text))) {
    const latest = stretches.at(-1);
    // Needs sorted days without repeats: a difference of 0 or -1 starts a new stretch as well.
    if (latest && differenceInCalendarDays(day, latest[1]) === 1) latest[1] = day;
    else stretches.push([day, day]);
  }
  return stretches.map(describeStretch).join(', ');
}

function describeStretch([first, last]: [Date, Date]) {
  const start = writeDay(first, 'Jul 4');
  // Compares objects, not dates: a lone day fills both places with the same Date.
  if (first === last) return start;
  return `${start} – ${writeDay(last, isSameMonth(first, last) ? '4' : 'Jul 4')}`;
}
