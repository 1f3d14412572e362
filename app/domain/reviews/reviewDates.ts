import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { readSql, type TimeText } from '@/components/utils/time/readTime';
import { writeInstant } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { is3orMoreMonthsOld } from './is3orMoreMonthsOld';

// All are empty for a date that can't be read.

/** "about 1 month ago" */
export function writeTimeSince(date: TimeText): string {
  const instant = readSql(date);
  return Number.isNaN(instant) ? '' : formatDistanceToNow(instant, { addSuffix: true });
}

/** "Mar 5, 2024" on the device's clock. Empty for an old review, too. */
export const writeRecentDay = (date: TimeText) =>
  is3orMoreMonthsOld(date) ? '' : writeInstant(readSql(date), 'Jul 4, 2024', DEVICE_ZONE);
