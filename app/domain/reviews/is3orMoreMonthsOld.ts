import { isBefore } from 'date-fns/isBefore';
import { parse } from 'date-fns/parse';
import { subMonths } from 'date-fns/subMonths';
import { DateTimeFormats } from '@/components/utils/time/DateTimeFormats';

const MONTHS = 3;

/** Cards keep the date of an old review to themselves. One that can't be read doesn't count as old. */
export function is3orMoreMonthsOld(date?: string | null): boolean {
  if (!date) return false;
  const now = new Date();
  return isBefore(parse(date, DateTimeFormats.DATE_TIME, now), subMonths(now, MONTHS));
}
