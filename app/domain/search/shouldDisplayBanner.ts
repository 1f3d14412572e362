import { millisecondsInDay } from 'date-fns/constants';
import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';

const FAR_OFF_DAYS = 21;

/** Whether a listing's next free day is worth a warning: after the day searched for or, without one, far off. */
export function shouldDisplayBanner(nextAvailableDay?: string | null, searchedDate?: string | null) {
  if (!nextAvailableDay) return false;
  const next = parseISO(nextAvailableDay);
  if (!searchedDate) return Math.round((next.getTime() - Date.now()) / millisecondsInDay) >= FAR_OFF_DAYS;
  // Not by 24 hours: the day on which the clocks go forward has only 23.
  return differenceInDays(next, parseISO(searchedDate)) >= 1;
}
