import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { parseISO } from 'date-fns/parseISO';
import { writeDay } from '@/components/utils/time/writeTime';

/** Goes on from "Available times". Both are "yyyy-MM-dd". */
export function describeDay(day: string | undefined, today: string) {
  if (!day) return '';
  const date = parseISO(day);
  if (day === today) return 'today';
  if (isSameDay(date, addDays(parseISO(today), 1))) return 'tomorrow';
  return `on ${writeDay(date, 'Thursday, Jul 04')}`;
}
