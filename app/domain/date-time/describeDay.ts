import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { parseISO } from 'date-fns/parseISO';

/** Goes on from "Available times". Both are "yyyy-MM-dd". */
export function describeDay(day: string | undefined, today: string) {
  if (!day) return '';
  const date = parseISO(day);
  if (day === today) return 'today';
  if (isSameDay(date, addDays(parseISO(today), 1))) return 'tomorrow';
  return `on ${format(date, 'cccc, LLL dd')}`;
}
