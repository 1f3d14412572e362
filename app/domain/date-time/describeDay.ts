import { dayAfter } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';

/** Goes on from "Available times". Both are "yyyy-MM-dd". */
export function describeDay(day: string | undefined, today: string) {
  if (!day) return '';
  if (day === today) return 'today';
  if (day === dayAfter(today, 1)) return 'tomorrow';
  return `on ${writeDay(day, 'Thursday, Jul 04')}`;
}
